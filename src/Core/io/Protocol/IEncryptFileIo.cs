namespace QV.Core.IO.Protocol.Output;

/// <summary>A record in an encrypted file.</summary>
public interface IEncryptFileIo<TData> : IFileIO<TData>
{
    string? SecretKey { get; }
}
