/// <summary>Compares how many times the card can be charged.</summary>
public class BuffJudgeCardChargeTotal(BuffJudgeCardChargeTotalCA ca) : BuffJudge(ca)
{
    public new BuffJudgeCardChargeTotalCA ca => (BuffJudgeCardChargeTotalCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) =>
        snapshot!.targetCard is CardCharge card && Comparison.Holds(ca.compareType, card.chargeTotal, ca.chargeTotal);
}

/// <summary>The record of a condition on how many times a card can be charged.</summary>
public class BuffJudgeCardChargeTotalCA : BuffBaseCA
{
    [Property("总可充能数")] public int chargeTotal;
    [Choice<Enum_Buff.JudgeType>("判断条件")] public string compareType = nameof(Enum_Buff.JudgeType.Greater);
}

/// <summary>Checks whether the card has the same colour as the card that holds the buff.</summary>
public class BuffJudgeCardColor(BuffJudgeCardColorCA ca) : BuffJudge(ca)
{
    public new BuffJudgeCardColorCA ca => (BuffJudgeCardColorCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) =>
        holder is CardProperty { card: { } own } && snapshot!.targetCard is { } card && own.ca.color == card.ca.color == ca.isSameColor;
}

/// <summary>The record of a condition on two cards' colours.</summary>
public class BuffJudgeCardColorCA : BuffBaseCA
{
    [Property("颜色相同")] public bool isSameColor;
}

/// <summary>Compares the cost in the card's record. Only three operators are supported; any other is always met.</summary>
public class BuffJudgeCardCost(BuffJudgeCardCostCA ca) : BuffJudge(ca)
{
    public new BuffJudgeCardCostCA ca => (BuffJudgeCardCostCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) => ca.condition is not ("Greater" or "Less" or "Equal")
        || snapshot!.targetCard is { } card && Comparison.Holds(ca.condition, card.ca.cost_SN, ca.target_Cost_SN);
}

/// <summary>The record of a condition on a card's cost.</summary>
public class BuffJudgeCardCostCA : BuffBaseCA
{
    [Choice<Enum_Buff.Condition>("判断条件")] public string condition = nameof(Enum_Buff.Condition.Max);
    [Property("比较费用")] public long target_Cost_SN;
}

/// <summary>Compares how many times the card has been charged.</summary>
public class BuffJudgeCardCurrentCharge(BuffJudgeCardCurrentChargeCA ca) : BuffJudge(ca)
{
    public new BuffJudgeCardCurrentChargeCA ca => (BuffJudgeCardCurrentChargeCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) =>
        snapshot!.targetCard is CardCharge card && Comparison.Holds(ca.compareType, card.currentCharge, ca.currentCharge);
}

/// <summary>The record of a condition on a card's charge.</summary>
public class BuffJudgeCardCurrentChargeCA : BuffBaseCA
{
    [Property("当前充能数")] public int currentCharge;
    [Choice<Enum_Buff.JudgeType>("判断条件")] public string compareType = nameof(Enum_Buff.JudgeType.Greater);
}

/// <summary>Checks whether the card belongs to the holder.</summary>
public class BuffJudgeCardIsOwner(BuffJudgeCardIsOwnerCA ca) : BuffJudge(ca)
{
    protected override bool IsMet(IBuffSystem holder) => snapshot!.targetCard is { owner: { } cardOwner } && cardOwner == holder;
}

/// <summary>The record of a condition on a card's owner.</summary>
public class BuffJudgeCardIsOwnerCA : BuffBaseCA;

/// <summary>Compares the number of certain cards that its holder's side has.</summary>
public class BuffJudgeCardNum(BuffJudgeCardNumCA ca) : BuffJudge(ca)
{
    public new BuffJudgeCardNumCA ca => (BuffJudgeCardNumCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) =>
        TeamOf(holder) is { } team && Comparison.Holds(ca.judgeType, ca.CountCards(team.cardSystem), ca.cardNum);
}

/// <summary>The record of a condition on the number of cards.</summary>
public class BuffJudgeCardNumCA : CardCountCA
{
    [Choice<Enum_Buff.JudgeType>("判断条件")] public string judgeType = nameof(Enum_Buff.JudgeType.Greater);
    [Property("卡牌数量")] public int cardNum;
}

/// <summary>Compares the number of certain cards that its holder's side has; an unknown operator means "Greater".</summary>
public class BuffJudgeCardNumByTag(BuffJudgeCardNumByTagCA ca) : BuffJudge(ca)
{
    public new BuffJudgeCardNumByTagCA ca => (BuffJudgeCardNumByTagCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) =>
        TeamOf(holder) is { } team && Comparison.HoldsOrGreater(ca.judgeType, ca.CountCards(team.cardSystem), ca.cardNum);
}

/// <summary>The record of a condition on the number of cards with a tag.</summary>
public class BuffJudgeCardNumByTagCA : BuffJudgeCardNumCA;

/// <summary>Checks the tags of the card that the action targets.</summary>
public class BuffJudgeCardTag(BuffJudgeCardTagCA ca) : BuffJudge(ca)
{
    public new BuffJudgeCardTagCA ca => (BuffJudgeCardTagCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) =>
        snapshot!.targetCard is { } card && CompareTool.CardTagCompare(card, ca.judgeTagList, ca.judgeType, false);
}

/// <summary>The record of a condition on a card's tags.</summary>
public class BuffJudgeCardTagCA : BuffBaseCA
{
    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [Property("标签列表", Columns = "tagId")] public List<CardTagFVO> judgeTagList = [];

    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string judgeType = nameof(Enum_Buff.CheckTagType.And);
}
