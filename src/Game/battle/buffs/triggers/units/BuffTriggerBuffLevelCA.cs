/// <summary>The record of a buff that waits for another one's level.</summary>
public class BuffTriggerBuffLevelCA : BuffTriggerByTargetTypeBaseCA
{
    public FactoryOrder judgeBuffId = new();
    public int judgeLevel;

    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string judgeType = "";
}
