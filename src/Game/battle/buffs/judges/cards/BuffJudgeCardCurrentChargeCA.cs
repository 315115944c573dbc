/// <summary>The record of a question about a card's charge.</summary>
public class BuffJudgeCardCurrentChargeCA : BuffBaseCA
{
    public int currentCharge;

    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string compareType = "";
}
