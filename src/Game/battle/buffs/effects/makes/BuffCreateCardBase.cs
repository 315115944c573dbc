/// <summary>Creates copies of the card that holds it.</summary>
public class BuffCreateCardBase(BuffCreateCardBaseCA ca) : BuffBase(ca)
{
    private int _countLeft;

    public new BuffCreateCardBaseCA ca => (BuffCreateCardBaseCA)base.ca;

    public override void SetSnapshot(Snapshot? snapshot)
    {
        base.SetSnapshot(snapshot);
        _countLeft = snapshot is null ? 0
            : Math.Max(0, SafeMath.SafeNumberToInt(Formula.GetValueSN(ca.source, ca.customDataTag, ca.rateFactorSN, snapshot, null, null)));
    }

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is CardProperty { card.skillCA: { } skill })
            DealCard(snapshot!.skillLv, skill);
        return 0;
    }

    /// <summary>Creates all cards of the buff. Further calls do nothing.</summary>
    protected void DealCard(int skillLv, SkillActiveCA? skill)
    {
        if (skill is null || CardPick.CardsOf(target) is not { } cards)
            return;
        if (ca.destination == "Hand")
            _countLeft = Math.Min(_countLeft, cards.GetHandCardNumLeft());
        var place = ca.destination is "Deck" or "DeckBottom" or "DeckTop" or "Grave" ? Enum.Parse<Enum_Cards.CardPositionType>(ca.destination) : Enum_Cards.CardPositionType.Hand;
        var factory = Partner.Factory<CardFactory>();
        cards.InHandStart();
        for (; _countLeft > 0; _countLeft--)
            if (factory.ProduceCard(skill, ca.isTarget ? OwnerOfTarget() : owner) is { } card)
            {
                if (ca.isChangeCardType)
                    card.SetCardType(ca.cardType);
                var held = factory.ProduceCardProperty(card);
                held.AddCostSN(ca.cost_SN, ca.isTempCost);
                held.property.SetAttributeBase(SafeMath.IntToSafeNumber(skillLv), "SkillLv", "Number");
                cards.DealNewCard(held, place, true);
            }
        cards.InHandOver();
    }

    private Unit? OwnerOfTarget() => target switch
    {
        Unit unit => unit,
        TeamData team => team.sysUnit,
        CardProperty card => card.card?.owner,
        _ => owner,
    };
}

/// <summary>The record of new cards: how many, for which unit, and in which pile.</summary>
public class BuffCreateCardBaseCA : BuffBaseCA
{
    [Choice<Enum_Cards.CardPositionType>("位置")] public string destination = nameof(Enum_Cards.CardPositionType.Deck);
    [Choice<Enum_Buff.DamageSource>("数据来源")] public string source = nameof(Enum_Buff.DamageSource.CurrentHp);
    [Property("自定义数据标签")] public string customDataTag = "";
    [Property("倍率")] public long rateFactorSN = 10000;
    [Property("费用变动")] public long cost_SN;
    [Property("临时费用")] public bool isTempCost = true;
    [Property("改变卡牌类型")] public bool isChangeCardType;
    [Choice<Enum_Cards.CardType>("卡牌类型")] public string cardType = nameof(Enum_Cards.CardType.Normal);
    [Property("属于目标")] public bool isTarget;
}
