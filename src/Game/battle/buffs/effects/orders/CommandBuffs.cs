/// <summary>Makes a unit execute one of its controller's commands.</summary>
public class BuffCommandTarget(BuffCommandTargetCA ca) : BuffBase(ca)
{
    public new BuffCommandTargetCA ca => (BuffCommandTargetCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        (target as Unit)?.controller?.ExcuteCommand(ca.commandIndex);
        return 0;
    }
}

/// <summary>The record of a command.</summary>
public class BuffCommandTargetCA : BuffBaseCA
{
    [Property("命令序号")] public int commandIndex;
}

/// <summary>Replaces a unit's controller.</summary>
public class BuffChangeController(BuffChangeControllerCA ca) : BuffBase(ca)
{
    public new BuffChangeControllerCA ca => (BuffChangeControllerCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is Unit unit && ca.controllerId.id > 0 && Partner.Factory<ControllerFactory>().Produce(ca.controllerId.id) is AIController next)
            unit.SetController(next);
        return 0;
    }
}

/// <summary>The record of another controller.</summary>
public class BuffChangeControllerCA : BuffBaseCA
{
    [Reference<ControllerFactory>("控制器")] public FactoryOrder controllerId = new();
}
