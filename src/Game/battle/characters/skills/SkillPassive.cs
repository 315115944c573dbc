/// <summary>A skill that always works.</summary>
public class SkillPassive(SkillPassiveCA ca) : SkillBase(ca)
{
    public new SkillPassiveCA ca = ca;
}
