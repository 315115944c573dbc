/// <summary>Teleports its owner by an offset from its own position, or from the holder's.</summary>
public class BuffMove(BuffMoveCA ca) : BuffBase(ca)
{
    public new BuffMoveCA ca => (BuffMoveCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if ((ca.moveRef == nameof(Enum_Buff.BuffMoveRef.目标位置) ? target as Unit : owner) is { } from)
            owner?.Blink(from.x_SN + ca.offSetX_SN, from.z_SN + ca.offSetZ_SN);
        return 0;
    }
}

/// <summary>The record of a teleport by an offset.</summary>
public class BuffMoveCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.BuffMoveRef"/>.</summary>
    public string moveRef = "";

    public long offSetX_SN;
    public long offSetZ_SN;
}

/// <summary>Swaps the positions of its owner and its holder.</summary>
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

/// <summary>The record of a swap of positions.</summary>
public class BuffChangeOfPositionCA : BuffBaseCA;

/// <summary>Moves its holder at a constant speed.</summary>
public class BuffCoordinateMove(BuffCoordinateMoveCA ca) : BuffSustain(ca)
{
    private long _speedX_SN;
    private long _speedY_SN;
    private long _speedZ_SN;

    public new BuffCoordinateMoveCA ca => (BuffCoordinateMoveCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        _speedX_SN = Draw(ca.speedX_SN, ca.randomX_SN);
        _speedY_SN = Draw(ca.speedY_SN, ca.randomY_SN);
        _speedZ_SN = Draw(ca.speedZ_SN, ca.randomZ_SN);
    }

    public override void Update()
    {
        base.Update();
        (target as Unit)?.CoordinateMove(_speedX_SN, _speedY_SN, _speedZ_SN);
    }

    private static long Draw(long speedSN, long randomSN) => speedSN + SafeMath.Multiplication(SafeMath.RandomSN(), randomSN);
}

/// <summary>The record of a speed, and of its random part.</summary>
public class BuffCoordinateMoveCA : BuffSustainCA
{
    [Property("X轴速度")] public long speedX_SN;
    [Property("X轴随机")] public long randomX_SN;
    [Property("Y轴速度")] public long speedY_SN;
    [Property("Y轴随机")] public long randomY_SN;
    [Property("Z轴速度")] public long speedZ_SN;
    [Property("Z轴随机")] public long randomZ_SN;
}

/// <summary>Teleports its owner next to the target.</summary>
public class BuffBlink(BuffBlinkCA ca) : BuffBase(ca)
{
    public new BuffBlinkCA ca => (BuffBlinkCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (owner is null)
            return 0;
        var (xSN, zSN) = (snapshot!.targetX_SN + ca.offsetXSN, snapshot.targetZ_SN + ca.offsetZSN);
        if (ca.isFixedPosition)
            (xSN, zSN) = (Partner.Manager<LevelManager>().GetFightAreaCenterX_SN() + ca.offsetXSN, ca.offsetZSN);
        else if (snapshot.target is { } aim)
        {
            var place = aim.GetUnitOffsetPosition();
            (xSN, zSN) = (place.x_SN + ca.offsetXSN * (int)aim.direction, place.z_SN + ca.offsetZSN);
        }
        owner.Blink(xSN, ca.isZNotChange ? owner.z_SN : zSN);
        return 0;
    }
}

/// <summary>The record of a teleport next to the target.</summary>
public class BuffBlinkCA : BuffBaseCA
{
    /// <summary>The position is relative to the centre of the fight.</summary>
    [Property("固定位置")] public bool isFixedPosition;

    [Property("Z轴不变")] public bool isZNotChange = true;
    [Property("X偏移")] public long offsetXSN;
    [Property("Z偏移")] public long offsetZSN;
}
