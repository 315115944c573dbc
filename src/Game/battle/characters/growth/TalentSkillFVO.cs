/// <summary>A skill that comes with it.</summary>
public class TalentSkillFVO
{
    public FactoryOrder skillId = new();
}
