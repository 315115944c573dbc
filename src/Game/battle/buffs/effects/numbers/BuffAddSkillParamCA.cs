/// <summary>The record of what skills are worth.</summary>
public class BuffAddSkillParamCA : BuffSustainCA
{
    public List<BuffAddSkillParamFVO> skillParamList = [];
}
