using System.Text;
using QV.Core.Common.Protocol.Data;
using QV.Core.IO.Protocol.Output;
using QV.Core.Utils;

namespace QV.Core.IO.Output;

/// <summary>A record in a file encrypted with AES.</summary>
public class JsonAesFileIO<TData> : FileIO<TData>, IEncryptFileIo<TData> where TData : class, IDataBase
{
    public virtual string? SecretKey { get; private set; }

    public static JsonAesFileIO<TData> Create(TData? iJson, Encoding iEncoding, string? iPath, string? iSecretKey = null) =>
        new() { Data = iJson, Encoding = iEncoding, Path = iPath, SecretKey = iSecretKey };

    protected override bool DoImport() => Take(UtilsEncrypts.Decode<TData>(Path, EncryptOption.Aes, Encoding, SecretKey));

    protected override bool DoExport()
    {
        if (UtilsEncrypts.Encode(Path, Data, EncryptOption.Aes, Encoding, SecretKey))
            return true;
        Error("DoExport():UtilsEncrypts.Encode() Failed!(Path:{0})", Path);
        return false;
    }
}
