/// <summary>The record of a buff that waits for energy.</summary>
public class BuffTriggerChangeCostCA : BuffTriggerBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string judgeType = "";

    public long cost_SN;
}
