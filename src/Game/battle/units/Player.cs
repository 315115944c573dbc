/// <summary>A unit with a character's growth, equipment and cards: one of the crew, or a foe like them.</summary>
public partial class Player(PlayerCA ca) : Unit(ca)
{
    /// <summary>The number of the character's cards in the deck; -1 for the record's number.</summary>
    public int card1Num;

    public int card2Num;
    public int card3Num;

    /// <summary>Card skills that breakthroughs and talents replace: the old id, and the new one.</summary>
    public Dictionary<int, int> cardSkillChangeDic = null!;

    /// <summary>The changes that breakthroughs and talents make to skill parameters.</summary>
    public List<TalentParamChangeFVO> skillParamsChangeList = null!;

    public new PlayerCA ca => (PlayerCA)base.ca;

    public override void Init()
    {
        base.Init();
        cardSkillChangeDic = [];
        skillParamsChangeList = [];
        _tempPassiveSkill = [];
    }

    public override void InitParams()
    {
        base.InitParams();
        card1Num = card2Num = card3Num = 0;
        cardSkillChangeDic.Clear();
        skillParamsChangeList.Clear();
    }

    public override void Dead()
    {
        if (!isAlive)
            return;
        base.Dead();
        foreach (var row in ca.classifyTagList)
            Partner.Manager<EventManager>().Broadcast(Enum_Event.JobKilled, row.tagId.id);
        if (Side == Enum_Unit.Side.Team1)
            teamData?.battleData?.AddRoleData(ca.id, DataType.Dieacts, SafeMath.IntToSafeNumber(Partner.Manager<LevelManager>().currentEnemyWave));
    }

    /// <summary>The place of a skill that a record selects, from 0.</summary>
    internal static int PlaceOf(string skillSelect) => skillSelect switch { "Skill2" => 1, "Skill3" => 2, _ => 0 };

    /// <summary>The skill that a record selects, or null when the character has fewer.</summary>
    internal FactoryOrder? SkillOf(string skillSelect) => ca.skillList.ElementAtOrDefault(PlaceOf(skillSelect))?.skillId;

    /// <summary>A parameter of the skill that a record selects, with what all skills have of it; null when the character has no such skill.</summary>
    internal long? RateOf(string skillSelect, string tag) =>
        SkillOf(skillSelect) is { } skill ? property.GetSkillParam(-1, tag) + property.GetSkillParam(skill.id, tag) : null;

    /// <summary>Applies the talents' and breakthroughs' changes to the skill parameters, after the cards have loaded theirs.</summary>
    public void HandleTalentParamChange()
    {
        foreach (var change in skillParamsChangeList)
            property.AddSkillParamSN(cardSkillChangeDic.GetValueOrDefault(change.skillId.id, change.skillId.id), change.tag, change.value_SN);
    }
}

/// <summary>The record of a character: one of the crew, or a foe like them.</summary>
public class PlayerCA : UnitCA
{
    [Obsolete, Property("皮肤列表", After = nameof(viewId))] public List<UnitSkinFVO> skinList = [];
    [Unexported, Property("定位标签列表", After = nameof(flyOnStraight))] public List<UnitTagFVO> classifyTagList = [];

    [Unexported]
    [Translated("特殊能力名称，纯显示", For = UnitFactory.Crew, After = "costRestore_SN")]
    [Translated("特殊能力名称，纯显示", For = UnitFactory.Foe, After = nameof(luck_SN))]
    public string spName = "";

    [Unexported, Translated("特殊能力描述，纯显示")] public string specialGiftDes = "";
    [Choice<Enum_Unit.Quality>("品质，星级")] public string quality = nameof(Enum_Unit.Quality.oneStar);
    [Counted] public int qualityInt;
    [RegisteredByScripts] public int campInt;
    [ByFactory] public List<UnitCardFVO> allSkillList = [];
    [ByFactory] public List<UnitCardFVO> skillList = [];
    [Property("不可升级技能列表", Columns = "num#skillId")] public List<UnitNoupgradeSkillFVO> noUpgradeSkillList = [];
    [Property("装备槽", Columns = "tagID")] public List<UnitEquipmentSlotFVO> equipmentSlotList = [];
    [Reference<GrowthFactory>("成长")] public FactoryOrder growthId = new();
    [Property("tag调整列表", Columns = "growthTagId")] public List<PlayerGrowthTagFVO> growthTagList = [];

    [Heading("技能升级相关")]
    [Obsolete, Property("技能升级配置", Columns = "id")] public List<PlayerSkillLvUpFVO> skillLvUpList = [];

    [Heading("突破")]
    [Property("突破列表", Columns = "breakthroughId")] public List<PlayerBreakThroughFVO> breakthroughList = [];

    [Heading("觉醒按顺序开启一条天赋")]
    [Property("觉醒列表", Columns = "awakeId")] public List<PlayerAwakeFVO> awakeList = [];

    [Property("天赋列表", Columns = "talentId")] public List<PlayerTalentFVO> talentList = [];
    [Obsolete, Property("重复抽取转化道具", Columns = "id#num")] public List<PlayerRewardFVO> rewardList = [];

    public override void Init()
    {
        base.Init();
        if (Enum.TryParse<Enum_Unit.Quality>(quality, out var stars))
            qualityInt = (int)stars + 1;
    }
}

/// <summary>An awakening of a character.</summary>
public class PlayerAwakeFVO
{
    [Reference<AwakeFactory>("觉醒", ExportName = "id")] public FactoryOrder awakeId = new();
}

/// <summary>A breakthrough of a character.</summary>
public class PlayerBreakThroughFVO
{
    [Reference<BreakthroughFactory>("突破", ExportName = "id")] public FactoryOrder breakthroughId = new();
}

/// <summary>A parameter that grows with a character.</summary>
public class PlayerGrowthTagFVO
{
    [Reference<GrowthFactory>("tag调整", "Tag成长", ExportName = "id")] public FactoryOrder growthTagId = new();
}

/// <summary>The material that the player gets for a character that is already owned.</summary>
public class PlayerRewardFVO
{
    [Reference<SourceMaterialFactory>("材料")] public FactoryOrder id = new();
    [Property("数量")] public int num;
}

/// <summary>The cost of levels of a character's skills.</summary>
public class PlayerSkillLvUpFVO
{
    [Reference("技能升级配置", "SkillLvUpFactory", ExportName = "id")] public FactoryOrder id = new();
}

/// <summary>A talent of a character.</summary>
public class PlayerTalentFVO
{
    [Reference<TalentFactory>("天赋", ExportName = "id")] public FactoryOrder talentId = new();
}

/// <summary>An equipment slot.</summary>
public class UnitEquipmentSlotFVO
{
    [ForBattle(false), Reference<TagFactory>("装备类型", ExportName = "id")] public FactoryOrder tagID = new();
}

/// <summary>A skill that never levels up.</summary>
public class UnitNoupgradeSkillFVO
{
    [Reference<SkillFactory>("技能", ExportName = "id")] public FactoryOrder skillId = new();
}

/// <summary>A skin that a character can wear.</summary>
public class UnitSkinFVO
{
    [Obsolete, Reference<UnitViewFactory>("视图", ExportName = "id")] public FactoryOrder unitViewId = new();
}

/// <summary>A skill of a character, and its number of cards.</summary>
[ByFactory]
public class UnitCardFVO
{
    public int num;
    public FactoryOrder skillId = new();
    public bool isDerivative;
}
