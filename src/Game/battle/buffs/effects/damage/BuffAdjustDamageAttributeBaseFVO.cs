/// <summary>A number that changes, and by how much.</summary>
public class BuffAdjustDamageAttributeBaseFVO
{
    public string attributeType = "";
    public string numberType = "";
    public string tag = "";
    public long value_SN;
}
