/// <summary>Waits until a card is thrown away.</summary>
public class BuffTriggerDiscard(BuffTriggerDiscardCA ca) : BuffTriggerBase(ca, Enum_Event.DiscardCard)
{
    public new BuffTriggerDiscardCA ca = ca;

    public override void AddListener() => eventManager.AddListener<Card, bool, bool>(_triggerEvent, ListenerCallBack);

    public override void RemoveListener() => eventManager.RemoveListener<Card, bool, bool>(_triggerEvent, ListenerCallBack);

    private void ListenerCallBack(Card card, bool isSkill, bool isDiscardBtn)
    {
        if (ca.isIgnoreDeadCard && card.owner is not { isAlive: true })
            return;
        if (ca.isIncludeSkill != isSkill && ca.isIncludeDiscardBtn != isDiscardBtn)
            return;
        snapshot!.SetTargetCard(card, -1);
        snapshot.actionData?.SetCard(card);
        AddBuff();
    }
}
