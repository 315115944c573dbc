/// <summary>Stops its holder once it has done what it is doing. Armour is no help.</summary>
public class BuffSpecialStun(BuffSpecialStunCA ca) : BuffSustain(ca, "Stun")
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        RecordTime();
        return 0;
    }

    public override void Overlay(BuffSustain buff)
    {
        base.Overlay(buff);
        RecordTime();
    }

    private void RecordTime()
    {
        if (target is Unit unit)
            eventManager.Broadcast(Enum_Event.LeaderConditionAddStunTime, unit);
    }
}
