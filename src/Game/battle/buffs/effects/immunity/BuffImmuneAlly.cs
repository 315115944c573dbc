/// <summary>Allies don't choose its holder as a target.</summary>
public class BuffImmuneAlly(BuffImmuneAllyCA ca) : BuffSustain(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is Unit unit)
            unit.isImmuneAlly = true;
        return 0;
    }

    public override void OnEnd()
    {
        base.OnEnd();
        if (IsStart && target is Unit unit)
            unit.isImmuneAlly = unit.ca.isImmuneAlly;
    }
}
