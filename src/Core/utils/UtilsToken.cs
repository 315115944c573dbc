using System.Security.Cryptography;
using System.Text;
using QV.Core.Common.Protocol.Data;
using QV.Core.Encryption.Protocol;
using QV.Core.Logs;

namespace QV.Core.Utils;

/// <summary>Encodes texts and records as signed tokens: value, algorithm, payload and signature, separated by dots.</summary>
public static partial class UtilsToken
{
    private const char TokenSeparator = '.';

    private static readonly Dictionary<TokenAlgorithms, Func<byte[], byte[], byte[]>> HashAlgorithms = new()
    {
        [TokenAlgorithms.Hs256] = HMACSHA256.HashData,
        [TokenAlgorithms.Hs384] = HMACSHA384.HashData,
        [TokenAlgorithms.Hs512] = HMACSHA512.HashData,
    };

    /// <summary>The result of decoding a token.</summary>
    public enum VerifyStatus
    {
        Ok = 0,
        Invalid = 1,
        Failed = 2,
        AlgorithmsNotMatch = 3,
        SecretKeyNotMatch = 4,
    }

    /// <summary>A token names an unknown algorithm.</summary>
    public sealed class UtilsTokenVerifyException(string message) : Exception(message);

    public static string? DefaultSecretKey => UtilsEncrypts.DefaultSecretKey;

    public static string? Encode(string? value, string? secretKey, TokenAlgorithms algorithm, string? payloadTag) =>
        Encode(value, Encoding.UTF8, secretKey, algorithm, payloadTag);

    public static string? Encode(string? value, Encoding encoding, string? secretKey, TokenAlgorithms algorithm, string? payloadTag)
    {
        var key = UtilsEncrypts.Key(secretKey);
        if (string.IsNullOrEmpty(value) || string.IsNullOrEmpty(key))
            return null;
        var payload = UtilsJson<TokenPayload>.ConvertToJsonString(TokenPayload.Create("", algorithm, payloadTag))!;
        var signed = string.Join(TokenSeparator, new[] { value, algorithm.ToString(), payload }
            .Select(part => UtilsBase64.Base64Encode(encoding.GetBytes(part))));
        return signed + TokenSeparator + UtilsBase64.Base64Encode(Sign(signed, algorithm, key, encoding));
    }

    public static string? Encode<TJson>(TJson? json, string? secretKey, TokenAlgorithms algorithm) where TJson : class, IDataBase, IToken =>
        Encode(json, Encoding.UTF8, secretKey, algorithm);

    public static string? Encode<TJson>(TJson? json, Encoding encoding, string? secretKey, TokenAlgorithms algorithm) where TJson : class, IDataBase, IToken =>
        Encode(UtilsJson<TJson>.ConvertToJsonString(json, true), encoding, secretKey, algorithm, json?.PayloadTag);

    public static VerifyStatus Decode(string? token, string? secretKey = null, bool verify = true) =>
        Decode(token, out _, Encoding.UTF8, secretKey, verify);

    public static VerifyStatus Decode(string? token, Encoding encoding, string? secretKey = null, bool verify = true) =>
        Decode(token, out _, encoding, secretKey, verify);

    public static VerifyStatus Decode(string? token, out string? decoded, string? secretKey = null, bool verify = true) =>
        Decode(token, out decoded, Encoding.UTF8, secretKey, verify);

    /// <summary>Decodes a token; without verification its value can't be trusted.</summary>
    public static VerifyStatus Decode(string? token, out string? decoded, Encoding encoding, string? secretKey = null, bool verify = true)
    {
        decoded = null;
        if (string.IsNullOrEmpty(token))
        {
            Logger.Error("TokenPayload::Decode():The token is null or empty!");
            return VerifyStatus.Invalid;
        }
        var key = UtilsEncrypts.Key(secretKey);
        var parts = token.Split(TokenSeparator);
        if (parts.Length != 4)
            throw new ArgumentException("Invalid Token!(ErrorCode:1)");

        var algorithm = ConvertHashAlgorithms(Text(parts[1], encoding));
        if (UtilsJson<TokenPayload>.ConvertFromJsonString(Text(parts[2], encoding)) is not { } payload)
        {
            Logger.Error("TokenPayload::Decode():The payload is unreadable!");
            return VerifyStatus.Invalid;
        }
        if (algorithm != payload.algorithms)
        {
            Logger.Error($"TokenPayload::Decode():Algorithms Not Match!({algorithm}/{payload.algorithms})");
            return VerifyStatus.AlgorithmsNotMatch;
        }
        if (!string.IsNullOrEmpty(payload.secretKey) && UtilsString.Diff(payload.secretKey, key))
        {
            Logger.Error("TokenPayload::Decode():SecretKey Not Match!");
            return VerifyStatus.SecretKeyNotMatch;
        }

        var value = Text(parts[0], encoding);
        var signature = UtilsBase64.Base64Decode(parts[3]);
        if (verify && !Verify(signature, string.Join(TokenSeparator, parts[..3]), key, encoding, payload))
            return VerifyStatus.Failed;
        decoded = value;
        return VerifyStatus.Ok;
    }

    public static VerifyStatus Decode<TJson>(string? token, out TJson? json, string? secretKey = null, bool verify = true) where TJson : class, IDataBase =>
        Decode(token, Encoding.UTF8, out json, secretKey, verify);

    public static VerifyStatus Decode<TJson>(string? token, Encoding encoding, out TJson? json, string? secretKey = null, bool verify = true) where TJson : class, IDataBase
    {
        json = null;
        var status = Decode(token, out var text, encoding, secretKey, verify);
        if (status != VerifyStatus.Ok)
            return status;
        if (!string.IsNullOrEmpty(text) && UtilsJson<TJson>.ConvertFromJsonString(text) is { Valid: true } record)
        {
            json = record;
            return VerifyStatus.Ok;
        }
        Logger.Error("TokenPayload::Decode():Failed!");
        return string.IsNullOrEmpty(text) ? VerifyStatus.Invalid : VerifyStatus.Failed;
    }

    private static bool Verify(byte[] signature, string signed, string? key, Encoding encoding, TokenPayload payload) =>
        !string.IsNullOrEmpty(key)
        && CryptographicOperations.FixedTimeEquals(signature, Sign(signed, payload.algorithms, key, encoding))
        && payload.Valid
        && payload.createTime < UtilsTime.GetCurDateTimeTicks();

    private static byte[] Sign(string signed, TokenAlgorithms algorithm, string key, Encoding encoding) =>
        HashAlgorithms[algorithm](encoding.GetBytes(key), encoding.GetBytes(signed));

    private static TokenAlgorithms ConvertHashAlgorithms(string algorithm) => algorithm switch
    {
        nameof(TokenAlgorithms.Hs256) => TokenAlgorithms.Hs256,
        nameof(TokenAlgorithms.Hs384) => TokenAlgorithms.Hs384,
        nameof(TokenAlgorithms.Hs512) => TokenAlgorithms.Hs512,
        _ => throw new UtilsTokenVerifyException("Algorithm not supported."),
    };

    private static string Text(string part, Encoding encoding) => encoding.GetString(UtilsBase64.Base64Decode(part));
}
