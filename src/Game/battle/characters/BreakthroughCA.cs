/// <summary>The record of a breakthrough.</summary>
public class BreakthroughCA : CABase
{
    public List<BreakthroughAttributeFVO> attributeList = [];
    public List<BreakthroughSkillFVO> skillList = [];
    public List<TalentSkillChangeFVO> skillChangeList = [];
    public List<TalentParamChangeFVO> skillParamOffsetList = [];
}
