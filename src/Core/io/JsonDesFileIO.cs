using System.Text;
using QV.Core.Common.Protocol.Data;
using QV.Core.IO.Protocol.Output;

namespace QV.Core.IO.Output;

/// <summary>A record in a file encrypted with DES.</summary>
public class JsonDesFileIO<TData>() : EncryptedFileIO<TData>(EncryptOption.Des) where TData : class, IDataBase
{
    public static JsonDesFileIO<TData> Create(TData? iJson, Encoding iEncoding, string? iPath, string? iSecretKey = null) =>
        new() { Data = iJson, Encoding = iEncoding, Path = iPath, SecretKey = iSecretKey };
}
