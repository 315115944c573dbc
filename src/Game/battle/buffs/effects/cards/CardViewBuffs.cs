/// <summary>Gives a buff to a card's view.</summary>
public class CardViewBuffAddBuffById(CardViewBuffAddBuffByIdCA ca) : BuffBase(ca)
{
    public new CardViewBuffAddBuffByIdCA ca => (CardViewBuffAddBuffByIdCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is not CardProperty card)
            return 0;
        if (ca.isSyncLogic)
            AddNext(ca.buff.id, card);
        // Only the player's side shows its cards.
        if (card.IsSeen && ProduceNext(ca.buff.id, card) is { } next)
        {
            // Without an owner, the view's buff can't give buffs to units, which would change the battle.
            next.SetOwner(null);
            card.Show(BattleOperationFactory.CardViewAction.AddCardViewBuff, -1, next);
        }
        return 0;
    }
}

/// <summary>The record of a buff for a card's view.</summary>
public class CardViewBuffAddBuffByIdCA : BuffBaseCA
{
    [BuffOf("指定buff", BuffFactory.Group.OnCardView)] public FactoryOrder buff = new();

    /// <summary>The card itself gets the buff, too.</summary>
    [Property("同步逻辑层")] public bool isSyncLogic;
}

/// <summary>Hides a card's description.</summary>
public class CardViewBuffBanDescription(CardViewBuffBanDescriptionCA ca) : BuffSustain(ca, "CardViewBanDescription");

/// <summary>The record of a card without a description.</summary>
public class CardViewBuffBanDescriptionCA : BuffSustainCA;

/// <summary>The player can't use a card, or all cards of a unit.</summary>
public class CardViewBuffBanUseCard(CardViewBuffBanUseCardCA ca) : BuffSustain(ca, "CardViewBanUse");

/// <summary>The record of a card that can't be used.</summary>
public class CardViewBuffBanUseCardCA : BuffSustainCA;

/// <summary>Removes a buff from a card's view.</summary>
public class CardViewBuffDispelBuffById(CardViewBuffDispelBuffByIdCA ca) : BuffBase(ca)
{
    public new CardViewBuffDispelBuffByIdCA ca => (CardViewBuffDispelBuffByIdCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is not CardProperty card)
            return 0;
        if (ca.isSyncLogic && card.Dispel(ca.buff.id, ca.dispelTime, ca.isTriggerDispelEffect) is > 0 and var levels)
            AddSnapshotValueSN(SafeMath.IntToSafeNumber(levels), "DispelLevel", "Number");
        card.Show(BattleOperationFactory.CardViewAction.DispelCardViewBuff, -1, this);
        return 0;
    }
}

/// <summary>The record of a buff that is removed from a card's view.</summary>
public class CardViewBuffDispelBuffByIdCA : BuffBaseCA
{
    [BuffOf("指定buff", BuffFactory.Group.OnCardView)] public FactoryOrder buff = new();
    [Property("驱散层数")] public int dispelTime = 1;
    [Property("触发驱散效果")] public bool isTriggerDispelEffect = true;
    [Property("同步逻辑层")] public bool isSyncLogic;
}
