/// <summary>Comes at its holder's death, just before it.</summary>
public class BuffSelfTriggerUnitKilled(BuffSelfTriggerUnitKilledCA ca) : BuffSelfTriggerBase(ca)
{
    protected override Enum_Event? TriggerEvent => Enum_Event.UnitKilled;

    public override void AddListener() => eventManager.AddListener<Unit>(Enum_Event.UnitKilled, Check);

    public override void RemoveListener() => eventManager.RemoveListener<Unit>(Enum_Event.UnitKilled, Check);

    private void Check(Unit unit)
    {
        // The event reports whichever unit is killed, so comparing sid narrows it down to the
        // holder; a target that isn't a Unit never matches.
        if (target is Unit holder && holder.sid == unit.sid)
            AddBuff();
    }
}
