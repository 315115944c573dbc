/// <summary>The record of a skill.</summary>
public class SkillBaseCA : CABase
{
    public string name = "";
    public string iconPath = "";

    /// <summary>What the skill does; "#r" stands for each parameter.</summary>
    public string description = "";

    public string levelUpDescription = "";

    /// <summary>What the skill does at a level; "#r" stands for each parameter.</summary>
    public string detailDescription = "";

    public List<SkillBaseFVO> desParamList = [];

    /// <summary>One row for each level, from the first on.</summary>
    public List<SkillParamFVO> skillParamList = [];

    public List<SkillParamFVO> skillParamLvupList = [];

    /// <summary>One row for each level, from the first on.</summary>
    public List<SkillUnitAttributeFVO> attributeList = [];

    public List<SkillAttributeDetailFVO> attriDetialList = [];

    /// <summary>The tag that the skill gives to cards.</summary>
    public FactoryOrder tagId = new();

    public List<CardTagFVO> tagFilterList = [];
    public string tagFilterType = "";

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddRes(iconPath);
        handler.AddId(tagId);
    }
}
