/// <summary>Passive skills of which a foe gets one.</summary>
public class EnemySkillListCA : CABase
{
    public List<EnemySkillListFVO> skillList = [];
}
