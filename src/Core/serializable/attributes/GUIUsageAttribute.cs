using QV.Core.GUIEx.Protocol.Usage;

namespace QV.Core.GUIEx.Usage;

/// <summary>Tells an editor how to show records of a class.</summary>
public abstract class GUIUsageAttribute(string? iCaption, string? iIcon, string? iTips, string? iPropertyKey) : System.Attribute, IGUIUsageAttribute
{
    public virtual string? Caption { get; protected set; } = iCaption;
    public virtual string? Icon { get; protected set; } = iIcon;
    public virtual string? Tips { get; protected set; } = iTips;
    public virtual string? PropertyKey { get; protected set; } = iPropertyKey;
}
