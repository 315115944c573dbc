/*
 * Attaches two float limits to a field for an editor to read; it only stores them and doesn't
 * clamp the field's value.
 */
using QV.Core.GUIEx.Protocol.Attribute;

namespace QV.Core.GUIEx.Attribute;

/// <summary>A floating-point number within limits.</summary>
public class FloatMinMaxAttribute(string? caption, float min, float max, string? tip = null, GUIOperateOptions options = GUIOperateOptions.None)
    : GUIAttribute(caption, null, tip, options), IMinMaxAttribute<float>
{
    public float Min { get; } = min;
    public float Max { get; } = max;
}
