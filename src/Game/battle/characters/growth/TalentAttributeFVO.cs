/// <summary>A change of an attribute.</summary>
public class TalentAttributeFVO
{
    public string attributeType = "";
    public string numType = "";
    public long num_SN;
}
