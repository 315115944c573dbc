/// <summary>Waits until so many of a side have left the field.</summary>
public class BuffTriggerDead(BuffTriggerDeadCA ca) : BuffTriggerBase(ca, Enum_Event.UnregUnit)
{
    public new BuffTriggerDeadCA ca = ca;

    private int deadCount;

    public override void InitParams()
    {
        base.InitParams();
        deadCount = 0;
    }

    public override void AddListener() => eventManager.AddListener<Unit>(_triggerEvent, Count);

    public override void RemoveListener() => eventManager.RemoveListener<Unit>(_triggerEvent, Count);

    private void Count(Unit unit)
    {
        // The order matters: || stops at the first true test, so units of other sides and excluded
        // summons don't raise deadCount. With ca.deadCount at 3, two deaths return here and the
        // third goes on.
        if (unit.Side != ca.sideEnum || unit is Summon && !ca.isIncludeSummon || ++deadCount != ca.deadCount)
            return;
        // Starts the next round, so the buff can come again after as many further deaths.
        deadCount = 0;
        AddBuff();
    }
}
