/// <summary>The record of energy for a side.</summary>
public class BuffBattleCostCA : BuffBaseCA
{
    public string costSource = "";
    public string customDataTag = "";
    public long costRate_SN;

    /// <summary>There may be more than the side can usually hold.</summary>
    public bool bMore;

    /// <summary>The training ground notes it.</summary>
    public bool isRecord;
}
