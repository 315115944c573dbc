/// <summary>A skill that always works.</summary>
public class SkillPassive(SkillPassiveCA ca) : SkillBase(ca)
{
    public new SkillPassiveCA ca => (SkillPassiveCA)base.ca;
}

/// <summary>The record of a skill that always works.</summary>
public class SkillPassiveCA : SkillBaseCA
{
    [Heading(SkillFactory.Passive, For = SkillFactory.Passive)]
    [Reference<BuffFactory>("buff树", "BUFF树")] public FactoryOrder buffId = new();
}
