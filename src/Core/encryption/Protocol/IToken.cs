namespace QV.Core.Encryption.Protocol;

/// <summary>A record that can travel as a token.</summary>
public interface IToken
{
    string PayloadTag { get; }
}
