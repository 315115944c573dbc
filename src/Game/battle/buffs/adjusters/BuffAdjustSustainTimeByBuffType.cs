/// <summary>Adds time to the buffs of one group that its holder has now.</summary>
public class BuffAdjustSustainTimeByBuffType(BuffAdjustSustainTimeByBuffTypeCA ca) : BuffBase(ca)
{
    public new BuffAdjustSustainTimeByBuffTypeCA ca = ca;

    /// <summary>
    /// Signed change in frames. CountSkillParam must set it before OnStart runs; until then it is 0
    /// and shifts nothing.
    /// </summary>
    private int frame;

    public override void CountSkillParam()
    {
        frame = SafeMath.SafeNumberToInt(ParamOr(ca.customTag, SafeMath.IntToSafeNumber(ca.frame)));
        // The sign is settled here so that OnStart only adds: 30 frames with isAddTime false
        // become -30.
        frame = ca.isAddTime ? frame : -frame;
    }

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        foreach (var buff in new BuffWalk(target.buffSystem.GetBuffLink(), isLiveOnly: false))
            if (buff.ca.buffTypeFO.id == ca.buffType.id)
                buff.CurrentFrame += frame;
        return 0;
    }
}
