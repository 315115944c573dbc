using System.Security.Cryptography;
using System.Text;

/// <summary>Signs and verifies what is downloaded: it begins with its publisher's signature.</summary>
internal static class PublisherSignature
{
    private const int Length = 64;

    // A comment in the index, also for games that don't know signatures.
    private const string Mark = "// signed ";

    /// <summary>Whether there is a key to verify signatures with. Without one, only this machine is trusted.</summary>
    public static bool IsKnown => GameSetting.Instance.publisherKey != "";

    /// <summary>Whether a server is trusted: unsigned files may only come from this machine.</summary>
    public static bool Admits(string address) => IsKnown || Uri.TryCreate(address, UriKind.Absolute, out var server) && server.IsLoopback;

    /// <summary>The signed bytes, or null when the signature doesn't match <see cref="GameSetting.publisherKey"/>.</summary>
    public static byte[]? Open(byte[] bytes)
    {
        if (!IsKnown)
            return null;
        using var publisher = ECDsa.Create();
        publisher.ImportSubjectPublicKeyInfo(Convert.FromBase64String(GameSetting.Instance.publisherKey), out _);
        return IsBy(publisher, bytes) ? bytes[Length..] : null;
    }

    /// <summary>Whether bytes begin with a signature that was made with a key.</summary>
    /// <param name="key">The private key, as PEM text.</param>
    public static bool IsBy(string key, byte[] bytes)
    {
        using var publisher = ECDsa.Create();
        publisher.ImportFromPem(key);
        return IsBy(publisher, bytes);
    }

    /// <summary>Prepends a signature to bytes, as <see cref="Open"/> expects it.</summary>
    /// <param name="key">The private key, as PEM text.</param>
    public static byte[] Sign(byte[] bytes, string key)
    {
        using var publisher = ECDsa.Create();
        publisher.ImportFromPem(key);
        return [.. publisher.SignData(bytes, HashAlgorithmName.SHA256), .. bytes];
    }

    /// <summary>Whether the last line of a text is its publisher's valid signature.</summary>
    public static bool IsSigned(string text)
    {
        var signature = new byte[Length];
        return FindSignature(text) is >= 0 and var end && Convert.TryFromBase64String(text[(end + Mark.Length)..].Trim(), signature, out var length) && length == Length &&
            Open([.. signature, .. Encoding.UTF8.GetBytes(text[..end])]) is not null;
    }

    /// <summary>Appends a signature to a text, in place of an earlier one.</summary>
    /// <param name="key">The private key, as PEM text.</param>
    public static string Sign(string text, string key)
    {
        text = FindSignature(text) is >= 0 and var end ? text[..end] : text.TrimEnd() + "\n";
        return $"{text}{Mark}{Convert.ToBase64String(Sign(Encoding.UTF8.GetBytes(text), key).AsSpan(0, Length))}\n";
    }

    private static bool IsBy(ECDsa publisher, byte[] bytes) =>
        bytes.Length > Length && publisher.VerifyData(bytes.AsSpan(Length), bytes.AsSpan(0, Length), HashAlgorithmName.SHA256);

    private static int FindSignature(string text)
    {
        var last = text.TrimEnd().LastIndexOf('\n') + 1;
        return text.AsSpan(last).StartsWith(Mark, StringComparison.Ordinal) ? last : -1;
    }
}
