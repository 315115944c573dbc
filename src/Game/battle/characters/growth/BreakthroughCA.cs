/// <summary>The record of a breakthrough.</summary>
public class BreakthroughCA : CABase
{
    public string name = "";
    public string path = "";
    /// <summary>
    /// The num_SN of a row is a scaled integer whose meaning depends on the numType beside it, so
    /// read and change the two together.
    /// </summary>
    public List<BreakthroughAttributeFVO> attributeList = [];
    public List<BreakthroughMaterialFVO> materialList = [];
    public List<BreakthroughSkillFVO> skillList = [];
    public string desc = "";
    public List<SkillAttributeDetailFVO> attriDetialList = [];
    public List<TalentSkillChangeFVO> skillChangeList = [];
    public List<TalentParamChangeFVO> skillParamOffsetList = [];
}
