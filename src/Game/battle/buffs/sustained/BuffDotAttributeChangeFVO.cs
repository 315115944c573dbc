/// <summary>A change of one attribute that a level of a buff brings.</summary>
public class BuffDotAttributeChangeFVO
{
    /// <summary>The name of an <see cref="Enum_Unit.AttributeType"/>, or of an <see cref="Enum_Unit.TeamAttritebuteType"/>.</summary>
    public string attributeType = "";

    /// <summary>The name of an <see cref="Enum_Unit.AttributeNumType"/>.</summary>
    public string numberType = "";

    public long value_SN;
    public int level;
    public string rateTag = "";

    /// <summary>The name of an <see cref="Enum_Buff.SkillSelect"/>.</summary>
    public string skillSelect = "";
}
