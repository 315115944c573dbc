/// <summary>Gives a buff to targets of the action.</summary>
public class FrameEventAddBuff(FrameEventAddBuffCA ca) : FrameEventTargeted(ca)
{
    public new FrameEventAddBuffCA ca => (FrameEventAddBuffCA)base.ca;

    public override void Excute(Snapshot snapshot, long xSN, long y_SN, long z_SN)
    {
        base.Excute(snapshot, xSN, y_SN, z_SN);
        UseTargets(ca.targetType, snapshot.targetList);
    }

    // The buff is placed at the owner, not at the target.
    protected override void Use(Unit? target)
    {
        if (target is not null && owner is not null)
            GiveBuff(target, owner);
    }
}

/// <summary>The record of a buff for the targets.</summary>
public class FrameEventAddBuffCA : FrameEventCA
{
    [Choice<Enum_Unit.CreateBulletTargetType>("目标类型")] public string targetType = nameof(Enum_Unit.CreateBulletTargetType.CurrentTarget);
}
