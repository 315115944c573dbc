using QV.Core.IO.Protocol.Output;

namespace QV.Core.Utils;

/// <summary>A data file was asked for in a form that this way of writing does not know.</summary>
public sealed class UnknownEncryptOptionException<T> : NotImplementedException
{
    public UnknownEncryptOptionException(EncryptOption iOption) : base($"Unknown Encrypt Option!(Type:{typeof(T).Name} Option:{iOption})") { }

    public UnknownEncryptOptionException(EncryptOption iOption, string iFilePath)
        : base($"Unknown Encrypt Option!(Type:{typeof(T).Name} Option:{iOption} File:{iFilePath})") { }
}
