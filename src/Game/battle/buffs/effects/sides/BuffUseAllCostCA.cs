/// <summary>The record of an empty glass.</summary>
public class BuffUseAllCostCA : BuffBaseCA
{
    public bool isRecord;
}
