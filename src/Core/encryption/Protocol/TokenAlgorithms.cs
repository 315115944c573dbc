namespace QV.Core.Encryption.Protocol;

/// <summary>How a token is signed.</summary>
public enum TokenAlgorithms
{
    Hs256 = 0,
    Hs384 = 1,
    Hs512 = 2,
}
