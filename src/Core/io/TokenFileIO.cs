using System.Text;
using QV.Core.Common.Protocol.Data;
using QV.Core.Encryption.Protocol;
using QV.Core.IO.Protocol.Output;
using QV.Core.Utils;

namespace QV.Core.IO.Output;

/// <summary>A record in a signed token file.</summary>
public class TokenFileIO<TData> : FileIO<TData>, ITokenFileIO<TData> where TData : class, IDataBase, IToken
{
    public virtual TokenAlgorithms Algorithms { get; private set; }
    public virtual string? SecretKey { get; private set; }

    public static TokenFileIO<TData> Create(TData? json, Encoding encoding, string? path, string? secretKey, TokenAlgorithms algorithms) =>
        new() { Data = json, Encoding = encoding, Path = path, SecretKey = secretKey, Algorithms = algorithms };

    protected override bool DoImport()
    {
        try
        {
            var text = File.ReadAllText(Path!);
            return text.Length > 0
                && UtilsToken.Decode<TData>(text, Encoding, out var record, SecretKey, true) == UtilsToken.VerifyStatus.Ok
                && Take(record);
        }
        catch (Exception error)
        {
            // A damaged file counts as unreadable and must not throw.
            Error("DoImport():Failed!(Path:{0} Error:{1})", Path, error.Message);
            return false;
        }
    }

    protected override bool DoExport()
    {
        if (UtilsToken.Encode(Data, Encoding, SecretKey, Algorithms) is not { Length: > 0 } token)
            return false;
        if (UtilsIo.WriteTxtFile(Path, token, true))
            return true;
        Error("DoExport():UtilsIo.WriteTxtFile() Failed!(Path:{0})", Path);
        return false;
    }
}
