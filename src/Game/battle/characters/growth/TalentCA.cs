/// <summary>The record of a talent.</summary>
public class TalentCA : CABase
{
    public string path = "";
    public List<TalentAttributeFVO> attributeList = [];
    public string desc = "";
    public List<TalentSkillFVO> skillList = [];
    public int awakeLv;
    public List<SkillAttributeDetailFVO> attriDetialList = [];
    public List<TalentSkillChangeFVO> skillChangeList = [];
    public List<TalentParamChangeFVO> skillParamOffsetList = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        // Adds the talent's skills to what the base class preloads, so another list whose records
        // must be preloaded with the talent has to be handed over here too. An empty list adds
        // nothing.
        foreach (var row in skillList)
            handler.AddId(row.skillId);
    }
}
