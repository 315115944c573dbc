/// <summary>Waits until somebody loses the last shield.</summary>
public class BuffTriggerLoseShield(BuffTriggerLoseShieldCA ca, Enum_Event triggerEvent) : BuffTriggerByTargetTypeBase(ca, triggerEvent)
{
    /// <summary>
    /// Serves callers that give only the record; a subclass such as BuffTriggerGetShield passes its
    /// own event to the primary constructor and shares the listener code.
    /// </summary>
    public BuffTriggerLoseShield(BuffTriggerLoseShieldCA ca) : this(ca, Enum_Event.LoseShield) { }

    public override void AddListener() => eventManager.AddListener<Unit>(_triggerEvent, Check);

    public override void RemoveListener() => eventManager.RemoveListener<Unit>(_triggerEvent, Check);

    private void Check(Unit unit)
    {
        // The event alone tells what happened to the shield, so only the unit is checked here.
        if (CheckTargetType(unit))
            AddBuff();
    }
}
