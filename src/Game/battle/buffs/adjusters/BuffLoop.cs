/// <summary>Gives its holder a buff several times, at a fixed interval.</summary>
public class BuffLoop(BuffLoopCA ca) : BuffSustain(ca)
{
    private int _times;
    private int _loopFrame;

    public new BuffLoopCA ca => (BuffLoopCA)base.ca;

    public override void CountSkillParam()
    {
        base.CountSkillParam();
        _times = SafeMath.SafeNumberToInt(ParamOr(ca.skillParamTag, ca.skillParamSN));
        CurrentFrame = lastingFrame = (ca.isFirst ? _times - 1 : _times) * ca.loopFrame;
        _loopFrame = ca.isFirst ? ca.loopFrame : 0;
    }

    public override void Update()
    {
        base.Update();
        if (_times < 1 || ++_loopFrame < ca.loopFrame)
            return;
        AddNext(ca.buffId.id, target);
        _loopFrame = 0;
        _times--;
    }
}

/// <summary>The record of a buff that is given several times.</summary>
public class BuffLoopCA : BuffSustainCA
{
    /// <summary>The number of repetitions.</summary>
    [Property("执行次数")] public long skillParamSN;

    [Property("执行次数标签")] public string skillParamTag = "";
    [Property("间隔帧数")] public int loopFrame;
    [Reference<BuffFactory>("执行buff")] public FactoryOrder buffId = new();

    /// <summary>Gives the first buff immediately.</summary>
    [Property("立即执行第一次")] public bool isFirst = true;
}
