/// <summary>Ends the cooldown of the discard button of its holder's side.</summary>
public class BuffResteCD(BuffResteCDCA ca) : BuffBase(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        Partner.Manager<BattleControlManager>().ResetCardsInterverl(target.GetTeamNO(), 0);
        return 0;
    }
}

/// <summary>The record of a buff that ends the cooldown of the discard button.</summary>
public class BuffResteCDCA : BuffBaseCA;

/// <summary>Resets a card's cost to that of its record.</summary>
public class BuffRestoreSkillCost(BuffRestoreSkillCostCA ca) : BuffBase(ca)
{
    public new BuffRestoreSkillCostCA ca => (BuffRestoreSkillCostCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        Partner.Manager<BattleControlManager>().GetTeamData(target.GetTeamNO())?.RemoveAdjustCostDic(ca.cardId.id);
        return 0;
    }
}

/// <summary>The record of a card whose cost is reset.</summary>
public class BuffRestoreSkillCostCA : BuffBaseCA
{
    [Reference<CardFactory>("卡牌")] public FactoryOrder cardId = new();
}

/// <summary>Changes the cost of certain cards for a whole side.</summary>
public class BuffSetSkillCost(BuffSetSkillCostCA ca) : BuffBase(ca)
{
    public new BuffSetSkillCostCA ca => (BuffSetSkillCostCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        foreach (var row in ca.adjustCostList)
            Partner.Manager<BattleControlManager>().AddAdjustCostDic(row.cardId.id, row.cost_SN, target.GetTeamNO());
        return 0;
    }
}

/// <summary>The record of changed costs for a side.</summary>
public class BuffSetSkillCostCA : BuffBaseCA
{
    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowSkillCostDetail))]
    [Property("费用列表", Columns = "cardId")] public List<BuffSetSkillCostFVO> adjustCostList = [];
}

/// <summary>A card, and the change of its cost.</summary>
public class BuffSetSkillCostFVO
{
    [Reference<CardFactory>("卡牌")] public FactoryOrder cardId = new();
    [Property("费用差值")] public long cost_SN = 10000;
}
