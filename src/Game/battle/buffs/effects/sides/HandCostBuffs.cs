/// <summary>Changes the cost of cards by their position in the hand.</summary>
public class BuffAdjustHandCardByIndex(BuffAdjustHandCardByIndexCA ca) : BuffAdjustHandCost(ca)
{
    public new BuffAdjustHandCardByIndexCA ca => (BuffAdjustHandCardByIndexCA)base.ca;

    public override bool Compare(CardProperty card)
    {
        if (ca.handIndexStart == 0 || ca.handNum == 0)
            return false;
        if (ca.handIndexStart > 0)
            return card.handIndexLogical + 1 >= ca.handIndexStart && card.handIndexLogical + 1 < ca.handIndexStart + ca.handNum;
        var count = target is null ? 0 : Partner.Manager<BattleControlManager>().GetTeamData(target.GetTeamNO())?.cardSystem.GetHandCardNum() ?? 0;
        var fromLeft = card.handIndexLogical - count;
        return fromLeft <= ca.handIndexStart && fromLeft > ca.handIndexStart - ca.handNum;
    }
}

/// <summary>The record of changed costs by position.</summary>
public class BuffAdjustHandCardByIndexCA : BuffAdjustHandCostCA
{
    /// <summary>From 1, counted from the right, or from -1, counted from the left.</summary>
    [Property("起始位置")] public int handIndexStart = 1;

    [Property("数量")] public int handNum = 1;
}

/// <summary>Changes the cost of cards in the hand.</summary>
public class BuffAdjustHandCost(BuffAdjustHandCostCA ca) : BuffSustain(ca, "AdjustHandCost")
{
    public new BuffAdjustHandCostCA ca => (BuffAdjustHandCostCA)base.ca;

    public virtual bool Compare(CardProperty card) => true;
}

/// <summary>The record of a buff that changes the cost of cards in the hand.</summary>
public class BuffAdjustHandCostCA : BuffSustainCA
{
    [Property("费用")] public long cost_SN;
}

/// <summary>Changes the cost of cards above, below or at a certain cost.</summary>
public class BuffAdjustHandCostByCost(BuffAdjustHandCostByCostCA ca) : BuffAdjustHandCost(ca)
{
    public new BuffAdjustHandCostByCostCA ca => (BuffAdjustHandCostByCostCA)base.ca;

    public override bool Compare(CardProperty card) =>
        ca.condition is not ("Greater" or "Less" or "Equal") || card.card is { } own && Comparison.Holds(ca.condition, own.ca.cost_SN, ca.target_Cost_SN);
}

/// <summary>The record of changed costs by cost.</summary>
public class BuffAdjustHandCostByCostCA : BuffAdjustHandCostCA
{
    [Property("比较费用")] public long target_Cost_SN;
    [Choice<Enum_Buff.Condition>("条件")] public string condition = nameof(Enum_Buff.Condition.Max);
}

/// <summary>Changes the cost of cards with certain tags.</summary>
public class BuffAdjustHandCostByTag(BuffAdjustHandCostByTagCA ca) : BuffAdjustHandCost(ca)
{
    public new BuffAdjustHandCostByTagCA ca => (BuffAdjustHandCostByTagCA)base.ca;

    public override bool Compare(CardProperty card) => card.card is { } held && CompareTool.CardTagCompare(held, ca.tagList, ca.tagType, false);
}

/// <summary>The record of changed costs by tag.</summary>
public class BuffAdjustHandCostByTagCA : BuffAdjustHandCostCA
{
    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [Property("标签列表", Columns = "tagId")] public List<CardTagFVO> tagList = [];

    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string tagType = nameof(Enum_Buff.CheckTagType.And);
}
