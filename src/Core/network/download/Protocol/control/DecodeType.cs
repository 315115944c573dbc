namespace QV.Core.Network.Download.Protocol.Control;

/// <summary>How packs are packed.</summary>
public enum DecodeType
{
    Jab,
}
