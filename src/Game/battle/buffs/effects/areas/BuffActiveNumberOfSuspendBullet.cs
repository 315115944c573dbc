/// <summary>Fires bullets that hover around a unit.</summary>
public class BuffActiveNumberOfSuspendBullet(BuffActiveNumberOfSuspendBulletCA ca) : BuffBase(ca)
{
    public new BuffActiveNumberOfSuspendBulletCA ca => (BuffActiveNumberOfSuspendBulletCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is Unit { bulletControllerList: { } rings } && ca.controllerIndex >= 1 && ca.controllerIndex <= rings.Count)
            rings[ca.controllerIndex - 1].ActiveNumberOfBullet(ca.num);
        return 0;
    }
}

/// <summary>The record of how many bullets fire, and from which ring.</summary>
public class BuffActiveNumberOfSuspendBulletCA : BuffBaseCA
{
    [Property("数量")] public int num;
    [Property("控制器序号")] public int controllerIndex = 1;
}
