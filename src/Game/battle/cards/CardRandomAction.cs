/// <summary>A card whose owner performs a random one of several actions.</summary>
public class CardRandomAction(CardRandomActionCA ca) : Card(ca)
{
    public new CardRandomActionCA ca => (CardRandomActionCA)base.ca;

    /// <summary>Until an action is chosen, the first one determines the range and the targets.</summary>
    private protected override UnitActionCA? ActionCA => base.ActionCA ?? ((CardRandomActionCA)base.ca).randomActionList.Get(0)?.actionId.GetCA<UnitActionCA>();

    /// <summary>Draws one random number.</summary>
    private protected override FactoryOrder? ChooseAction()
    {
        var totalSN = 0L;
        foreach (var row in ca.randomActionList)
            totalSN += row.weight_SN;
        var rollSN = SafeMath.Multiplication(SafeMath.RandomSN(), totalSN);
        foreach (var row in ca.randomActionList)
        {
            rollSN -= row.weight_SN;
            if (rollSN <= 0)
                return row.actionId;
        }
        return null;
    }
}

/// <summary>The record of a card with several possible actions.</summary>
public class CardRandomActionCA : CardCA
{
    [Heading("随机动作卡牌", After = nameof(isNotDiscard))]
    [Summary(typeof(CardFactory), nameof(CardFactory.RandomActionShowDetail))]
    [Property("随机动作列表")] public List<CardRandomActionFVO> randomActionList = [];

    internal override bool HasOneAction => false;
}

/// <summary>A possible action of a card, and its weight.</summary>
public class CardRandomActionFVO
{
    [Reference<UnitActionFactory>("动作")] public FactoryOrder actionId = new();
    [Property("权重")] public long weight_SN = 10000;
}
