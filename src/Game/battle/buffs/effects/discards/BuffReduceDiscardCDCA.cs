/// <summary>The record of a button that is ready sooner.</summary>
public class BuffReduceDiscardCDCA : BuffBaseCA
{
    public string costSource = "";
    public string customDataTag = "";
    public long costRate_SN;
}
