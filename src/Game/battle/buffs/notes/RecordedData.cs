/// <summary>Stores a number under a name, for later buffs of the same action.</summary>
public class BuffRecordDataBase(BuffRecordDataBaseCA ca) : BuffBase(ca)
{
    public new BuffRecordDataBaseCA ca => (BuffRecordDataBaseCA)base.ca;

    protected virtual void RecordData(long valueSN, bool isAddAttribute)
    {
        if (string.IsNullOrEmpty(ca.tag))
            return;
        if (isAddAttribute || ca.isAdditive)
            snapshot!.AddAttributeBase(valueSN, ca.tag, "Number", true);
        else
            snapshot!.SetAttributeBase(valueSN, ca.tag, "Number", true);
    }
}

/// <summary>The record of a buff that stores a number.</summary>
public class BuffRecordDataBaseCA : BuffBaseCA
{
    /// <summary>The number's name.</summary>
    [Property("记录标签", Except = $"{BuffFactory.JudgeCount},{BuffFactory.Find}")] public string tag = "";

    /// <summary>Adds the number to the stored one instead of replacing it.</summary>
    [Property("累加", For = BuffFactory.NoteSum)] public bool isAdditive;
}

/// <summary>Stores the sum of the levels of a buff on all targets of the action.</summary>
public class BuffRecordDataAllTargetBuffLevelSum(BuffRecordDataAllTargetBuffLevelSumCA ca) : BuffRecordMeasure(ca)
{
    public new BuffRecordDataAllTargetBuffLevelSumCA ca => (BuffRecordDataAllTargetBuffLevelSumCA)base.ca;

    protected override long? MeasureSN(IBuffSystem holder)
    {
        var levels = 0;
        foreach (var unit in snapshot!.targetList)
            levels += unit.buffSystem.GetBuffLevel(ca.buffFO.id);
        return SafeMath.IntToSafeNumber(levels);
    }
}

/// <summary>The record of a stored sum of buff levels.</summary>
public class BuffRecordDataAllTargetBuffLevelSumCA : BuffRecordDataBaseCA
{
    [Reference<BuffFactory>("指定buff")] public FactoryOrder buffFO = new();
}

/// <summary>Stores the number of certain cards that its holder's side has.</summary>
public class BuffRecordDataCardNumByTag(BuffRecordDataCardNumByTagCA ca) : BuffRecordMeasure(ca)
{
    public new BuffRecordDataCardNumByTagCA ca => (BuffRecordDataCardNumByTagCA)base.ca;

    protected override long? MeasureSN(IBuffSystem holder) =>
        Partner.Manager<BattleControlManager>().GetTeamData(holder.GetTeamNO()) is { } team ? SafeMath.IntToSafeNumber(ca.CountCards(team.cardSystem)) : null;
}

/// <summary>The record of a stored number of cards.</summary>
public class BuffRecordDataCardNumByTagCA : CardCountCA;

/// <summary>Stores a value on which damage can be based.</summary>
public class BuffRecordDataDamageSource(BuffRecordDataDamageSourceCA ca) : BuffRecordMeasure(ca)
{
    public new BuffRecordDataDamageSourceCA ca => (BuffRecordDataDamageSourceCA)base.ca;

    protected override long? MeasureSN(IBuffSystem holder) =>
        Formula.GetValueSNBySource(ca.source, SafeMath.safeNumberTime, snapshot!, false, holder as Unit, owner);
}

/// <summary>The record of a stored value on which damage can be based.</summary>
public class BuffRecordDataDamageSourceCA : BuffRecordDataBaseCA
{
    [Choice<Enum_Buff.DamageSource>("数据源")] public string source = nameof(Enum_Buff.DamageSource.CurrentHp);
}

/// <summary>Stores the remaining strength of its holder's shields.</summary>
public class BuffRecordDataTargetShield(BuffRecordDataTargetShieldCA ca) : BuffRecordMeasure(ca)
{
    public new BuffRecordDataTargetShieldCA ca => (BuffRecordDataTargetShieldCA)base.ca;

    protected override long? MeasureSN(IBuffSystem holder) => (holder as Unit)?.CountShield(ca.buffShieldList);
}

/// <summary>The record of a stored shield strength.</summary>
public class BuffRecordDataTargetShieldCA : BuffRecordDataBaseCA
{
    /// <summary>The shields to include; all if the list is empty.</summary>
    [Summary(typeof(BuffFactory), nameof(BuffFactory.DotEffectShowDetail))]
    [Property("护盾列表|不填记录所有护盾", Columns = "buffId")] public List<BuffShieldFVO> buffShieldList = [];
}

/// <summary>One kind of shield.</summary>
public class BuffShieldFVO
{
    [Reference<BuffFactory>("护盾", "护盾")] public FactoryOrder buffId = new();
}

/// <summary>Stores the number of certain units around its holder.</summary>
public class BuffRecordDataUnitCountByTag(BuffRecordDataUnitCountByTagCA ca) : BuffRecordMeasure(ca)
{
    public new BuffRecordDataUnitCountByTagCA ca => (BuffRecordDataUnitCountByTagCA)base.ca;

    protected override long? MeasureSN(IBuffSystem holder) =>
        holder is Unit unit && owner is not null ? SafeMath.IntToSafeNumber(ca.CountAround(unit, owner)) : null;
}

/// <summary>The record of a stored number of units.</summary>
public class BuffRecordDataUnitCountByTagCA : UnitCountCA;

/// <summary>Stores a measured value, or keeps the old one if there is nothing to measure.</summary>
public abstract class BuffRecordMeasure(BuffRecordDataBaseCA ca) : BuffRecordDataBase(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (MeasureSN(target) is { } valueSN)
            RecordData(valueSN, false);
        OnEnd();
        return 0;
    }

    protected abstract long? MeasureSN(IBuffSystem holder);
}
