/// <summary>A unit with a character's growth, equipment and cards: one of the crew, or a foe like them.</summary>
public partial class Player(PlayerCA ca) : Unit(ca)
{
    /// <summary>How many of the character's cards come into the deck; -1 for as many as the record says.</summary>
    public int card1Num;

    public int card2Num;
    public int card3Num;

    /// <summary>Skills of cards that breakthroughs and talents have replaced.</summary>
    public Dictionary<int, int> cardSkillChangeDic = null!;

    /// <summary>What breakthroughs and talents add to the parameters of skills.</summary>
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

    /// <summary>Adds to the parameters of the skills, once the cards have brought theirs.</summary>
    public void HandleTalentParamChange()
    {
        foreach (var change in skillParamsChangeList)
            property.AddSkillParamSN(cardSkillChangeDic.GetValueOrDefault(change.skillId.id, change.skillId.id), change.tag, change.value_SN);
    }
}

/// <summary>The record of a character: one of the crew, or a foe like them.</summary>
public class PlayerCA : UnitCA
{
    public string spName = "";
    public string specialGiftDes = "";
    public int campInt;
    public string quality = nameof(Enum_Unit.Quality.oneStar);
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
        if (Enum.TryParse<Enum_Unit.Quality>(quality, out var stars))
            qualityInt = (int)stars + 1;
    }

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var row in allSkillList)
            handler.AddId(row.skillId);
        foreach (var row in skillList)
            handler.AddId(row.skillId);
        foreach (var row in noUpgradeSkillList)
            handler.AddId(row.skillId);
        foreach (var row in breakthroughList)
            handler.AddId(row.breakthroughId);
        foreach (var row in awakeList)
            handler.AddId(row.awakeId);
        foreach (var row in talentList)
            handler.AddId(row.talentId);
    }
}

/// <summary>An awakening of a character.</summary>
public class PlayerAwakeFVO
{
    public FactoryOrder awakeId = new();
}

/// <summary>A breakthrough of a character.</summary>
public class PlayerBreakThroughFVO
{
    public FactoryOrder breakthroughId = new();
}

/// <summary>A parameter that grows with a character.</summary>
public class PlayerGrowthTagFVO
{
    public FactoryOrder growthTagId = new();
}

/// <summary>What a character that one has already turns into.</summary>
public class PlayerRewardFVO
{
    public FactoryOrder id = new();
    public int num;
}

/// <summary>What the levels of a character's skills cost.</summary>
public class PlayerSkillLvUpFVO
{
    public FactoryOrder id = new();
}

/// <summary>A talent of a character.</summary>
public class PlayerTalentFVO
{
    public FactoryOrder talentId = new();
}

/// <summary>A place for one kind of equipment.</summary>
public class UnitEquipmentSlotFVO
{
    public FactoryOrder tagID = new();
}

/// <summary>A skill that never levels up.</summary>
public class UnitNoupgradeSkillFVO
{
    public FactoryOrder skillId = new();
}

/// <summary>A skin that a character can wear.</summary>
public class UnitSkinFVO
{
    public FactoryOrder unitViewId = new();
}
