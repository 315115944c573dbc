/// <summary>The record of another number for an action.</summary>
public class BuffChangeSnapshotCA : BuffBaseCA
{
    public string attributeType = "";
    public string numType = "";
    public long offsetValue_SN;
}
