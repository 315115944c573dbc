using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>
/// The layout of a bundle file: "LNB1", the length of the packed table of entries, the table, then the assets' bytes one after
/// the other, and a digest of it all. With a key everything behind the first four bytes is encrypted.
/// </summary>
public static class BundleFile
{
    private static readonly byte[] Plain = "LNB1"u8.ToArray();
    private static readonly byte[] Locked = "LNBE"u8.ToArray();

    /// <summary>Writes to a temporary file first, and then replaces the old one.</summary>
    public static void Write(string path, IReadOnlyList<(string Name, string Kind, string Data, byte[] Bytes)> assets, string? key = null)
    {
        using var body = new MemoryStream();
        using (var writer = new BinaryWriter(body, Encoding.UTF8, leaveOpen: true))
        {
            var table = Table(assets);
            writer.Write(table.Length);
            writer.Write(table);
            foreach (var asset in assets)
                writer.Write(asset.Bytes);
            // Updates compare only the length and both ends of files, so the digest at the end covers the rest.
            writer.Flush();
            writer.Write(SHA256.HashData(body.ToArray()));
        }
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using (var file = File.Create(path + ".new"))
        {
            file.Write(string.IsNullOrEmpty(key) ? Plain : Locked);
            file.Write(string.IsNullOrEmpty(key) ? body.ToArray() : Lock(body.ToArray(), key));
        }
        File.Move(path + ".new", path, overwrite: true);
    }

    /// <exception cref="InvalidDataException">The file is no bundle, or the key is wrong.</exception>
    public static void Check(string path, string? key)
    {
        using var file = File.OpenRead(path);
        Read(file, key);
    }

    /// <summary>Reads the table of entries; offsets are relative to the decrypted bytes, which are null for a plain file.</summary>
    /// <exception cref="InvalidDataException">The file is no bundle, or the key is wrong.</exception>
    internal static (List<BundleEntry> Entries, byte[]? Opened) Read(FileStream file, string? key)
    {
        var start = new byte[4];
        file.ReadExactly(start);
        if (start.AsSpan().SequenceEqual(Plain))
            return (ReadTable(file, 4), null);
        if (!start.AsSpan().SequenceEqual(Locked))
            throw new InvalidDataException("it is no bundle");
        if (string.IsNullOrEmpty(key))
            throw new InvalidDataException("it is locked and there is no key");
        var locked = new byte[file.Length - 4];
        file.ReadExactly(locked);
        var opened = Unlock(locked, key);
        return (ReadTable(new MemoryStream(opened), 0), opened);
    }

    private static byte[] Table(IReadOnlyList<(string Name, string Kind, string Data, byte[] Bytes)> assets)
    {
        using var packed = new MemoryStream();
        using (var deflate = new DeflateStream(packed, CompressionLevel.Optimal))
        using (var writer = new BinaryWriter(deflate, Encoding.UTF8))
        {
            writer.Write(assets.Count);
            foreach (var (name, kind, data, bytes) in assets)
            {
                writer.Write(name.ToLowerInvariant());
                writer.Write(kind);
                writer.Write(data);
                writer.Write(bytes.Length);
            }
        }
        return packed.ToArray();
    }

    private static List<BundleEntry> ReadTable(Stream from, long start)
    {
        using var sizes = new BinaryReader(from, Encoding.UTF8, leaveOpen: true);
        var length = sizes.ReadInt32();
        if (length < 0 || length > from.Length)
            throw new InvalidDataException("its table is damaged");
        using var reader = new BinaryReader(new DeflateStream(new MemoryStream(sizes.ReadBytes(length)), CompressionMode.Decompress), Encoding.UTF8);
        var offset = start + sizeof(int) + length;
        var entries = new List<BundleEntry>();
        for (var count = reader.ReadInt32(); count > 0; count--)
        {
            var entry = new BundleEntry(reader.ReadString(), reader.ReadString(), offset, 0, reader.ReadString());
            entry = entry with { Length = reader.ReadInt32() };
            if (entry.Length < 0)
                throw new InvalidDataException("its table is damaged");
            entries.Add(entry);
            offset += entry.Length;
        }
        return offset + SHA256.HashSizeInBytes <= from.Length ? entries : throw new InvalidDataException("it is cut short");
    }

    private static byte[] Lock(byte[] bytes, string key)
    {
        using var aes = Cipher(key);
        // With a random start, players would fetch a bundle again that was merely built again.
        aes.IV = HMACSHA256.HashData(aes.Key, bytes)[..16];
        return [.. aes.IV, .. aes.EncryptCbc(bytes, aes.IV)];
    }

    private static byte[] Unlock(byte[] bytes, string key)
    {
        try
        {
            using var aes = Cipher(key);
            return aes.DecryptCbc(bytes.AsSpan(16), bytes.AsSpan(0, 16));
        }
        catch (Exception failure) when (failure is CryptographicException or ArgumentException)
        {
            throw new InvalidDataException("its key is wrong", failure);
        }
    }

    private static Aes Cipher(string key)
    {
        var aes = Aes.Create();
        aes.Key = SHA256.HashData(Encoding.UTF8.GetBytes(key));
        return aes;
    }
}
