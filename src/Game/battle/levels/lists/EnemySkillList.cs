/// <summary>Passive skills of which a foe gets one. Battles read its record alone.</summary>
public class EnemySkillList(EnemySkillListCA ca) : Product(ca)
{
    public new EnemySkillListCA ca => (EnemySkillListCA)base.ca;
}

/// <summary>Passive skills of which a foe gets one.</summary>
public class EnemySkillListCA : CABase
{
    public List<EnemySkillListFVO> skillList = [];
}

/// <summary>A passive skill that may be drawn.</summary>
public class EnemySkillListFVO
{
    public FactoryOrder skillId = new();
    public int weight;
}
