/// <summary>The record of a question of luck.</summary>
public class BuffJudgeProbabilityCA : BuffBaseCA
{
    public long judgeRate_SN;
    public string judgeRateTag = "";

    /// <summary>The name of an <see cref="Enum_Buff.LuckType"/>.</summary>
    public string luckType = "";
}
