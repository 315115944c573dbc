/// <summary>Adds levels to a buff that its holder has.</summary>
public class BuffAddBuffLevel(BuffAddDotLevelCA ca) : BuffBase(ca)
{
    public new BuffAddDotLevelCA ca => (BuffAddDotLevelCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is Unit unit)
            foreach (var buff in new BuffWalk(unit.buffSystem.GetBuffLink(), isLiveOnly: true))
                if (buff.ca.id == ca.buffId)
                {
                    buff.AddLevel(ca.level);
                    break;
                }
        OnEnd();
        return 0;
    }
}

/// <summary>The record of levels for another buff.</summary>
public class BuffAddDotLevelCA : BuffBaseCA
{
    public int buffId;
    public int level;
}

/// <summary>Changes the frames until the next tick of a periodic buff.</summary>
public class BuffAdjustDotFrame(BuffAdjustDotFrameCA ca) : BuffBase(ca)
{
    public new BuffAdjustDotFrameCA ca => (BuffAdjustDotFrameCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (ca.buff.id > 0 && target.buffSystem.GetSpecifiedBuff(ca.buff.id) is BuffDot dot)
            dot.SetIntervalFrame(SafeMath.SafeNumberToInt(ParamOr(ca.tag, ca.frameSN)));
        OnEnd();
        return 0;
    }
}

/// <summary>The record of a change to the next tick of a periodic buff.</summary>
public class BuffAdjustDotFrameCA : BuffBaseCA
{
    [Reference<BuffFactory>("周期buff", "周期效果")] public FactoryOrder buff = new();
    [Property("帧数标签")] public string tag = "";
    [Property("帧数")] public long frameSN;
}

/// <summary>Raises an attribute of the periodic buffs that its holder gives.</summary>
public class BuffSetDotAttribute(BuffSetDotAttributeCA ca) : BuffSustain(ca, "DotSourceUp")
{
    public new BuffSetDotAttributeCA ca => (BuffSetDotAttributeCA)base.ca;
}

/// <summary>The record of a raised attribute of periodic buffs.</summary>
public class BuffSetDotAttributeCA : BuffSustainCA
{
    [Heading(" 修改周期buff属性 ")]
    [Choice<Enum_Buff.DamageSource>("属性类型")] public string attributeType = nameof(Enum_Buff.DamageSource.CurrentHp);

    [Choice<Enum_Unit.AttributeNumType>("值类型")] public string numberType = nameof(Enum_Unit.AttributeNumType.Number);
    [Property("属性值")] public long number_SN;
    [Reference<BuffFactory>("周期buff", "周期效果")] public FactoryOrder dotBuffId = new();
}

/// <summary>Ends periodic buffs, and runs their remaining ticks at another interval.</summary>
public class BuffSpeedUpDot(BuffSpeedUpDotCA ca) : BuffSustain(ca)
{
    private readonly List<CopyBuffParam> _taken = [];
    private int _frame;

    public new BuffSpeedUpDotCA ca => (BuffSpeedUpDotCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        _frame = 0;
    }

    public override void RecyclePrivate()
    {
        Forget();
        base.RecyclePrivate();
    }

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        Forget();
        foreach (var buff in target.buffSystem.Walk(isLiveOnly: true))
            if (buff is BuffDot dot && dot.ca.id == ca.buffFO.id)
            {
                var values = Partner.Factory<SnapshotFactory>().NewSnapshot();
                values.Clone(dot.snapshot!, true);
                _taken.Add(new CopyBuffParam(dot.GetTimeLeft(), dot.ca, values));
                dot.Dispel(dot.Level, true);
            }
        return 1;
    }

    public override void Update()
    {
        base.Update();
        if (++_frame < ca.intarval)
            return;
        _frame = 0;
        var isDone = true;
        // By index: a given buff may end this one, and clear the list.
        for (var index = 0; index < _taken.Count; index++)
        {
            var dot = _taken[index];
            if (--dot.dotTimeLeft < 0)
                break;
            isDone = false;
            HandleBuff(dot.dotCA.dotEffectList, dot.dotSnapshot, false);
        }
        if (isDone)
            Dispel(levelMax, false);
    }

    private void Forget()
    {
        foreach (var dot in _taken)
            dot.dotSnapshot.Recycle();
        _taken.Clear();
    }
}

/// <summary>The record of another interval for periodic buffs.</summary>
public class BuffSpeedUpDotCA : BuffSustainCA
{
    [Reference<BuffFactory>("周期buff")] public FactoryOrder buffFO = new();

    [Property("间隔帧数")] public int intarval = 1;
}

/// <summary>The remaining ticks of a periodic buff that was ended early.</summary>
public class CopyBuffParam(int dotTimeLeft, BuffDotCA dotCA, Snapshot dotSnapshot)
{
    public int dotTimeLeft = dotTimeLeft;
    public BuffDotCA dotCA = dotCA;
    public Snapshot dotSnapshot = dotSnapshot;
}
