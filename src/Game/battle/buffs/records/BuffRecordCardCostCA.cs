/// <summary>The record of a note about a card's cost.</summary>
public class BuffRecordCardCostCA : BuffRecordDataBaseCA
{
    /// <summary>A locked cost counts.</summary>
    public bool isIgnoreLockCost;
}
