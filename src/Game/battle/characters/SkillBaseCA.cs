/// <summary>The record of a skill.</summary>
public class SkillBaseCA : CABase
{
    public List<SkillParamFVO> skillParamList = [];
}
