/// <summary>A trigger for events of cards of any side. The other buff gets the card as its target.</summary>
public class BuffTriggerCardBase(BuffTriggerCardBaseCA ca, Enum_Event triggerEvent) : BuffTriggerBase(ca, triggerEvent)
{
    public new BuffTriggerCardBaseCA ca => (BuffTriggerCardBaseCA)base.ca;

    public override void AddListener() => eventManager.AddListener<CardProperty>(_triggerEvent, ListenerCallBack);

    public virtual void ListenerCallBack(CardProperty cardProperty) => SetCard(cardProperty);

    /// <summary>Makes a card the target, and gives the other buff.</summary>
    protected void SetCard(CardProperty cardProperty)
    {
        Aim(cardProperty.card, isWithActionData: true);
        if (!ca.isIgnoreDeadCard || cardProperty.card?.owner is { isAlive: true })
            AddBuff();
    }

    /// <summary>Stores a card and its action's data in the snapshot.</summary>
    protected void Aim(Card? card, bool isWithActionData)
    {
        snapshot!.SetTargetCard(card, -1);
        if (isWithActionData && card?.GetAction() is { } action)
            snapshot.actionData = action.actionData;
        snapshot.actionData?.SetCard(card);
    }
}

/// <summary>The record of a trigger for events of cards.</summary>
public class BuffTriggerCardBaseCA : BuffTriggerBaseCA
{
    /// <summary>Cards of dead units don't count.</summary>
    [Property("忽略死人的卡|死亡角色卡牌不触发效果", Except = BuffFactory.WaitForSameCards)] public bool isIgnoreDeadCard;
}
