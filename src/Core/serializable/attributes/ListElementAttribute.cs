using QV.Core.GUIEx.Usage;

namespace QV.Core.Serializable.Usage;

/// <summary>Marks a record that is shown in lists, and names its key field.</summary>
[AttributeUsage(AttributeTargets.Class)]
public class ListElementAttribute : GUIUsageAttribute
{
    public ListElementAttribute(string? caption, string? propertyKey, string? tip = null) : base(caption, null, tip, propertyKey) { }

    public ListElementAttribute(string? caption, string? icon, string? propertyKey, string? tip) : base(caption, icon, tip, propertyKey) { }
}
