namespace QV.Core.Serializable.Protocol.Attribute;

/// <summary>What a person chooses for a path.</summary>
public enum PathBrowseMode
{
    File = 0,
    Directory = 1,
}
