namespace QV.Core.Network.Download.Protocol.Control;

/// <summary>The format of a downloaded pack.</summary>
public enum DecodeType
{
    Jab,
}
