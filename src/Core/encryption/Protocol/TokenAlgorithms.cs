namespace QV.Core.Encryption.Protocol;

/// <summary>The signature algorithm of a token.</summary>
public enum TokenAlgorithms
{
    Hs256 = 0,
    Hs384 = 1,
    Hs512 = 2,
}
