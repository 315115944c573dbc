using QV.Core.IO.Protocol.Output;

namespace QV.Core.Utils;

/// <summary>A data file was asked for in a form that this way of writing does not know.</summary>
public sealed class UnknownEncryptOptionException<T> : NotImplementedException
{
    public UnknownEncryptOptionException(EncryptOption option) : base($"Unknown Encrypt Option!(Type:{typeof(T).Name} Option:{option})") { }

    public UnknownEncryptOptionException(EncryptOption option, string filePath)
        : base($"Unknown Encrypt Option!(Type:{typeof(T).Name} Option:{option} File:{filePath})") { }
}
