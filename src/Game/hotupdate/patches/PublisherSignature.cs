using System.Security.Cryptography;
using System.Text;

/// <summary>What comes over the network begins with its publisher's signature.</summary>
internal static class PublisherSignature
{
    private const int Length = 64;

    // A comment in the index, also for games that don't know signatures.
    private const string Mark = "// signed ";

    /// <summary>Whether there is a key to check signatures with. Without one, only this machine is believed.</summary>
    public static bool IsKnown => GameSetting.Instance.publisherKey != "";

    /// <summary>Whether a server may offer anything: unsigned files come from this machine or not at all.</summary>
    public static bool Admits(string address) => IsKnown || Uri.TryCreate(address, UriKind.Absolute, out var server) && server.IsLoopback;

    /// <summary>The signed bytes, or none when they weren't signed with the key that belongs to <see cref="GameSetting.publisherKey"/>.</summary>
    public static byte[]? Open(byte[] bytes)
    {
        if (!IsKnown || bytes.Length <= Length)
            return null;
        using var publisher = ECDsa.Create();
        publisher.ImportSubjectPublicKeyInfo(Convert.FromBase64String(GameSetting.Instance.publisherKey), out _);
        return publisher.VerifyData(bytes.AsSpan(Length), bytes.AsSpan(0, Length), HashAlgorithmName.SHA256) ? bytes[Length..] : null;
    }

    /// <summary>Puts a signature before bytes, so that <see cref="Open"/> takes them.</summary>
    /// <param name="key">The private half of the key, as PEM text.</param>
    public static byte[] Sign(byte[] bytes, string key)
    {
        using var publisher = ECDsa.Create();
        publisher.ImportFromPem(key);
        return [.. publisher.SignData(bytes, HashAlgorithmName.SHA256), .. bytes];
    }

    /// <summary>Whether the last line of a text is its publisher's signature.</summary>
    public static bool IsSigned(string text)
    {
        var signature = new byte[Length];
        return FindSignature(text) is >= 0 and var end && Convert.TryFromBase64String(text[(end + Mark.Length)..].Trim(), signature, out var length) && length == Length &&
            Open([.. signature, .. Encoding.UTF8.GetBytes(text[..end])]) is not null;
    }

    /// <summary>Puts a signature below a text, in the place of an earlier one.</summary>
    /// <param name="key">The private half of the key, as PEM text.</param>
    public static string Sign(string text, string key)
    {
        text = FindSignature(text) is >= 0 and var end ? text[..end] : text.TrimEnd() + "\n";
        return $"{text}{Mark}{Convert.ToBase64String(Sign(Encoding.UTF8.GetBytes(text), key).AsSpan(0, Length))}\n";
    }

    private static int FindSignature(string text)
    {
        var last = text.TrimEnd().LastIndexOf('\n') + 1;
        return text.AsSpan(last).StartsWith(Mark, StringComparison.Ordinal) ? last : -1;
    }
}
