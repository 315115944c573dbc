/// <summary>A list of skills to choose from.</summary>
public class SkillList(SkillListCA ca) : Product(ca)
{
    public new SkillListCA ca => (SkillListCA)base.ca;
}

/// <summary>The record of a list of skills to choose from.</summary>
public class SkillListCA : CABase
{
    [Summary(typeof(SkillListFactory), nameof(SkillListFactory.SkillShowDetail))]
    [Property("词条数量", Columns = "id#weight")] public List<SkillListFVO> skillList = [];
}

/// <summary>A skill and its weight.</summary>
public class SkillListFVO
{
    [Reference<SkillFactory>("技能ID")] public FactoryOrder id = new();
    [Property("权重")] public int weight;
}
