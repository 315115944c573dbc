/// <summary>The record of a sudden change of place.</summary>
public class BuffBlinkCA : BuffBaseCA
{
    /// <summary>Counted from the middle of the fight.</summary>
    public bool isFixedPosition;

    public bool isZNotChange;
    public long offsetXSN;
    public long offsetZSN;
}
