/// <summary>A buff of a skill.</summary>
public class SkillBuffListFVO
{
    public int buffID;
}
