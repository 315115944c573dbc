/// <summary>The potential of a character.</summary>
public class Velocrest(VelocrestCA ca) : Product(ca)
{
    public new VelocrestCA ca => (VelocrestCA)base.ca;
}

/// <summary>The record of a potential: its levels and their rewards.</summary>
public class VelocrestCA : CABase
{
    [Obsolete, Property("最大等级")] public int maxLevel;
    [Obsolete, Reference<GrowthFactory>("成长")] public FactoryOrder growthId = new();

    [Summary(typeof(VelocrestFactory), nameof(VelocrestFactory.skillShowDetail))]
    [Obsolete, References<SkillFactory>("技能列表", "技能")] public List<VelocrestSkillFVO> skillList = [];

    [ByFactory] public List<ExpConfigFVO> expList = [];
}

/// <summary>A skill that a potential adds.</summary>
public class VelocrestSkillFVO
{
    public FactoryOrder skillId = new();
}

/// <summary>A change of an attribute.</summary>
public class VelocrestAttributeFVO
{
    public string attributeType = "";
    public string numType = "";
    public long num_SN;
}
