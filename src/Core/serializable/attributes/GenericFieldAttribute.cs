/*
 * Describes a field that needs no extra data, and is the base for kinds such as times and paths.
 */
using QV.Core.GUIEx.Attribute;
using QV.Core.GUIEx.Protocol.Attribute;

namespace QV.Core.Serializable.Attribute;

/// <summary>A plain field.</summary>
public class GenericFieldAttribute : GUIAttribute
{
    public GenericFieldAttribute(string? caption, GUIOperateOptions options = GUIOperateOptions.None) : base(caption, null, null, options) { }

    public GenericFieldAttribute(string? caption, string? icon, string? tip, GUIOperateOptions options = GUIOperateOptions.None)
        : base(caption, icon, tip, options) { }

    /// <summary>
    /// True whatever the options say; ReadOnly is a separate flag and can be set at the same time.
    /// </summary>
    public override bool Editable => true;
}
