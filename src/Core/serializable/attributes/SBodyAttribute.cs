using QV.Core.GUIEx.Attribute;
using QV.Core.GUIEx.Protocol.Attribute;

namespace QV.Core.Serializable.Attribute;

/// <summary>The body of a settings asset.</summary>
public class SBodyAttribute(
    string? caption, string? icon = null, string? tip = null, GUIOperateOptions options = GUIOperateOptions.None, bool drawFromEngine = true)
    : GUIAttribute(caption, icon, tip, options, drawFromEngine);
