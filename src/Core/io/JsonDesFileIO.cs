using System.Text;
using QV.Core.Common.Protocol.Data;
using QV.Core.IO.Protocol.Output;

namespace QV.Core.IO.Output;

/// <summary>A record in a file encrypted with DES.</summary>
public class JsonDesFileIO<TData>() : EncryptedFileIO<TData>(EncryptOption.Des) where TData : class, IDataBase
{
    public static JsonDesFileIO<TData> Create(TData? json, Encoding encoding, string? path, string? secretKey = null) =>
        new() { Data = json, Encoding = encoding, Path = path, SecretKey = secretKey };
}
