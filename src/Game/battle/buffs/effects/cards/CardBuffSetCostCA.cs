/// <summary>The record of another cost.</summary>
public class CardBuffSetCostCA : BuffBaseCA
{
    public long cost_SN;

    /// <summary>Only until the card leaves the hand.</summary>
    public bool isTempCost;
}
