/// <summary>A skill that comes with it.</summary>
public class BreakthroughSkillFVO
{
    public FactoryOrder skillId = new();
}
