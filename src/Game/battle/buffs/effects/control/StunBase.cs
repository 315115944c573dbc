/// <summary>Marks its holder as stunned, and tells how often that happened.</summary>
public abstract class StunBase(BuffSustainCA ca) : BuffSustain(ca, "Stun")
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is Unit unit)
            Stun(unit);
        Tell();
        return 0;
    }

    public override void Overlay(BuffSustain buff)
    {
        base.Overlay(buff);
        Tell();
    }

    protected virtual void Stun(Unit unit) { }

    private void Tell()
    {
        if (target is Unit unit)
            eventManager.Broadcast(Enum_Event.LeaderConditionAddStunTime, unit);
    }
}
