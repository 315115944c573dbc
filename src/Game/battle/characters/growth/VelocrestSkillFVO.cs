/// <summary>A skill that comes with a potential.</summary>
public class VelocrestSkillFVO
{
    public FactoryOrder skillId = new();
}
