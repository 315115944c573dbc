using QV.Core.GUIEx.Protocol.Attribute;

namespace QV.Core.GUIEx.Attribute;

/// <summary>A number with a fraction within limits.</summary>
public class FloatMinMaxAttribute(string? iCaption, float iMin, float iMax, string? iTips = null, GUIOperateOptions iOptions = GUIOperateOptions.None)
    : GUIAttribute(iCaption, null, iTips, iOptions), IMinMaxAttribute<float>
{
    public float Min { get; } = iMin;
    public float Max { get; } = iMax;
}
