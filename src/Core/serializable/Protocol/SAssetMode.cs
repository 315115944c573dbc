namespace QV.Core.Serializable.Protocol.Data;

/// <summary>The kinds of settings assets.</summary>
[Flags]
public enum SAssetMode
{
    None = 0,
    Static = 1,
    Editor = 2,
}
