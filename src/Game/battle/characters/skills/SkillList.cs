/// <summary>A list of skills to choose from.</summary>
public class SkillList(SkillListCA ca) : Product(ca)
{
    public new SkillListCA ca = ca;
}
