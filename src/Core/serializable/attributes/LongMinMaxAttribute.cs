/*
 * Attaches two long limits to a field, for ranges that an int can't hold; it stores them and
 * enforces nothing.
 */
using QV.Core.GUIEx.Protocol.Attribute;

namespace QV.Core.GUIEx.Attribute;

/// <summary>A 64-bit integer within limits.</summary>
public class LongMinMaxAttribute(string? caption, long min, long max, string? tip = null, GUIOperateOptions options = GUIOperateOptions.None)
    : GUIAttribute(caption, null, tip, options), IMinMaxAttribute<long>
{
    public long Min { get; } = min;
    public long Max { get; } = max;
}
