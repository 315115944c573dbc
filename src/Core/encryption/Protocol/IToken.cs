namespace QV.Core.Encryption.Protocol;

/// <summary>A record that can be encoded as a signed token.</summary>
public interface IToken
{
    string PayloadTag { get; }
}
