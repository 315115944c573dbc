using QV.Core.IO.Protocol.Output;

namespace QV.Core.Utils;

/// <summary>The encryption of a data file isn't supported.</summary>
public sealed class UnknownEncryptOptionException<T> : NotImplementedException
{
    public UnknownEncryptOptionException(EncryptOption option) : base($"Unknown Encrypt Option!(Type:{typeof(T).Name} Option:{option})") { }

    public UnknownEncryptOptionException(EncryptOption option, string filePath)
        : base($"Unknown Encrypt Option!(Type:{typeof(T).Name} Option:{option} File:{filePath})") { }
}
