using System.Security.Cryptography;
using System.Text;

/// <summary>The files of a version, as the publisher has signed them: a hash of its description and of each of its packs.</summary>
internal sealed class SignedList
{
    /// <summary>Its file's name beside the description.</summary>
    public const string FileName = "signed.bin";

    private readonly Dictionary<string, string> _digests;

    private SignedList(IEnumerable<string> lines) => _digests = lines.Select(line => line.Split(' ', 2)).ToDictionary(line => line[1], line => line[0]);

    /// <summary>Opens the list of a version; null when the publisher hasn't signed it, or has signed it for another version.</summary>
    public static SignedList? Open(byte[] bytes, string version) =>
        PublisherSignature.Open(bytes) is { } signed && Encoding.UTF8.GetString(signed).Split('\n') is [var first, .. var lines] && first == version ? new(lines) : null;

    /// <param name="key">The publisher's private key, as PEM text.</param>
    public static byte[] Write(string folder, IEnumerable<string> names, string version, string key)
    {
        var lines = names.Select(name =>
        {
            using var file = File.OpenRead(Path.Combine(folder, name));
            return $"{Convert.ToHexString(SHA256.HashData(file))} {name}";
        });
        return PublisherSignature.Sign(Encoding.UTF8.GetBytes(string.Join('\n', lines.Prepend(version))), key);
    }

    /// <summary>Whether a file is what the publisher has signed under its name.</summary>
    public bool Holds(string name, Stream content) => _digests.GetValueOrDefault(name) == Convert.ToHexString(SHA256.HashData(content));
}
