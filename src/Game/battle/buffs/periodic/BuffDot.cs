/// <summary>Gives other buffs periodically while it lasts.</summary>
public class BuffDot(BuffDotCA ca) : BuffSustain(ca)
{
    // The frames since the last tick, and the interval until the next one.
    private int _frame;
    private int _intervalFrame;

    public new BuffDotCA ca => (BuffDotCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        _frame = 0;
        _intervalFrame = ca.firstFrame >= 0 ? ca.firstFrame : ca.intervalFrame;
    }

    public override void SetSnapshot(Snapshot? snapshot)
    {
        base.SetSnapshot(snapshot);
        // On a renewal, the new buff's snapshot already has the raised values.
        if (IsStart)
            return;
        foreach (BuffSetDotAttribute raise in owner?.buffSystem.All("DotSourceUp") ?? default)
            if (raise.ca.dotBuffId.id == ca.id)
                this.snapshot!.AddAttributeBase(raise.ca.number_SN, raise.ca.attributeType, raise.ca.numberType);
    }

    public override void Update()
    {
        base.Update();
        if (++_frame < _intervalFrame)
            return;
        HandleBuff(ca.dotEffectList, snapshot, true);
        _frame = 0;
        _intervalFrame = ca.intervalFrame;
    }

    public override void OverlayUseNew(BuffSustain buff)
    {
        base.OverlayUseNew(buff);
        _frame = 0;
    }

    /// <summary>Changes the interval until the next tick only.</summary>
    public void SetIntervalFrame(int frame) => _intervalFrame = frame;

    /// <summary>The number of remaining ticks.</summary>
    public int GetTimeLeft()
    {
        if (ca.bForever)
            return 999;
        var interval = _intervalFrame == 0 ? 1 : _intervalFrame;
        return CurrentFrame / interval + (_frame < CurrentFrame % interval ? 1 : 0);
    }
}

/// <summary>The record of a buff that gives others periodically.</summary>
public class BuffDotCA : BuffSustainCA
{
    /// <summary>The frames until the first tick; negative for the normal interval.</summary>
    [Property("首次生效帧数|-1使用间隔帧数")] public int firstFrame = -1;

    [Property("间隔帧数")] public int intervalFrame;

    [Summary(typeof(BuffFactory), nameof(BuffFactory.DotEffectShowDetail))]
    [Property("周期执行的buff列表", Columns = "targetType#buffId")] public List<BuffDotEffectFVO> dotEffectList = [];
}
