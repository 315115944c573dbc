/// <summary>Notes by how much the card's present cost exceeds that of its record.</summary>
public class BuffRecordAdjustCardCost(BuffRecordAdjustCardCostCA ca) : BuffRecordMeasure(ca)
{
    protected override long? MeasureSN(IBuffSystem holder) =>
        snapshot!.targetCard?.cardProperty is { card: { } card } held ? held.GetCostSN(true) - card.ca.cost_SN : null;
}

/// <summary>The record of a note about a change of cost.</summary>
public class BuffRecordAdjustCardCostCA : BuffRecordDataBaseCA;

/// <summary>Notes what the card that holds it costs.</summary>
public class BuffRecordCardCost(BuffRecordCardCostCA ca) : BuffRecordMeasure(ca)
{
    public new BuffRecordCardCostCA ca => (BuffRecordCardCostCA)base.ca;

    protected override long? MeasureSN(IBuffSystem holder) => (holder as CardProperty)?.GetCostSN(ca.isIgnoreLockCost);
}

/// <summary>The record of a note about a card's cost.</summary>
public class BuffRecordCardCostCA : BuffRecordDataBaseCA
{
    /// <summary>Despite its name, true makes a locked cost count, and false leaves it out.</summary>
    [Property("使用锁定费用")] public bool isIgnoreLockCost;
}

/// <summary>Notes how many levels of a buff its holder or its owner has, unless there are none.</summary>
public class BuffRecordBuffLevel(BuffRecordBuffLevelCA ca) : BuffRecordMeasure(ca)
{
    public new BuffRecordBuffLevelCA ca => (BuffRecordBuffLevelCA)base.ca;

    protected override long? MeasureSN(IBuffSystem holder) =>
        (ca.targetType == "Owner" ? owner : holder)?.buffSystem.GetBuffLevel(ca.buffId.id) is > 0 and var levels ? SafeMath.IntToSafeNumber(levels) : null;
}

/// <summary>The record of a note about a buff.</summary>
public class BuffRecordBuffLevelCA : BuffRecordDataBaseCA
{
    [Choice<Enum_Buff.Target>("目标")] public string targetType = nameof(Enum_Buff.Target.Target);
    [Reference<BuffFactory>("指定buff")] public FactoryOrder buffId = new();
}

/// <summary>Notes how many zones of a kind lie on the ground.</summary>
public class BuffRecordEnvCountByID(BuffRecordEnvCountByIDCA ca) : BuffRecordMeasure(ca)
{
    public new BuffRecordEnvCountByIDCA ca => (BuffRecordEnvCountByIDCA)base.ca;

    protected override long? MeasureSN(IBuffSystem holder) =>
        SafeMath.IntToSafeNumber(Partner.ManagerOrNone<WeatherManager>()?.GetEnvCountByID(ca.env.id) ?? 0);
}

/// <summary>The record of a note about zones on the ground.</summary>
public class BuffRecordEnvCountByIDCA : BuffRecordDataBaseCA
{
    [Reference<WeatherFactory>("指定环境", "基础环境")] public FactoryOrder env = new();
}

/// <summary>Adds up the damage that its holder's periodic buff would deal the next time.</summary>
public class BuffRecordDotDamage(BuffRecordDotDamageCA ca) : BuffRecordDataBase(ca)
{
    public new BuffRecordDotDamageCA ca => (BuffRecordDotDamageCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is Unit unit)
            RecordData(CountDotDamage(unit), true);
        OnEnd();
        return 0;
    }

    /// <summary>The damage that a tree would deal to a unit. Judges don't run: all their branches count.</summary>
    public long CalculateBuffTreeDamage(BuffTreeNodeFVO? node, Unit tTarget)
    {
        if (node is null)
            return 0;
        var sumSN = node.targetType == "Target" ? CountDamage(node.buffId.id, tTarget) : 0;
        foreach (var child in node.childList)
            sumSN += CalculateBuffTreeDamage((BuffTreeNodeFVO)child, tTarget);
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

    // The buff isn't given, only examined. Trees may contain each other by mistake.
    private long CountDamage(int buffId, Unit unit)
    {
        if (ProduceNext(buffId, target) is not { } buff)
            return 0;
        var sumSN = 0L;
        if (BuffChain.Enter(buff))
        {
            sumSN = buff switch
            {
                BuffDamage damage => damage.CalculateDamage(unit),
                BuffTree tree => CalculateBuffTreeDamage(tree.ca.treeRoot, unit),
                _ => 0,
            };
            BuffChain.Leave();
        }
        buff.Recycle();
        return sumSN;
    }
}

/// <summary>The record of a note about a periodic buff.</summary>
public class BuffRecordDotDamageCA : BuffRecordDataBaseCA
{
    [Reference<BuffFactory>("周期buff", "周期效果")] public FactoryOrder buff = new();
}
