/// <summary>The record of a group in which one buff takes the other's place.</summary>
public class BuffTypeOverlayCA : BuffTypeBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.OverlayType"/>; all but "UseNew" keep the old buff.</summary>
    public string overlayType = "";

    /// <summary>The one that stays gets both values.</summary>
    public bool isAddValue;
}
