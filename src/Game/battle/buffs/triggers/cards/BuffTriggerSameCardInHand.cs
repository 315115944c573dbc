/// <summary>Waits until its side's hand has so many of the card that has just come, and shows an effect on all of them.</summary>
public class BuffTriggerSameCardInHand(BuffTriggerSameCardInHandCA ca) : BuffTriggerCardBase(ca, Enum_Event.GuildanceCondition_GetCardInHand)
{
    public new BuffTriggerSameCardInHandCA ca = ca;

    private readonly List<CardProperty> same = [];

    public override void ListenerCallBack(CardProperty cardProperty)
    {
        if (target is null || Partner.Manager<BattleControlManager>().GetTeamData(target.GetTeamNO()) is not { } team)
            return;
        same.Clear();
        for (var node = team.cardSystem.hand.first; node is not null; node = node.next)
            if (CardSystem.IsSameCard(node.item!.card!.ca.id, cardProperty.card!.ca.id))
                same.Add(node.item);
        if (!Comparison.HoldsOrGreater(ca.judgeType, same.Count, ca.handCount))
            return;
        SetCard(cardProperty);
        foreach (var card in same)
            Show(card);
    }

    private void Show(CardProperty card)
    {
        var effect = ProduceNext(ca.cardEffect.id, target);
        if (effect is CardViewBuffEffect)
            card.AddBuff(effect);
        else
            effect?.Recycle();
    }
}
