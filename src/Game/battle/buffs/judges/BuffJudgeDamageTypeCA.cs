/// <summary>The record of a question about the kind of a hit.</summary>
public class BuffJudgeDamageTypeCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.DamageType"/>.</summary>
    public string damageType = "";
}
