using QV.Core.GUIEx.Protocol.Attribute;

namespace QV.Core.GUIEx.Attribute;

/// <summary>A whole number within limits.</summary>
public class IntMinMaxAttribute(string? iCaption, int iMin, int iMax, string? iTips = null, GUIOperateOptions iOptions = GUIOperateOptions.None)
    : GUIAttribute(iCaption, null, iTips, iOptions), IMinMaxAttribute<int>
{
    public int Min { get; } = iMin;
    public int Max { get; } = iMax;
}
