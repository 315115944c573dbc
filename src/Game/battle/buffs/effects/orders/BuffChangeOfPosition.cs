/// <summary>Two units change places.</summary>
public class BuffChangeOfPosition(BuffChangeOfPositionCA ca) : BuffBase(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (owner is null || target is not Unit unit)
            return 0;
        var (xSN, ySN, zSN) = (owner.x_SN, owner.y_SN, owner.z_SN);
        owner.SetCoordinate(unit.x_SN, unit.y_SN, unit.z_SN, owner.direction);
        unit.SetCoordinate(xSN, ySN, zSN, unit.direction);
        return 0;
    }
}
