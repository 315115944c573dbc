/// <summary>The record of a talent.</summary>
public class TalentCA : CABase
{
    public List<TalentAttributeFVO> attributeList = [];
    public List<TalentSkillFVO> skillList = [];
    public List<TalentSkillChangeFVO> skillChangeList = [];
    /// <summary>
    /// Each row names a skill, a parameter tag and an amount; skill id -1 addresses all skills.
    /// </summary>
    public List<TalentParamChangeFVO> skillParamOffsetList = [];
}
