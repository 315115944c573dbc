/// <summary>What a skill changes at one level.</summary>
public class SkillUnitAttributeFVO
{
    /// <summary>
    /// Each attribute goes with the number type and value of the same suffix; the group without a
    /// suffix comes first.
    /// </summary>
    public string attributeType = "";
    public string numberType = "";
    public long value_SN;
    public string attributeType2 = "";
    public string numberType2 = "";
    public long value2_SN;
    public string attributeType3 = "";
    public string numberType3 = "";
    public long value3_SN;
}
