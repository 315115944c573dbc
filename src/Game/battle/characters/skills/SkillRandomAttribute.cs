/// <summary>A skill whose strength is rolled for each piece of equipment.</summary>
public class SkillRandomAttribute(SkillRandomAttributeCA ca) : SkillPassive(ca)
{
    public new SkillRandomAttributeCA ca = ca;
}
