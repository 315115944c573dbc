/// <summary>Triggers when the level of a unit's buff changes and meets a condition; start and end of the buff count, too.</summary>
public class BuffTriggerBuffLevel(BuffTriggerBuffLevelCA ca) : BuffTriggerByTargetTypeBase(ca, Enum_Event.BuffLevelChange)
{
    public new BuffTriggerBuffLevelCA ca => (BuffTriggerBuffLevelCA)base.ca;

    public override void AddListener() => eventManager.AddListener<BuffSustain, int>(_triggerEvent, Check);

    public virtual void Check(BuffSustain buff, int levelChange)
    {
        if (buff.target is Unit unit)
            Compare(unit, buff.ca.id, buff.Level);
    }

    public void Compare(Unit unit, int id, int level)
    {
        if (id == ca.judgeBuffId.id && CheckTargetType(unit) && Comparison.Holds(ca.judgeType, level, ca.judgeLevel))
            AddBuff();
    }
}

/// <summary>The record of a trigger by the level of a buff.</summary>
public class BuffTriggerBuffLevelCA : BuffTriggerByTargetTypeBaseCA
{
    [Reference<BuffFactory>("指定buff", For = BuffFactory.WaitForLevel)]
    [Reference<BuffTypeFactory>("指定buff类型", For = BuffFactory.WaitForLevelOfGroup)]
    public FactoryOrder judgeBuffId = new();

    [Property("指定等级")] public int judgeLevel;
    [Choice<Enum_Buff.JudgeType>("判断条件")] public string judgeType = nameof(Enum_Buff.JudgeType.Greater);
}

/// <summary>Triggers when the level of any buff of a group changes and meets a condition.</summary>
public class BuffTriggerBuffLevelByType(BuffTriggerBuffLevelByTypeCA ca) : BuffTriggerBuffLevel(ca)
{
    public override void Check(BuffSustain buff, int levelChange)
    {
        if (buff.target is Unit unit)
            Compare(unit, buff.ca.buffTypeFO.id, unit.buffSystem.GetBuffLevel(buff.ca.id));
    }
}

/// <summary>The record of a trigger by the level of a group's buff.</summary>
public class BuffTriggerBuffLevelByTypeCA : BuffTriggerBuffLevelCA;

/// <summary>Triggers when a number of units of a side have left the field.</summary>
public class BuffTriggerDead(BuffTriggerDeadCA ca) : BuffTriggerBase(ca, Enum_Event.UnregUnit)
{
    private int _deadCount;

    public new BuffTriggerDeadCA ca => (BuffTriggerDeadCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        _deadCount = 0;
    }

    public override void AddListener() => eventManager.AddListener<Unit>(_triggerEvent, Count);

    private void Count(Unit unit)
    {
        if (unit.Side != ca.sideEnum || unit is Summon && !ca.isIncludeSummon || ++_deadCount != ca.deadCount)
            return;
        _deadCount = 0;
        AddBuff();
    }
}

/// <summary>The record of a trigger for fallen units of a side.</summary>
public class BuffTriggerDeadCA : BuffTriggerBaseCA
{
    [Choice<Enum_Unit.Side>("阵营")] public string side = nameof(Enum_Unit.Side.Team1);
    [Property("每死亡X触发一次")] public int deadCount = 1;
    [Property("包含宠物")] public bool isIncludeSummon;

    [Counted] public Enum_Unit.Side sideEnum;

    public override void Init()
    {
        base.Init();
        sideEnum = side is "Team1" or "Team2" or "Team3" ? Enum.Parse<Enum_Unit.Side>(side) : Enum_Unit.Side.TeamSys;
    }
}

/// <summary>Triggers when its holder has left the field, or another unit has.</summary>
public class BuffTriggerDeadByCamp(BuffTriggerDeadByCampCA ca) : BuffTriggerBase(ca, Enum_Event.UnregUnit)
{
    public new BuffTriggerDeadByCampCA ca => (BuffTriggerDeadByCampCA)base.ca;

    public override void AddListener() => eventManager.AddListener<Unit>(_triggerEvent, Check);

    private void Check(Unit unit)
    {
        if (ca.camp == "Everyone" || ca.camp == "Self" && unit == target || ca.camp == "ExceptSelf" && unit != target)
            AddBuff();
    }
}

