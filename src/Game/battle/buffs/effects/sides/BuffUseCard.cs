/// <summary>Plays all cards with the same record as the one that the action targets.</summary>
public class BuffUseCard(BuffUseCardCA ca) : BuffBase(ca)
{
    public new BuffUseCardCA ca => (BuffUseCardCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (owner is null || snapshot!.targetCard is not { } card || Partner.Manager<BattleControlManager>().GetTeamData(owner.GetTeamNO())?.cardSystem is not { } cards)
            return 0;
        if (ca.isContainHand)
            Play(cards.hand, card, true);
        if (ca.isContainDeck)
            Play(cards.deck, card, false);
        return 0;
    }

    private void Play(LinkHead<CardProperty> pile, Card model, bool isHand)
    {
        // Copied, since the targeted card may be among them and be recycled.
        var (id, xSN, zSN) = (model.ca.id, model.targetXSN, model.targetZSN);
        foreach (var card in CardPick.InPlace(CardPick.Of(pile)))
            if (card.card?.ca.id == id)
                Partner.Manager<BattleControlManager>().UseCard(card, owner!.GetTeamNO(), target as Unit, xSN, zSN, true, false, isHand);
    }
}

/// <summary>The record of cards that are played together.</summary>
public class BuffUseCardCA : BuffBaseCA
{
    [Property("包含牌库")] public bool isContainDeck;
    [Property("包含手牌")] public bool isContainHand;
}
