using QV.Core.GUIEx.Protocol.Attribute;

namespace QV.Core.GUIEx.Attribute;

/// <summary>A long whole number within limits.</summary>
public class LongMinMaxAttribute(string? iCaption, long iMin, long iMax, string? iTips = null, GUIOperateOptions iOptions = GUIOperateOptions.None)
    : GUIAttribute(iCaption, null, iTips, iOptions), IMinMaxAttribute<long>
{
    public long Min { get; } = iMin;
    public long Max { get; } = iMax;
}
