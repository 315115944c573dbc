/// <summary>The record of the cheapest cards.</summary>
public class BuffDiscardHandByLeastCostCA : BuffRecordDataBaseCA
{
    public int count;
    public string countType = "";
    public FactoryOrder cardBuff = new();
    public FactoryOrder targetBuff = new();

    /// <summary>Dearer cards follow until there are enough.</summary>
    public bool isEnough;
}
