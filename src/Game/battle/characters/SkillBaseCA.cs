/// <summary>The record of a skill.</summary>
public class SkillBaseCA : CABase
{
    public string name = "";

    /// <summary>What the skill does; "#r" stands for each parameter.</summary>
    public string description = "";

    public List<SkillBaseFVO> desParamList = [];
    public List<SkillParamFVO> skillParamList = [];
    public List<SkillUnitAttributeFVO> attributeList = [];

    /// <summary>The tag that the skill gives to cards.</summary>
    public FactoryOrder tagId = new();

    public List<CardTagFVO> tagFilterList = [];
    public string tagFilterType = "";
}
