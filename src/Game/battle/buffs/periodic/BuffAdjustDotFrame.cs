/// <summary>Changes when a periodic buff acts next.</summary>
public class BuffAdjustDotFrame(BuffAdjustDotFrameCA ca) : BuffBase(ca)
{
    public new BuffAdjustDotFrameCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (ca.buff.id > 0 && target.buffSystem.GetSpecifiedBuff(ca.buff.id) is BuffDot dot)
            dot.SetIntervalFrame(SafeMath.SafeNumberToInt(ParamOr(ca.tag, ca.frameSN)));
        OnEnd();
        return 0;
    }
}
