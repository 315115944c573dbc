using QV.Core.GUIEx.Attribute;
using QV.Core.GUIEx.Protocol.Attribute;

namespace QV.Core.Serializable.Attribute;

/// <summary>A version, which opens only where it can be changed.</summary>
public sealed class SVersionAttribute : GUIAttribute
{
    public SVersionAttribute(string? iCaption, GUIOperateOptions iOptions = GUIOperateOptions.None) : base(iCaption, null, null, iOptions) { }

    public SVersionAttribute(string? iCaption, string? iIcon, string? iTips, GUIOperateOptions iOptions = GUIOperateOptions.None)
        : base(iCaption, iIcon, iTips, iOptions) { }

    public override bool Expandable => !ReadOnly && base.Expandable;
}
