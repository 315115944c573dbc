/// <summary>A change of an attribute.</summary>
public class BreakthroughAttributeFVO
{
    public string attributeType = "";
    public string numType = "";
    public long num_SN;
}
