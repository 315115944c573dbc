/// <summary>The record of a list of skills to choose from.</summary>
public class SkillListCA : CABase
{
    public List<SkillListFVO> skillList = [];
}
