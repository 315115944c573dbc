/// <summary>The record of a buff that waits for faster or slower energy.</summary>
public class BuffTriggerCostRestoreChangeCA : BuffTriggerBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string condition = "";

    public long fixNum;

    /// <summary>Compares with what the crew brings together, not with the number.</summary>
    public bool compareWithTeamData;
}
