using System.Security.Cryptography;
using System.Text;
using QV.Core.Common.Protocol.Data;
using QV.Core.Logs;

namespace QV.Core.Utils;

/// <summary>Check codes of files and records.</summary>
public static class UtilsCheckCode
{
    /// <summary>The check code of a file's bytes.</summary>
    public static string? Encode(string iFilePath, CheckMode iMode = CheckMode.Md5, bool iLower = false) =>
        OfFile(iFilePath, "Encode", "", () =>
        {
            Require(iMode);
            using var file = UtilsIo.OpenToRead(iFilePath);
            var digest = UtilsIo.Md5(file, out var read);
            return read == 0 ? null : Text(digest, iLower);
        });

    public static string? EncodeTextFile(string iFilePath, CheckMode iMode = CheckMode.Md5, bool iLower = false) =>
        EncodeTextFile(iFilePath, Encoding.UTF8, iMode, iLower);

    /// <summary>The check code of a file's text, without a byte-order mark.</summary>
    public static string? EncodeTextFile(string iFilePath, Encoding iEncoding, CheckMode iMode = CheckMode.Md5, bool iLower = false) =>
        OfFile(iFilePath, "EncodeTextFile", "\n  Encoding:" + iEncoding.WebName, () =>
        {
            Require(iMode);
            var text = File.ReadAllText(iFilePath, iEncoding);
            if (text.Length > 0)
                return EncodeMd5(iEncoding.GetBytes(text), iLower);
            Logger.Error($"UtilsMd5::EncodeTextFileMd5():The context of file is empty!(Path:{iFilePath})");
            return null;
        });

    public static string? Encode<TData>(TData? iData, CheckMode iMode = CheckMode.Md5, bool iLower = false) where TData : class, IDataBase =>
        Encode(iData, Encoding.UTF8, iMode, iLower);

    /// <summary>The check code of a record's compact JSON text.</summary>
    public static string? Encode<TData>(TData? iData, Encoding iEncoding, CheckMode iMode = CheckMode.Md5, bool iLower = false) where TData : class, IDataBase
    {
        try
        {
            if (iMode != CheckMode.Md5)
                throw new UnknownCheckModeException<TData>(iMode);
            if (iData is not { Valid: true })
            {
                Logger.Error($"UtilsMd5::Encode():The json data is null or invalid!(Type:{typeof(TData).Name})");
                return null;
            }
            if (UtilsJson<TData>.ConvertToJsonString(iData) is { Length: > 0 } text)
                return EncodeMd5(iEncoding.GetBytes(text), iLower);
            Logger.Error($"UtilsMd5::Encode():The json data is null or empty!(Type:{typeof(TData).Name})");
        }
        catch (Exception error)
        {
            Logger.Fatal(Failure.Text($"UtilsCheckCode::Encode():Type:{typeof(TData).Name}\n  Encoding:{iEncoding.WebName}", error));
        }
        return null;
    }

    private static string? OfFile(string path, string operation, string detail, Func<string?> encode)
    {
        if (!File.Exists(path))
        {
            Logger.Error($"UtilsMd5::{operation}():File is not exist!(Path:{path})");
            return null;
        }
        try
        {
            return encode();
        }
        catch (Exception error)
        {
            Logger.Fatal(Failure.Text($"UtilsCheckCode::Encode():\n  File:{path}{detail}", error));
            return null;
        }
    }

    private static void Require(CheckMode mode)
    {
        if (mode != CheckMode.Md5)
            throw new UnknownCheckModeException(mode);
    }

    private static string? EncodeMd5(byte[] iBytes, bool iLower) => iBytes.Length == 0 ? null : Text(MD5.HashData(iBytes), iLower);

    private static string Text(byte[] digest, bool lower) => lower ? UtilsIo.ShortHex(digest).ToLowerInvariant() : UtilsIo.ShortHex(digest);
}
