/// <summary>The record of a character: one of the crew, or a foe like them.</summary>
public class PlayerCA : UnitCA
{
    public string spName = "";
    public string specialGiftDes = "";
    public int campInt;
    public string quality = "";
    /// <summary>
    /// Derived from quality in Init, so it stays 0 until then.
    /// </summary>
    public int qualityInt;
    public List<UnitCardFVO> allSkillList = [];
    public List<UnitCardFVO> skillList = [];
    public List<UnitNoupgradeSkillFVO> noUpgradeSkillList = [];
    public List<UnitEquipmentSlotFVO> equipmentSlotList = [];
    public FactoryOrder growthId = new();
    public List<PlayerGrowthTagFVO> growthTagList = [];
    public List<PlayerBreakThroughFVO> breakthroughList = [];
    public List<PlayerAwakeFVO> awakeList = [];
    public List<PlayerSkillLvUpFVO> skillLvUpList = [];
    public List<PlayerTalentFVO> talentList = [];
    public List<UnitSkinFVO> skinList = [];
    public List<PlayerRewardFVO> rewardList = [];
    public List<UnitTagFVO> classifyTagList = [];

    public override void Init()
    {
        base.Init();
        // The enum's value is shifted by one: a member with value 0 gives 1. Text that can't be
        // parsed, such as an empty one, leaves qualityInt as it was, so 0 means that no quality is
        // known.
        if (Enum.TryParse<Enum_Unit.Quality>(quality, out var stars))
            qualityInt = (int)stars + 1;
    }

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        // The base has already added the looks, the passive skills and the basic actions. A skill
        // that stands in more than one of these three lists is handed over once for each row.
        foreach (var row in allSkillList)
            handler.AddId(row.skillId);
        foreach (var row in skillList)
            handler.AddId(row.skillId);
        foreach (var row in noUpgradeSkillList)
            handler.AddId(row.skillId);
        // Growth, level-up, skin and reward records aren't added by this method.
        foreach (var row in breakthroughList)
            handler.AddId(row.breakthroughId);
        foreach (var row in awakeList)
            handler.AddId(row.awakeId);
        foreach (var row in talentList)
            handler.AddId(row.talentId);
    }
}
