/// <summary>Passive skills of which a foe gets one. Battles read its record alone.</summary>
public class EnemySkillList(EnemySkillListCA ca) : Product(ca)
{
    public new EnemySkillListCA ca => (EnemySkillListCA)base.ca;
}

/// <summary>Passive skills of which a foe gets one.</summary>
public class EnemySkillListCA : CABase
{
    [Property("随机词缀列表", Columns = "skillId#weight")] public List<EnemySkillListFVO> skillList = [];
}

/// <summary>A passive skill that may be drawn.</summary>
public class EnemySkillListFVO
{
    [Reference<SkillFactory>("技能")] public FactoryOrder skillId = new();
    [Property("权重")] public int weight = 10;
}
