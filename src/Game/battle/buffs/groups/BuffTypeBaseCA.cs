/// <summary>The record of a group of buffs.</summary>
public class BuffTypeBaseCA : CABase
{
    /// <summary>The name of an <see cref="Enum_Buff.OverlayTimeType"/>.</summary>
    public string overlayTimeType = "";
}
