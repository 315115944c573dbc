/// <summary>The record of a buff that changes the cost of cards in the hand.</summary>
public class BuffAdjustHandCostCA : BuffSustainCA
{
    public long cost_SN;
}
