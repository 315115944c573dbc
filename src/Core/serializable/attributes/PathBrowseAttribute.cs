/*
 * Marks a field as a path and carries the browse mode, File by default; Editable stays true from
 * the base class, whatever the options.
 */
using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Serializable.Protocol.Attribute;

namespace QV.Core.Serializable.Attribute;

/// <summary>A path that is chosen in a file dialog.</summary>
public class PathBrowseAttribute(
    string? caption, PathBrowseMode mode = PathBrowseMode.File, string? icon = null, string? tip = null,
    GUIOperateOptions options = GUIOperateOptions.None) : GenericFieldAttribute(caption, icon, tip, options), IPathBrowseAttribute
{
    public PathBrowseMode Mode { get; } = mode;
}
