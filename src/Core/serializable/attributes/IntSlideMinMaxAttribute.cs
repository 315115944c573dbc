using QV.Core.GUIEx.Protocol.Attribute;

namespace QV.Core.GUIEx.Attribute;

/// <summary>An integer within limits, set with a slider.</summary>
public sealed class IntSlideMinMaxAttribute(string? caption, int min, int max, string? tip = null, GUIOperateOptions options = GUIOperateOptions.None)
    : IntMinMaxAttribute(caption, min, max, tip, options);
