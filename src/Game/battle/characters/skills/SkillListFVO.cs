/// <summary>A skill, and how likely it is chosen.</summary>
public class SkillListFVO
{
    public FactoryOrder id = new();
    public int weight;
}
