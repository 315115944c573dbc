/// <summary>The record of a skill.</summary>
public class SkillBaseCA : CABase
{
    public List<SkillParamFVO> skillParamList = [];

    /// <summary>The tag that the skill gives to cards.</summary>
    public FactoryOrder tagId = new();

    public List<CardTagFVO> tagFilterList = [];
    public string tagFilterType = "";
}
