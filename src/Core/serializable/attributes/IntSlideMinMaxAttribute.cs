using QV.Core.GUIEx.Protocol.Attribute;

namespace QV.Core.GUIEx.Attribute;

/// <summary>A whole number within limits, chosen with a slider.</summary>
public sealed class IntSlideMinMaxAttribute(string? iCaption, int iMin, int iMax, string? iTips = null, GUIOperateOptions iOptions = GUIOperateOptions.None)
    : IntMinMaxAttribute(iCaption, iMin, iMax, iTips, iOptions);
