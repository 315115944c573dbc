namespace QV.Core.Serializable.Protocol.Data;

/// <summary>What sort of asset holds some settings.</summary>
[Flags]
public enum SAssetMode
{
    None = 0,
    Static = 1,
    Editor = 2,
}
