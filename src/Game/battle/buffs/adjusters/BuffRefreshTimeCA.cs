/// <summary>The record of time for buffs of one record.</summary>
public class BuffRefreshTimeCA : BuffBaseCA
{
    public FactoryOrder targetBuffId = new();

    /// <summary>The name of an <see cref="Enum_Buff.OverlayTimeType"/>.</summary>
    public string overlayTimeType = "";

    public int frame;
}
