/// <summary>A skill that a card plays.</summary>
public class SkillActive(SkillActiveCA ca) : SkillBase(ca)
{
    public new SkillActiveCA ca = ca;
}
