/*
 * Carries display texts and the name of a key property for a whole class of records, while
 * GUIAttribute describes a single field.
 */
using QV.Core.GUIEx.Protocol.Usage;

namespace QV.Core.GUIEx.Usage;

/// <summary>Tells an editor how to show records of a class.</summary>
public abstract class GUIUsageAttribute(string? caption, string? icon, string? tip, string? propertyKey) : System.Attribute, IGUIUsageAttribute
{
    public virtual string? Caption { get; protected set; } = caption;
    public virtual string? Icon { get; protected set; } = icon;
    public virtual string? Tips { get; protected set; } = tip;
    public virtual string? PropertyKey { get; protected set; } = propertyKey;
}
