public class OrderAddCostCA : OrderBaseCA
{
    [Property("费用")] public long cost_SN;
}

public class OrderFullLeaderPowerCA : OrderBaseCA;

public class OrderBeFullOfDiscardBtnCA : OrderBaseCA;

public class OrderRemoveDrawCardCA : OrderBaseCA;

public class OrderClearSkillCDCA : OrderBaseCA;

public class OrderControlDrawCardCA : OrderBaseCA
{
    [Property("禁用发牌")] public bool isBan;
}

public class OrderDrawCardCA : OrderBaseCA
{
    [Reference<UnitFactory>("角色")] public FactoryOrder unit = new();
    [Property("技能列表", Columns = "skill")] public List<OrderDrawCardFVO> list = [];
}

public class OrderChangeCardRankCA : OrderBaseCA
{
    [Property("卡牌列表", Columns = "skillID#skillLv")] public List<OrderChangeCardRankFVO> cardList = [];
}

public class OrderChangeDeckCardCA : OrderBaseCA
{
    [Heading("仅改变卡牌顺序,不替换卡牌")]
    [Property("卡牌列表", Columns = "card")] public List<OrderChangeDeckCardFVO> cardList = [];
}

public class OrderExchangeCardCA : OrderBaseCA
{
    /// <summary>From 1, counted from the right.</summary>
    [Heading("位置从右1~Max")]
    [Property("卡牌位置")] public int cardIndex;

    [Reference<UnitFactory>("角色")] public FactoryOrder unitID = new();
    [Reference<SkillFactory>("技能")] public FactoryOrder skillID = new();
    [Property("技能等级")] public int skillLv = 1;
}

public class OrderExcuteActionCA : OrderBaseCA
{
    [Choice<Enum_Unit.Side>("阵营")] public string side = nameof(Enum_Unit.Side.Team1);
    [Reference<UnitFactory>("角色")] public FactoryOrder unitId = new();
    [Reference<UnitActionFactory>("动作")] public FactoryOrder actionId = new();
}

public class OrderSkillActionCA : OrderBaseCA
{
    [Choice<Enum_Unit.Side>("阵营")] public string side = nameof(Enum_Unit.Side.Team1);
    [Reference<UnitFactory>("角色")] public FactoryOrder unitId = new();
    [Reference<SkillFactory>("技能选择")] public FactoryOrder skillId = new();
    [Property("技能等级")] public int skillLv;
}

public class OrderAddTeamBuffCA : OrderBaseCA
{
    [Choice<Enum_Unit.Side>("阵营")] public string team = nameof(Enum_Unit.Side.Team1);
    [References<TagFactory>("筛选标签", "目标标签", Columns = "tagId")] public List<UnitTagFVO> targetTagList = [];
    [Reference<BuffFactory>("Buff")] public FactoryOrder buff = new();
}

public class OrderWeatherCA : OrderBaseCA
{
    [Property("等级")] public int level = 1;
}

/// <summary>A card that a lesson puts into the deck.</summary>
public class OrderChangeCardRankFVO
{
    [Reference<UnitFactory>("角色")] public FactoryOrder unitID = new();
    [Reference<SkillFactory>("技能")] public FactoryOrder skillID = new();
    [Property("技能等级")] public int skillLv = 1;
}

/// <summary>A card that a lesson moves to the top of the deck.</summary>
public class OrderChangeDeckCardFVO
{
    [Reference<CardFactory>("卡牌")] public FactoryOrder card = new();
}

/// <summary>A card that a lesson gives to the player.</summary>
public class OrderDrawCardFVO
{
    [Reference<SkillFactory>("技能")] public FactoryOrder skill = new();
}
