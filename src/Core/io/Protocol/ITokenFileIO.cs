using QV.Core.Encryption.Protocol;

namespace QV.Core.IO.Protocol.Output;

/// <summary>A record in a signed token file.</summary>
public interface ITokenFileIO<TData> : IFileIO<TData>
{
    TokenAlgorithms Algorithms { get; }
    string? SecretKey { get; }
}
