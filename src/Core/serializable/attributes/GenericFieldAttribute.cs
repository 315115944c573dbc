using QV.Core.GUIEx.Attribute;
using QV.Core.GUIEx.Protocol.Attribute;

namespace QV.Core.Serializable.Attribute;

/// <summary>A plain field.</summary>
public class GenericFieldAttribute : GUIAttribute
{
    public GenericFieldAttribute(string? iCaption, GUIOperateOptions iOptions = GUIOperateOptions.None) : base(iCaption, null, null, iOptions) { }

    public GenericFieldAttribute(string? iCaption, string? iIcon, string? iTips, GUIOperateOptions iOptions = GUIOperateOptions.None)
        : base(iCaption, iIcon, iTips, iOptions) { }

    public override bool Editable => true;
}
