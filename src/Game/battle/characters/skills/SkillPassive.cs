/// <summary>A passive skill.</summary>
public class SkillPassive(SkillPassiveCA ca) : SkillBase(ca)
{
    public new SkillPassiveCA ca => (SkillPassiveCA)base.ca;
}

/// <summary>The record of a passive skill.</summary>
public class SkillPassiveCA : SkillBaseCA
{
    [Heading(SkillFactory.Passive, For = SkillFactory.Passive)]
    [Reference<BuffFactory>("buff树", "BUFF树")] public FactoryOrder buffId = new();
}
