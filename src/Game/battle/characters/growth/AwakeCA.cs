/// <summary>The record of an awakening: what it needs and what it opens.</summary>
public class AwakeCA : CABase
{
    public int portraitLevel;
    public int levelMax;
    public int equipmentSlotIndex;
    public int cardIndex;
    public List<AwakeMaterialFVO> materialList = [];
    public int level;
    public string desc = "";
    public List<TalentSkillChangeFVO> skillChangeList = [];
    public List<TalentParamChangeFVO> skillParamOffsetList = [];
}
