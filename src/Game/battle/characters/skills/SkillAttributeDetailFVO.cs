/// <summary>An attribute that is shown beside a skill or a talent.</summary>
public class SkillAttributeDetailFVO
{
    public FactoryOrder tagId = new();
    public double num;
}
