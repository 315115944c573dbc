/// <summary>The record of a question about a source of hits.</summary>
public class BuffJudgeDamageSourceCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.DamageSource"/>.</summary>
    public string damageSource = "";

    public string customDataTag = "";

    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string judgeType = "";

    public long compareValue_SN;
    public string skillRateTag = "";
}
