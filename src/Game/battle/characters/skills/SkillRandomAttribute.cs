/// <summary>A skill whose strength is rolled for each piece of equipment.</summary>
public class SkillRandomAttribute(SkillRandomAttributeCA ca) : SkillPassive(ca)
{
    public new SkillRandomAttributeCA ca => (SkillRandomAttributeCA)base.ca;
}

/// <summary>The record of a skill whose strength is rolled for each piece of equipment.</summary>
public class SkillRandomAttributeCA : SkillPassiveCA
{
    public long maxAttrSN;
    public long minAttrSN;
    public long digitSN;

    /// <summary>The rolled value counts as a base attribute, not for the buff.</summary>
    public bool isBaseAttr;

    /// <summary>The name under which the buff finds the rolled value.</summary>
    public string tagName = "";
}
