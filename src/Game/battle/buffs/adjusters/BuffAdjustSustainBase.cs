/// <summary>Changes the duration of its holder's other buffs when they start or are extended.</summary>
public class BuffAdjustSustainBase(BuffAdjustSustainBaseCA ca) : BuffSustain(ca, "AdjustSustain")
{
    public new BuffAdjustSustainBaseCA ca => (BuffAdjustSustainBaseCA)base.ca;

    /// <summary>Whether the change applies to a buff.</summary>
    public virtual bool Compare(BuffSustain buff) => false;

    /// <summary>The change for a buff: a number of frames, or a factor.</summary>
    internal long CountSN(BuffSustain buff)
    {
        var values = ca.customTagSource == "Target" ? buff.snapshot : snapshot;
        var valueSN = values!.GetSkillParamSN(ca.customTag) is >= 1 and var tagged ? tagged : ca.value_SN;
        return ca.isAddTime ? valueSN : -valueSN;
    }
}

/// <summary>The record of a change to buff durations.</summary>
public class BuffAdjustSustainBaseCA : BuffSustainCA
{
    /// <summary>The value is a factor, not a number of frames.</summary>
    [Property("百分比")] public bool isPrecent;

    [Property("调整值|每帧为1")] public long value_SN;
    [Property("调整值标签")] public string customTag = "";
    [Property("增加时间|否则减少")] public bool isAddTime = true;

    /// <summary>"Target" reads the tagged value from the other buff.</summary>
    [Choice<Enum_Buff.Target>("标签来源")] public string customTagSource = nameof(Enum_Buff.Target.Target);
}
