using System.Security.Cryptography;
using System.Text;
using QV.Core.Common.Protocol.Data;
using QV.Core.IO.Protocol.Output;
using QV.Core.Logs;

namespace QV.Core.Utils;

/// <summary>Records in encrypted text files.</summary>
public static class UtilsEncrypts
{
    /// <summary>The key if a caller passes none; it comes from the program's settings.</summary>
    public static string? DefaultSecretKey { get; set; }

    public static bool Encode<TData>(string? filePath, TData? data, EncryptOption option, Encoding encoding, string? secretKey = null)
        where TData : class, IDataBase
    {
        var key = Key(secretKey);
        if (string.IsNullOrEmpty(filePath) || data is not { Valid: true } || string.IsNullOrEmpty(key))
            return false;
        try
        {
            using var cipher = CreateCipher<TData>(option, filePath, encoding.GetBytes(key));
            if (UtilsJson<TData>.ConvertToJsonString(data) is not { Length: > 0 } text)
                return false;
            return UtilsIo.WriteTxtFile(filePath, UtilsBase64.Base64Encode(cipher.EncryptCbc(encoding.GetBytes(text), cipher.IV)), true);
        }
        catch (Exception error)
        {
            Logger.Fatal(Failure.Text($"UtilsEncrypts::Encode():Type:{typeof(TData).Name} \n  File:{filePath}", error));
            return false;
        }
    }

    /// <summary>Returns a new record; the caller must check whether it is valid.</summary>
    public static TData? Decode<TData>(string? filePath, EncryptOption option, Encoding encoding, string? secretKey = null)
        where TData : class, IDataBase
    {
        if (string.IsNullOrEmpty(filePath))
            return null;
        if (!File.Exists(filePath))
        {
            Logger.Error($"Decode():File is not exist!(Path:{filePath})");
            return null;
        }
        try
        {
            var text = File.ReadAllText(filePath);
            var key = Key(secretKey);
            if (text.Length == 0 || string.IsNullOrEmpty(key))
                return null;
            using var cipher = CreateCipher<TData>(option, filePath, encoding.GetBytes(key));
            return UtilsJson<TData>.ConvertFromJsonString(encoding.GetString(cipher.DecryptCbc(UtilsBase64.Base64Decode(text), cipher.IV)));
        }
        catch (Exception error)
        {
            Logger.Fatal(Failure.Text($"UtilsEncrypts::Decode():Type:{typeof(TData).Name} \n  File:{filePath}", error));
            return null;
        }
    }

    internal static string? Key(string? given) => string.IsNullOrEmpty(given) ? DefaultSecretKey : given;

    // The key is also the initialisation vector: existing files rely on it.
    private static SymmetricAlgorithm CreateCipher<TData>(EncryptOption option, string file, byte[] key)
    {
        var (cipher, length) = option switch
        {
            EncryptOption.Aes => ((SymmetricAlgorithm)Aes.Create(), 16),
            EncryptOption.Des => (DES.Create(), 8),
            _ => throw new UnknownEncryptOptionException<TData>(option, file),
        };
        if (key.Length < length)
            throw new ArgumentException($"The key is shorter than {length} bytes.");
        cipher.Key = cipher.IV = key[..length];
        return cipher;
    }
}
