/// <summary>The record of a lasting buff with an amount.</summary>
public class BuffSustainWithValueCA : BuffSustainCA
{
    /// <summary>The name of an <see cref="Enum_Buff.DamageSource"/>.</summary>
    public string source = "";

    public string customDataTag = "";
    public long skillRateFactorSN;
    public string skillRateTag = "";

    /// <summary>The name of an <see cref="Enum_Buff.OverlayValueType"/>.</summary>
    public string overlayValueType = "";
}
