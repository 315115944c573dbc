/// <summary>The record of a question about a card's cost.</summary>
public class BuffJudgeCardCostCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.Condition"/>.</summary>
    public string condition = "";

    public long target_Cost_SN;
}
