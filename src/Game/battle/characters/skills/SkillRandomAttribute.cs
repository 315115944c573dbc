/// <summary>A passive skill with a random value for each piece of equipment.</summary>
public class SkillRandomAttribute(SkillRandomAttributeCA ca) : SkillPassive(ca)
{
    public new SkillRandomAttributeCA ca => (SkillRandomAttributeCA)base.ca;
}

/// <summary>The record of a passive skill with a random value.</summary>
public class SkillRandomAttributeCA : SkillPassiveCA
{
    [Heading("随机属性技能")]
    [Obsolete, Property("最大值")] public long maxAttrSN;

    [Obsolete, Property("最小值")] public long minAttrSN;
    [Obsolete, Property("精度")] public long digitSN;

    /// <summary>The random value replaces a base attribute, not a parameter of the buff.</summary>
    [Property("基础属性|替换基础属性数值，替换技能中基础属性列表的第一条")] public bool isBaseAttr;

    /// <summary>The name under which the buff reads the random value.</summary>
    [Property("替换buff的Tag|替换Buff中指定属性，用于在Buff中生效")] public string tagName = "";
}
