/// <summary>Changes how long other buffs of its holder last, as they begin or get more time.</summary>
public class BuffAdjustSustainBase(BuffAdjustSustainBaseCA ca) : BuffSustain(ca, "AdjustSustain")
{
    public new BuffAdjustSustainBaseCA ca => (BuffAdjustSustainBaseCA)base.ca;

    /// <summary>Whether it is for that buff.</summary>
    public virtual bool Compare(BuffSustain buff) => false;

    /// <summary>How much time it brings to a buff: frames, or a share.</summary>
    internal long CountSN(BuffSustain buff)
    {
        var values = ca.customTagSource == "Target" ? buff.snapshot : snapshot;
        var valueSN = values!.GetSkillParamSN(ca.customTag) is >= 1 and var tagged ? tagged : ca.value_SN;
        return ca.isAddTime ? valueSN : -valueSN;
    }
}

/// <summary>The record of a change to how long buffs last.</summary>
public class BuffAdjustSustainBaseCA : BuffSustainCA
{
    /// <summary>The value is a factor, not a number of frames.</summary>
    [Property("百分比")] public bool isPrecent;

    [Property("调整值|每帧为1")] public long value_SN;
    [Property("调整值标签")] public string customTag = "";
    [Property("增加时间|否则减少")] public bool isAddTime = true;

    /// <summary>"Target" when the value of that name is the other buff's.</summary>
    [Choice<Enum_Buff.Target>("标签来源")] public string customTagSource = nameof(Enum_Buff.Target.Target);
}
