public class OrderAddCostCA : OrderBaseCA
{
    public long cost_SN;
}

public class OrderFullLeaderPowerCA : OrderBaseCA;

public class OrderBeFullOfDiscardBtnCA : OrderBaseCA;

public class OrderRemoveDrawCardCA : OrderBaseCA;

public class OrderClearSkillCDCA : OrderBaseCA;

public class OrderControlDrawCardCA : OrderBaseCA
{
    public bool isBan;
}

public class OrderDrawCardCA : OrderBaseCA
{
    public FactoryOrder unit = new();
    public List<OrderDrawCardFVO> list = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        handler.AddId(unit);
        foreach (var row in list)
            handler.AddId(row.skill);
    }
}

public class OrderChangeCardRankCA : OrderBaseCA
{
    public List<OrderChangeCardRankFVO> cardList = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        foreach (var row in cardList)
        {
            handler.AddId(row.skillID);
            handler.AddId(row.unitID);
        }
    }
}

public class OrderChangeDeckCardCA : OrderBaseCA
{
    public List<OrderChangeDeckCardFVO> cardList = [];
}

public class OrderExchangeCardCA : OrderBaseCA
{
    public FactoryOrder unitID = new();

    /// <summary>From 1, counted from the right.</summary>
    public int cardIndex;

    public FactoryOrder skillID = new();
    public int skillLv;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        handler.AddId(unitID);
        handler.AddId(skillID);
    }
}

public class OrderExcuteActionCA : OrderBaseCA
{
    public string side = "";
    public FactoryOrder unitId = new();
    public FactoryOrder actionId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        handler.AddId(unitId);
        handler.AddId(actionId);
    }
}

public class OrderSkillActionCA : OrderBaseCA
{
    public string side = "";
    public FactoryOrder unitId = new();
    public FactoryOrder skillId = new();
    public int skillLv;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        handler.AddId(unitId);
        handler.AddId(skillId);
    }
}

public class OrderAddTeamBuffCA : OrderBaseCA
{
    public string team = "";
    public List<UnitTagFVO> targetTagList = [];
    public FactoryOrder buff = new();
}

public class OrderWeatherCA : OrderBaseCA
{
    public int level;
}

/// <summary>A card that a lesson puts into the deck.</summary>
public class OrderChangeCardRankFVO
{
    public FactoryOrder unitID = new();
    public FactoryOrder skillID = new();
    public int skillLv;
}

/// <summary>A card that a lesson lifts to the top of the deck.</summary>
public class OrderChangeDeckCardFVO
{
    public FactoryOrder card = new();
}

/// <summary>A card that a lesson gives to the player.</summary>
public class OrderDrawCardFVO
{
    public FactoryOrder skill = new();
}
