namespace QV.Core.Serializable.Protocol.Attribute;

/// <summary>Whether a path is chosen as a file or as a folder.</summary>
public enum PathBrowseMode
{
    File = 0,
    Directory = 1,
}
