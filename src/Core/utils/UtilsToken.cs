using System.Security.Cryptography;
using System.Text;
using QV.Core.Common.Protocol.Data;
using QV.Core.Encryption.Protocol;
using QV.Core.Logs;

namespace QV.Core.Utils;

/// <summary>Texts and records as signed tokens: value, algorithm, payload and signature, joined by points.</summary>
public static partial class UtilsToken
{
    private const char TokenSeparator = '.';

    private static readonly Dictionary<TokenAlgorithms, Func<byte[], byte[], byte[]>> HashAlgorithms = new()
    {
        [TokenAlgorithms.Hs256] = HMACSHA256.HashData,
        [TokenAlgorithms.Hs384] = HMACSHA384.HashData,
        [TokenAlgorithms.Hs512] = HMACSHA512.HashData,
    };

    /// <summary>How reading a token ended.</summary>
    public enum VerifyStatus
    {
        Ok = 0,
        Invalid = 1,
        Failed = 2,
        AlgorithmsNotMatch = 3,
        SecretKeyNotMatch = 4,
    }

    /// <summary>A token names an algorithm that does not exist.</summary>
    public sealed class UtilsTokenVerifyException(string iMessage) : Exception(iMessage);

    public static string? DefaultSecretKey => UtilsEncrypts.DefaultSecretKey;

    public static string? Encode(string? iValue, string? iSecretKey, TokenAlgorithms iAlgorithm, string? iPayloadTag) =>
        Encode(iValue, Encoding.UTF8, iSecretKey, iAlgorithm, iPayloadTag);

    public static string? Encode(string? iValue, Encoding iEncode, string? iSecretKey, TokenAlgorithms iAlgorithm, string? iPayloadTag)
    {
        var key = UtilsEncrypts.Key(iSecretKey);
        if (string.IsNullOrEmpty(iValue) || string.IsNullOrEmpty(key))
            return null;
        var payload = UtilsJson<TokenPayload>.ConvertToJsonString(TokenPayload.Create("", iAlgorithm, iPayloadTag))!;
        var signed = string.Join(TokenSeparator, new[] { iValue, iAlgorithm.ToString(), payload }
            .Select(part => UtilsBase64.Base64Encode(iEncode.GetBytes(part))));
        return signed + TokenSeparator + UtilsBase64.Base64Encode(Sign(signed, iAlgorithm, key, iEncode));
    }

    public static string? Encode<TJson>(TJson? iJson, string? iSecretKey, TokenAlgorithms iAlgorithm) where TJson : class, IDataBase, IToken =>
        Encode(iJson, Encoding.UTF8, iSecretKey, iAlgorithm);

    public static string? Encode<TJson>(TJson? iJson, Encoding iEncode, string? iSecretKey, TokenAlgorithms iAlgorithm) where TJson : class, IDataBase, IToken =>
        Encode(UtilsJson<TJson>.ConvertToJsonString(iJson, true), iEncode, iSecretKey, iAlgorithm, iJson?.PayloadTag);

    public static VerifyStatus Decode(string? iToken, string? iSecretKey = null, bool iVerify = true) =>
        Decode(iToken, out _, Encoding.UTF8, iSecretKey, iVerify);

    public static VerifyStatus Decode(string? iToken, Encoding iEncode, string? iSecretKey = null, bool iVerify = true) =>
        Decode(iToken, out _, iEncode, iSecretKey, iVerify);

    public static VerifyStatus Decode(string? iToken, out string? oDecodeStr, string? iSecretKey = null, bool iVerify = true) =>
        Decode(iToken, out oDecodeStr, Encoding.UTF8, iSecretKey, iVerify);

    /// <summary>The value of a token; without verification anyone may have written it.</summary>
    public static VerifyStatus Decode(string? iToken, out string? oDecodeStr, Encoding iEncode, string? iSecretKey = null, bool iVerify = true)
    {
        oDecodeStr = null;
        if (string.IsNullOrEmpty(iToken))
        {
            Logger.Error("TokenPayload::Decode():The token is null or empty!");
            return VerifyStatus.Invalid;
        }
        var key = UtilsEncrypts.Key(iSecretKey);
        var parts = iToken.Split(TokenSeparator);
        if (parts.Length != 4)
            throw new ArgumentException("Invalid Token!(ErrorCode:1)");

        var algorithm = ConvertHashAlgorithms(Text(parts[1], iEncode));
        if (UtilsJson<TokenPayload>.ConvertFromJsonString(Text(parts[2], iEncode)) is not { } payload)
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

        var value = Text(parts[0], iEncode);
        var signature = UtilsBase64.Base64Decode(parts[3]);
        if (iVerify && !Verify(signature, string.Join(TokenSeparator, parts[..3]), key, iEncode, payload))
            return VerifyStatus.Failed;
        oDecodeStr = value;
        return VerifyStatus.Ok;
    }

    public static VerifyStatus Decode<TJson>(string? iToken, out TJson? oJson, string? iSecretKey = null, bool iVerify = true) where TJson : class, IDataBase =>
        Decode(iToken, Encoding.UTF8, out oJson, iSecretKey, iVerify);

    public static VerifyStatus Decode<TJson>(string? iToken, Encoding iEncode, out TJson? oJson, string? iSecretKey = null, bool iVerify = true) where TJson : class, IDataBase
    {
        oJson = null;
        var status = Decode(iToken, out var text, iEncode, iSecretKey, iVerify);
        if (status != VerifyStatus.Ok)
            return status;
        if (!string.IsNullOrEmpty(text) && UtilsJson<TJson>.ConvertFromJsonString(text) is { Valid: true } record)
        {
            oJson = record;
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

    private static TokenAlgorithms ConvertHashAlgorithms(string iAlgorithm) => iAlgorithm switch
    {
        nameof(TokenAlgorithms.Hs256) => TokenAlgorithms.Hs256,
        nameof(TokenAlgorithms.Hs384) => TokenAlgorithms.Hs384,
        nameof(TokenAlgorithms.Hs512) => TokenAlgorithms.Hs512,
        _ => throw new UtilsTokenVerifyException("Algorithm not supported."),
    };

    private static string Text(string part, Encoding encoding) => encoding.GetString(UtilsBase64.Base64Decode(part));
}
