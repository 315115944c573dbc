using System.Text;
using QV.Core.Common.Protocol.Data;
using QV.Core.IO.Protocol.Output;

namespace QV.Core.IO.Output;

/// <summary>A record in a file encrypted with AES.</summary>
public class JsonAesFileIO<TData>() : EncryptedFileIO<TData>(EncryptOption.Aes) where TData : class, IDataBase
{
    public static JsonAesFileIO<TData> Create(TData? json, Encoding encoding, string? path, string? secretKey = null) =>
        new() { Data = json, Encoding = encoding, Path = path, SecretKey = secretKey };
}
