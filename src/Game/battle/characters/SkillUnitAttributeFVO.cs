/// <summary>What a skill changes at one level.</summary>
public class SkillUnitAttributeFVO
{
    public string attributeType = "";
    public string numberType = "";
    public long value_SN;
}
