/*
 * Attaches two int limits to a field, as metadata only: code that assigns the field isn't held to
 * them.
 */
using QV.Core.GUIEx.Protocol.Attribute;

namespace QV.Core.GUIEx.Attribute;

/// <summary>An integer within limits.</summary>
public class IntMinMaxAttribute(string? caption, int min, int max, string? tip = null, GUIOperateOptions options = GUIOperateOptions.None)
    : GUIAttribute(caption, null, tip, options), IMinMaxAttribute<int>
{
    public int Min { get; } = min;
    public int Max { get; } = max;
}
