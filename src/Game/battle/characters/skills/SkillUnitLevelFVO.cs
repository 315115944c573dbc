/// <summary>A level of a skill's owner.</summary>
public class SkillUnitLevelFVO
{
    public int level;
}
