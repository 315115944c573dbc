/// <summary>A passive skill that may be drawn.</summary>
public class EnemySkillListFVO
{
    public FactoryOrder skillId = new();
    public int weight;
}