/// <summary>The record of a buff that triggers when its holder, or another unit, has left the field.</summary>
public class BuffTriggerDeadByCampCA : BuffTriggerBaseCA
{
    [Choice<Enum_Buff.TargetType>("阵营")] public string camp = nameof(Enum_Buff.TargetType.Everyone);
}

/// <summary>Triggers when a unit gets its first shield.</summary>
public class BuffTriggerGetShield(BuffTriggerGetShieldCA ca) : BuffTriggerLoseShield(ca, Enum_Event.GetShield);

/// <summary>The record of a trigger for a first shield.</summary>
public class BuffTriggerGetShieldCA : BuffTriggerLoseShieldCA;

/// <summary>Triggers when a unit's hit points are below a share after a hit or a heal.</summary>
public class BuffTriggerHpBelow(BuffTriggerHpBelowCA ca) : BuffTriggerByTargetTypeBase(ca, Enum_Event.GuildanceCondition_HP)
{
    public new BuffTriggerHpBelowCA ca => (BuffTriggerHpBelowCA)base.ca;

    public override void AddListener() => eventManager.AddListener<Unit>(_triggerEvent, Check);

    private void Check(Unit unit)
    {
        if (CheckTargetType(unit) && unit.property.GetHpPercentSN() < ca.percent_SN)
            AddBuff();
    }
}

/// <summary>The record of a trigger for few hit points.</summary>
public class BuffTriggerHpBelowCA : BuffTriggerByTargetTypeBaseCA
{
    [Property("血量小于百分比")] public long percent_SN = 10000;
}

/// <summary>Triggers when a unit with a job has fallen.</summary>
public class BuffTriggerJobKilled(BuffTriggerJobKilledCA ca) : BuffTriggerBase(ca, Enum_Event.JobKilled)
{
    public new BuffTriggerJobKilledCA ca => (BuffTriggerJobKilledCA)base.ca;

    public override void AddListener() => eventManager.AddListener<int>(_triggerEvent, Fall);

    public virtual void Fall(int jobId)
    {
        if (jobId == ca.jobId.id)
            AddBuff();
    }
}

/// <summary>The record of a buff that triggers when a unit with a job has fallen.</summary>
public class BuffTriggerJobKilledCA : BuffTriggerBaseCA
{
    [Reference<TagFactory>("Buff", "职业")] public FactoryOrder jobId = new();
}

/// <summary>Triggers when a unit loses its last shield.</summary>
public class BuffTriggerLoseShield(BuffTriggerLoseShieldCA ca, Enum_Event triggerEvent) : BuffTriggerByTargetTypeBase(ca, triggerEvent)
{
    public BuffTriggerLoseShield(BuffTriggerLoseShieldCA ca) : this(ca, Enum_Event.LoseShield) { }

    public override void AddListener() => eventManager.AddListener<Unit>(_triggerEvent, Check);

    private void Check(Unit unit)
    {
        if (CheckTargetType(unit))
            AddBuff();
    }
}

/// <summary>The record of a trigger for the loss of a shield.</summary>
public class BuffTriggerLoseShieldCA : BuffTriggerByTargetTypeBaseCA;

/// <summary>Triggers when a unit gets a buff of an effect type, and removes a level of the given buff when a unit loses one.</summary>
public class BuffTriggerSpecialEffect(BuffTriggerSpecialEffectCA ca) : BuffTriggerBase(ca, Enum_Event.SetSpecialEffect)
{
    public new BuffTriggerSpecialEffectCA ca => (BuffTriggerSpecialEffectCA)base.ca;

    public override void AddListener() => eventManager.AddListener<string, bool>(_triggerEvent, SetBuff);

    private void SetBuff(string effect, bool isAddBuff)
    {
        if (effect != ca.specialEffect || target is not Unit unit)
            return;
        if (isAddBuff)
            AddBuff();
        else
            unit.buffSystem.GetSpecifiedBuff(ca.buffId.id)?.Dispel(1, true);
    }
}

/// <summary>The record of a trigger for an effect type.</summary>
public class BuffTriggerSpecialEffectCA : BuffTriggerBaseCA
{
    [Choice<Enum_Buff.SpecialEffect>("特殊效果")] public string specialEffect = nameof(Enum_Buff.SpecialEffect.Null);
}
