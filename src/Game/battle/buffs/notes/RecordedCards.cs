/// <summary>Stores the difference between the card's current cost and that of its record.</summary>
public class BuffRecordAdjustCardCost(BuffRecordAdjustCardCostCA ca) : BuffRecordMeasure(ca)
{
    protected override long? MeasureSN(IBuffSystem holder) =>
        snapshot!.targetCard?.cardProperty is { card: { } card } held ? held.GetCostSN(true) - card.ca.cost_SN : null;
}

/// <summary>The record of a stored cost difference.</summary>
public class BuffRecordAdjustCardCostCA : BuffRecordDataBaseCA;

/// <summary>Stores the cost of the card that holds it.</summary>
public class BuffRecordCardCost(BuffRecordCardCostCA ca) : BuffRecordMeasure(ca)
{
    public new BuffRecordCardCostCA ca => (BuffRecordCardCostCA)base.ca;

    protected override long? MeasureSN(IBuffSystem holder) => (holder as CardProperty)?.GetCostSN(ca.isIgnoreLockCost);
}

/// <summary>The record of a stored card cost.</summary>
public class BuffRecordCardCostCA : BuffRecordDataBaseCA
{
    /// <summary>Despite its name, true includes a locked cost, and false ignores it.</summary>
    [Property("使用锁定费用")] public bool isIgnoreLockCost;
}

/// <summary>Stores the level of a buff of its holder or its owner, unless there is none.</summary>
public class BuffRecordBuffLevel(BuffRecordBuffLevelCA ca) : BuffRecordMeasure(ca)
{
    public new BuffRecordBuffLevelCA ca => (BuffRecordBuffLevelCA)base.ca;

    protected override long? MeasureSN(IBuffSystem holder) =>
        (ca.targetType == "Owner" ? owner : holder)?.buffSystem.GetBuffLevel(ca.buffId.id) is > 0 and var levels ? SafeMath.IntToSafeNumber(levels) : null;
}

/// <summary>The record of a stored buff level.</summary>
public class BuffRecordBuffLevelCA : BuffRecordDataBaseCA
{
    [Choice<Enum_Buff.Target>("目标")] public string targetType = nameof(Enum_Buff.Target.Target);
    [Reference<BuffFactory>("指定buff")] public FactoryOrder buffId = new();
}

/// <summary>Stores the number of zones of one record.</summary>
public class BuffRecordEnvCountByID(BuffRecordEnvCountByIDCA ca) : BuffRecordMeasure(ca)
{
    public new BuffRecordEnvCountByIDCA ca => (BuffRecordEnvCountByIDCA)base.ca;

    protected override long? MeasureSN(IBuffSystem holder) =>
        SafeMath.IntToSafeNumber(Partner.ManagerOrNone<WeatherManager>()?.GetEnvCountByID(ca.env.id) ?? 0);
}

/// <summary>The record of a stored number of zones.</summary>
public class BuffRecordEnvCountByIDCA : BuffRecordDataBaseCA
{
    [Reference<WeatherFactory>("指定环境", "基础环境")] public FactoryOrder env = new();
}

/// <summary>Adds up the damage that its holder's periodic buff would deal on its next tick.</summary>
public class BuffRecordDotDamage(BuffRecordDotDamageCA ca) : BuffRecordDataBase(ca)
{
    public new BuffRecordDotDamageCA ca => (BuffRecordDotDamageCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        // A calculation changes whether the action's later hits are critical.
        var isCrit = snapshot!.isCrit;
        if (target is Unit unit)
            RecordData(CountDotDamage(unit), true);
        snapshot.isCrit = isCrit;
        OnEnd();
        return 0;
    }

    /// <summary>The damage that a tree would deal to a unit. Judges aren't evaluated: all their branches count.</summary>
    public long CalculateBuffTreeDamage(BuffTreeNodeFVO? node, Unit unit)
    {
        if (node is null)
            return 0;
        var sumSN = node.targetType == "Target" ? CountDamage(node.buffId.id, unit) : 0;
        foreach (var child in node.childList)
            sumSN += CalculateBuffTreeDamage((BuffTreeNodeFVO)child, unit);
        return sumSN;
    }

    private long CountDotDamage(Unit unit)
    {
        var sumSN = 0L;
        if (unit.buffSystem.GetSpecifiedBuff(ca.buff.id) is BuffDot dot)
            foreach (var row in dot.ca.dotEffectList)
                if (row.targetType == "Target")
                    sumSN += CountDamage(row.buffId.id, unit);
        return sumSN;
    }

    // The buff is only evaluated, not started. The depth is limited, since trees may contain each other by mistake.
    private long CountDamage(int buffId, Unit unit)
    {
        if (ProduceNext(buffId, target) is not { } buff)
            return 0;
        var sumSN = 0L;
        if (buff.ca.factory!.Causes.Enter(buff))
        {
            sumSN = buff switch
            {
                BuffDamage damage => damage.CalculateDamage(unit),
                BuffTree tree => CalculateBuffTreeDamage(tree.ca.treeRoot, unit),
                _ => 0,
            };
            buff.ca.factory.Causes.Leave();
        }
        buff.Recycle();
        return sumSN;
    }
}

/// <summary>The record of the stored damage of a periodic buff.</summary>
public class BuffRecordDotDamageCA : BuffRecordDataBaseCA
{
    [Reference<BuffFactory>("周期buff", "周期效果")] public FactoryOrder buff = new();
}
