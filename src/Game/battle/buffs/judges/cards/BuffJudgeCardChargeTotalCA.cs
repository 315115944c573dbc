/// <summary>The record of a question about how far a card can be charged.</summary>
public class BuffJudgeCardChargeTotalCA : BuffBaseCA
{
    public int chargeTotal;

    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string compareType = "";
}
