/// <summary>Gives a unit another mind.</summary>
public class BuffChangeController(BuffChangeControllerCA ca) : BuffBase(ca)
{
    public new BuffChangeControllerCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is not Unit unit || ca.controllerId.id < 1 || Partner.Factory<ControllerFactory>().Produce(ca.controllerId.id) is not AIController next)
            return 0;
        var last = unit.controller;
        unit.SetController(next);
        last?.Recycle();
        return 0;
    }
}
