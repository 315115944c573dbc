using QV.Core.Common.Protocol.Data;
using QV.Core.IO.Protocol.Output;
using QV.Core.Utils;

namespace QV.Core.IO.Output;

/// <summary>A record in an encrypted file.</summary>
public abstract class EncryptedFileIO<TData>(EncryptOption option) : FileIO<TData>, IEncryptFileIo<TData> where TData : class, IDataBase
{
    public virtual string? SecretKey { get; private protected init; }

    protected override bool DoImport() => Take(UtilsEncrypts.Decode<TData>(Path, option, Encoding, SecretKey));

    protected override bool DoExport()
    {
        if (UtilsEncrypts.Encode(Path, Data, option, Encoding, SecretKey))
            return true;
        Error("DoExport():UtilsEncrypts.Encode() Failed!(Path:{0})", Path);
        return false;
    }
}
