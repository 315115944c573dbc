/// <summary>Gives a unit as much energy as it gains in some frames.</summary>
public class BuffAddEnergyByRevertSpeed(BuffAddEnergyByRevertSpeedCA ca) : BuffBase(ca)
{
    public new BuffAddEnergyByRevertSpeedCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is Unit { controller: { } controller } unit)
            unit.ChangeEnergy(SafeMath.Multiplication(controller.ca.energyRestorePerFrameSN, ca.rateSN));
        return 0;
    }
}
