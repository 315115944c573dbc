using QV.Core.GUIEx.Attribute;
using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Serializable.Protocol.Attribute;
using QV.Core.Utils;

namespace QV.Core.Serializable.Attribute;

/// <summary>A check code that can be made anew.</summary>
public class CheckCodeAttribute : GUIAttribute, ICheckCodeAttribute
{
    public CheckCodeAttribute(string? iCaption, GUIOperateOptions iOptions = GUIOperateOptions.None) : base(iCaption, null, null, iOptions) { }

    public CheckCodeAttribute(string? iCaption, CheckMode iMode, GUIOperateOptions iOptions = GUIOperateOptions.None)
        : this(iCaption, iMode, null, null, iOptions) { }

    public CheckCodeAttribute(string? iCaption, CheckMode iMode, string? iTips, GUIOperateOptions iOptions = GUIOperateOptions.None)
        : this(iCaption, iMode, null, iTips, iOptions) { }

    public CheckCodeAttribute(string? iCaption, CheckMode iMode, string? iIcon, string? iTips, GUIOperateOptions iOptions = GUIOperateOptions.None)
        : base(iCaption, iIcon, iTips, iOptions) => Mode = iMode;

    public CheckMode Mode { get; }
}
