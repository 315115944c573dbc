/// <summary>The record of other costs for cards by their place.</summary>
public class BuffAdjustHandCardByIndexCA : BuffAdjustHandCostCA
{
    /// <summary>From 1, counted from the right, or from -1, counted from the left.</summary>
    public int handIndexStart;

    public int handNum;
}
