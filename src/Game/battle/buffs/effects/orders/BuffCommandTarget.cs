/// <summary>Has a unit carry out one of the commands that it knows.</summary>
public class BuffCommandTarget(BuffCommandTargetCA ca) : BuffBase(ca)
{
    public new BuffCommandTargetCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        (target as Unit)?.controller?.ExcuteCommand(ca.commandIndex);
        return 0;
    }
}
