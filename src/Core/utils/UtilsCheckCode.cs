using System.Security.Cryptography;
using System.Text;
using QV.Core.Common.Protocol.Data;
using QV.Core.Logs;

namespace QV.Core.Utils;

/// <summary>Check codes of files and records.</summary>
public static class UtilsCheckCode
{
    /// <summary>The check code of a file's bytes.</summary>
    public static string? Encode(string filePath, CheckMode mode = CheckMode.Md5, bool isLower = false) =>
        OfFile(filePath, mode, "Encode", "", () =>
        {
            using var file = File.OpenRead(filePath);
            return file.Length == 0 ? null : UtilsIo.ShortHex(MD5.HashData(file), isLower);
        });

    public static string? EncodeTextFile(string filePath, CheckMode mode = CheckMode.Md5, bool isLower = false) =>
        EncodeTextFile(filePath, Encoding.UTF8, mode, isLower);

    /// <summary>The check code of a file's text, without a byte-order mark.</summary>
    public static string? EncodeTextFile(string filePath, Encoding encoding, CheckMode mode = CheckMode.Md5, bool isLower = false) =>
        OfFile(filePath, mode, "EncodeTextFile", "\n  Encoding:" + encoding.WebName, () =>
        {
            var text = File.ReadAllText(filePath, encoding);
            if (text.Length > 0)
                return EncodeMd5(encoding.GetBytes(text), isLower);
            Logger.Error($"UtilsMd5::EncodeTextFileMd5():The context of file is empty!(Path:{filePath})");
            return null;
        });

    public static string? Encode<TData>(TData? data, CheckMode mode = CheckMode.Md5, bool isLower = false) where TData : class, IDataBase =>
        Encode(data, Encoding.UTF8, mode, isLower);

    /// <summary>The check code of a record's compact JSON text.</summary>
    public static string? Encode<TData>(TData? data, Encoding encoding, CheckMode mode = CheckMode.Md5, bool isLower = false) where TData : class, IDataBase
    {
        try
        {
            if (mode != CheckMode.Md5)
                throw new UnknownCheckModeException<TData>(mode);
            if (data is not { Valid: true })
            {
                Logger.Error($"UtilsMd5::Encode():The json data is null or invalid!(Type:{typeof(TData).Name})");
                return null;
            }
            if (UtilsJson<TData>.ConvertToJsonString(data) is { Length: > 0 } text)
                return EncodeMd5(encoding.GetBytes(text), isLower);
            Logger.Error($"UtilsMd5::Encode():The json data is null or empty!(Type:{typeof(TData).Name})");
        }
        catch (Exception error)
        {
            Logger.Fatal(Failure.Text($"UtilsCheckCode::Encode():Type:{typeof(TData).Name}\n  Encoding:{encoding.WebName}", error));
        }
        return null;
    }

    private static string? OfFile(string path, CheckMode mode, string operation, string detail, Func<string?> encode)
    {
        if (!File.Exists(path))
        {
            Logger.Error($"UtilsMd5::{operation}():File is not exist!(Path:{path})");
            return null;
        }
        try
        {
            return mode == CheckMode.Md5 ? encode() : throw new UnknownCheckModeException(mode);
        }
        catch (Exception error)
        {
            Logger.Fatal(Failure.Text($"UtilsCheckCode::Encode():\n  File:{path}{detail}", error));
            return null;
        }
    }

    private static string EncodeMd5(byte[] bytes, bool isLower) => UtilsIo.ShortHex(MD5.HashData(bytes), isLower);
}
