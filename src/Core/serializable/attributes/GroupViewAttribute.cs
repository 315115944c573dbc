using QV.Core.GUIEx.Protocol.Attribute;

namespace QV.Core.Serializable.Attribute;

/// <summary>A record within a record.</summary>
public class GroupViewAttribute : GenericFieldAttribute
{
    public GroupViewAttribute(string? iCaption, GUIOperateOptions iOptions = GUIOperateOptions.None) : base(iCaption, iOptions) { }

    public GroupViewAttribute(string? iCaption, string? iIcon, string? iTips, GUIOperateOptions iOptions = GUIOperateOptions.None)
        : base(iCaption, iIcon, iTips, iOptions) { }
}
