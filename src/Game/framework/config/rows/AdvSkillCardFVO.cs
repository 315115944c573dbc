/// <summary>The skill card of one level.</summary>
public class AdvSkillCardFVO
{
    public FactoryOrder id = new();
}
