using QV.Core.GUIEx.Attribute;
using QV.Core.GUIEx.Protocol.Attribute;

namespace QV.Core.Serializable.Attribute;

/// <summary>The body of a settings asset.</summary>
public class SBodyAttribute(
    string? iCaption, string? iIcon = null, string? iTips = null, GUIOperateOptions iOptions = GUIOperateOptions.None, bool iDrawFromEngine = true)
    : GUIAttribute(iCaption, iIcon, iTips, iOptions, iDrawFromEngine);
