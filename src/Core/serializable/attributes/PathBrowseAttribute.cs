using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Serializable.Protocol.Attribute;

namespace QV.Core.Serializable.Attribute;

/// <summary>A path that a person chooses.</summary>
public class PathBrowseAttribute(
    string? iCaption, PathBrowseMode iMode = PathBrowseMode.File, string? iIcon = null, string? iTips = null,
    GUIOperateOptions iOptions = GUIOperateOptions.None) : GenericFieldAttribute(iCaption, iIcon, iTips, iOptions), IPathBrowseAttribute
{
    public PathBrowseMode Mode { get; } = iMode;
}
