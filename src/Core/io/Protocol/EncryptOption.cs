namespace QV.Core.IO.Protocol.Output;

/// <summary>How a data file is protected.</summary>
public enum EncryptOption
{
    Token = 0,
    Aes = 1,
    Des = 2,
}
