using System.Security.Cryptography;

/// <summary>Code that comes over the network begins with its publisher's signature.</summary>
internal static class PublisherSignature
{
    private const int Length = 64;

    /// <summary>The signed bytes, or none when they weren't signed with the key that belongs to <see cref="GameSetting.publisherKey"/>.</summary>
    public static byte[]? Open(byte[] bytes)
    {
        var key = GameSetting.Instance.publisherKey;
        if (key == "" || bytes.Length <= Length)
            return null;
        using var publisher = ECDsa.Create();
        publisher.ImportSubjectPublicKeyInfo(Convert.FromBase64String(key), out _);
        return publisher.VerifyData(bytes.AsSpan(Length), bytes.AsSpan(0, Length), HashAlgorithmName.SHA256) ? bytes[Length..] : null;
    }
}
