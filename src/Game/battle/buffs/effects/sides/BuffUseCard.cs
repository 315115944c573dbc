/// <summary>Plays all cards that are like the one that was aimed at.</summary>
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
        // A played card leaves the pile.
        for (LinkNode<CardProperty>? node = pile.first, next; node is not null; node = next)
        {
            next = node.next;
            if (node.item?.card?.ca.id == model.ca.id)
                Partner.Manager<BattleControlManager>().UseCard(node.item, owner!.GetTeamNO(), target as Unit, model.targetXSN, model.targetZSN, true, false, isHand);
        }
    }
}

/// <summary>The record of cards that play themselves.</summary>
public class BuffUseCardCA : BuffBaseCA
{
    [Property("包含牌库")] public bool isContainDeck;
    [Property("包含手牌")] public bool isContainHand;
}
