/// <summary>Sets its owner down a little way from where it stands, or from the unit that gets the buff.</summary>
public class BuffMove(BuffMoveCA ca) : BuffBase(ca)
{
    public new BuffMoveCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if ((ca.moveRef == nameof(Enum_Buff.BuffMoveRef.目标位置) ? target as Unit : owner) is { } from)
            owner?.Blink(from.x_SN + ca.offSetX_SN, from.z_SN + ca.offSetZ_SN);
        return 0;
    }
}
