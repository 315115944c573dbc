/// <summary>Changes a unit's own energy.</summary>
public class BuffAddEnergy(BuffAddEnergyCA ca) : BuffBase(ca)
{
    public new BuffAddEnergyCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        (target as Unit)?.ChangeEnergy(ca.energySN);
        return 0;
    }
}
