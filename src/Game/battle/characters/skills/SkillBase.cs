/// <summary>A skill. Battles read its record.</summary>
public class SkillBase(SkillBaseCA ca) : Product(ca)
{
    public new SkillBaseCA ca = ca;
}
