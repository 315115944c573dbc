/// <summary>A number that comes with a level of the other buff.</summary>
public class BuffAddAttributeByBuffIdFVO
{
    public string attributeType = "";
    public string numberType = "";
    public long value_SN;
    public int level;
}
