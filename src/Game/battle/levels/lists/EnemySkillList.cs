/// <summary>Passive skills of which a foe gets a random one. Battles only use its record.</summary>
public class EnemySkillList(EnemySkillListCA ca) : Product(ca)
{
    public new EnemySkillListCA ca => (EnemySkillListCA)base.ca;
}

/// <summary>The record of passive skills of which a foe gets a random one.</summary>
public class EnemySkillListCA : CABase
{
    [Property("随机词缀列表", Columns = "skillId#weight")] public List<EnemySkillListFVO> skillList = [];
}

/// <summary>A possible passive skill, and its weight.</summary>
public class EnemySkillListFVO
{
    [Reference<SkillFactory>("技能")] public FactoryOrder skillId = new();
    [Property("权重")] public int weight = 10;
}
