/*
 * Marks a field whose value is a record with fields of its own; it adds no data, so only the
 * attribute's type tells it from a plain field.
 */
using QV.Core.GUIEx.Protocol.Attribute;

namespace QV.Core.Serializable.Attribute;

/// <summary>A nested record.</summary>
public class GroupViewAttribute : GenericFieldAttribute
{
    public GroupViewAttribute(string? caption, GUIOperateOptions options = GUIOperateOptions.None) : base(caption, options) { }

    public GroupViewAttribute(string? caption, string? icon, string? tip, GUIOperateOptions options = GUIOperateOptions.None)
        : base(caption, icon, tip, options) { }
}
