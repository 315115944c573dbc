namespace QV.Core.Serializable.Protocol.Attribute;

/// <summary>What a path points to.</summary>
public interface IPathBrowseAttribute
{
    PathBrowseMode Mode { get; }
}
