/// <summary>Gives its holder a buff so many times, at a pace.</summary>
public class BuffLoop(BuffLoopCA ca) : BuffSustain(ca)
{
    public new BuffLoopCA ca = ca;

    private int times;
    private int loopFrame;

    public override void CountSkillParam()
    {
        base.CountSkillParam();
        times = SafeMath.SafeNumberToInt(ParamOr(ca.skillParamTag, ca.skillParamSN));
        CurrentFrame = lastingFrame = (ca.isFirst ? times - 1 : times) * ca.loopFrame;
        loopFrame = ca.isFirst ? ca.loopFrame : 0;
    }

    public override void Update()
    {
        base.Update();
        if (times < 1 || ++loopFrame < ca.loopFrame)
            return;
        AddNext(ca.buffId.id, target);
        loopFrame = 0;
        times--;
    }
}
