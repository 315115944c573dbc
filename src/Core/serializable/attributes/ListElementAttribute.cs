using QV.Core.GUIEx.Usage;

namespace QV.Core.Serializable.Usage;

/// <summary>Marks a record that stands in lists, and names the field with its key.</summary>
[AttributeUsage(AttributeTargets.Class)]
public class ListElementAttribute : GUIUsageAttribute
{
    public ListElementAttribute(string? iCaption, string? iPropertyKey, string? iTips = null) : base(iCaption, null, iTips, iPropertyKey) { }

    public ListElementAttribute(string? iCaption, string? iIcon, string? iPropertyKey, string? iTips) : base(iCaption, iIcon, iTips, iPropertyKey) { }
}
