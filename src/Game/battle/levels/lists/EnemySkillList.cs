/// <summary>Passive skills of which a foe gets one. Battles read its record alone.</summary>
public class EnemySkillList(EnemySkillListCA ca) : Product(ca)
{
    public new EnemySkillListCA ca = ca;
}
