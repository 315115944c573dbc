/// <summary>Waits until a card was played. The card that it saw last, at first the one from which it comes, doesn't count.</summary>
public class BuffTriggerUseCard(BuffTriggerUseCardCA ca) : BuffTriggerCardBase(ca, Enum_Event.AfterUseCard)
{
    public new BuffTriggerUseCardCA ca = ca;

    public override void ListenerCallBack(CardProperty cardProperty)
    {
        if (cardProperty.cardUniqueId != -1 && snapshot!.actionData?.sourceCard?.cardProperty?.cardUniqueId == cardProperty.cardUniqueId)
            return;
        Aim(cardProperty.card, !ca.isNotUseCardActionData);
        var isDead = ca.isIgnoreDeadCard && cardProperty.card?.owner is not { isAlive: true };
        if (!isDead && (!ca.isLeaderCard || cardProperty.isLeaderCard))
            AddBuff();
    }
}
