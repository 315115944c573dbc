/// <summary>The record of energy for cards.</summary>
public class BuffBattleCostCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.DamageSource"/>.</summary>
    public string costSource = "";

    public string customDataTag = "";
    public long costRate_SN;

    /// <summary>There may be more than the glass holds.</summary>
    public bool bMore;

    public bool isRecord;
}
