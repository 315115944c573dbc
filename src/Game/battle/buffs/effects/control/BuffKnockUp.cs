/// <summary>Knocks a unit up into the air.</summary>
public class BuffKnockUp(BuffKnockUpCA ca) : BuffBase(ca)
{
    public new BuffKnockUpCA ca => (BuffKnockUpCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is not Unit unit)
            return 0;
        if (ca.toFixedX)
            unit.KnockUpToFixPos(ca.speedYSN, ca.posXSN);
        else
            unit.KnockUp(ca.speedYSN, Sign(unit) * ca.speedXSN, snapshot!.direction);
        return 0;
    }

    private int Sign(Unit unit) => ca.repelledType switch
    {
        "OwnerDriction" => (int)snapshot!.direction,
        "OwnerCenter" => unit.x_SN > owner?.x_SN ? 1 : -1,
        _ => 1,
    };
}

/// <summary>The record of a knock-up.</summary>
public class BuffKnockUpCA : BuffBaseCA
{
    [Property("Y轴速度")] public long speedYSN;
    [Property("X轴速度")] public long speedXSN;

    /// <summary>The name of an <see cref="Enum_Buff.RepelledType"/>: the direction.</summary>
    [Choice<Enum_Buff.RepelledType>("击退方向")] public string repelledType = nameof(Enum_Buff.RepelledType.OwnerDriction);

    /// <summary>The unit lands at a fixed position.</summary>
    [Property("击飞到固定位置")] public bool toFixedX;

    [Property("固定位置X")] public long posXSN;
}
