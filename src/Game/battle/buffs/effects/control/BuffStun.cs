/// <summary>Stops its holder.</summary>
public class BuffStun(BuffStunCA ca) : BuffSustain(ca, "Stun")
{
    public override bool CheckCanAddBuff(Unit target) => !target.buffSystem.Holds("SuperArmor");

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        (target as Unit)?.ChangeAction(Enum_Unit.BaseAction.Stun, false);
        RecordTimes();
        return 0;
    }

    public override void Overlay(BuffSustain buff)
    {
        base.Overlay(buff);
        RecordTimes();
    }

    private void RecordTimes()
    {
        if (target is Unit unit)
            eventManager.Broadcast(Enum_Event.LeaderConditionAddStunTime, unit);
    }
}
