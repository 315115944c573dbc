/// <summary>The record of one place of the hand.</summary>
public class BuffDiscardCardByIndexCA : BuffDiscardCardCA
{
    /// <summary>From 0, or from -1, counted from the other end.</summary>
    public int handIndex;

    public bool isExcludeSelf;
}
