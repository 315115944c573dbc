/// <summary>One of a side's numbers.</summary>
public class TeamBuffAdjustAttributeFVO
{
    /// <summary>The name of an <see cref="Enum_Unit.TeamAttritebuteType"/>.</summary>
    public string attributeType = "";

    public string numberType = "";
    public long value_SN;
    public string rateTag = "";

    /// <summary>It grows while the buff lasts; otherwise it shrinks.</summary>
    public bool isAddAttribute;
}
