/*
 * Reads the binary layout of a pack from one reader: first a header, then its entries one after
 * another. The header's version and compression flag decide which optional fields exist, so
 * LoadHeader has to run first and its result goes into each LoadJabChildFile call. Entries shorten
 * their paths against the entry before, so the caller reads them in stored order and passes the
 * same lastChildRelativePath variable along. Patch descriptions are a separate matter: they are
 * handled as whole byte arrays, which are changed in place.
 */
using System.IO.Compression;
using System.Text;
using QV.Core.IO.Data;
using QV.Core.IO.Protocol.Data;

namespace QV.Core.Utils;

/// <summary>Reads JAB packs: archives whose files may be compressed.</summary>
public static partial class UtilsJab
{
    /// <summary>The suffixes that <see cref="JabFileSuffix"/> numbers.</summary>
    public static readonly IReadOnlyList<string> Suffixes = ["", ".asset", ".asset.manifest", ".prefab.asset", ".prefab.asset.manifest", ".manifest"];

    /// <summary>Only files with this suffix have a checksum.</summary>
    public const string CheckedSuffix = ".asset";

    public static JabHeader? LoadHeader(BinaryReader? reader) => LoadHeader(reader, Encoding.UTF8);

    public static JabHeader? LoadHeader(BinaryReader? reader, Encoding encoding)
    {
        if (reader == null)
            return null;
        var version = reader.ReadByte();
        // The flag byte exists only from version 2; for version 1 the && leaves it unread, so the
        // next field starts at the right byte.
        var compress = version >= 2 && reader.ReadByte() != 0;
        // Arguments are evaluated left to right, so the two numbers are read in stored order.
        var header = JabHeader.Create(version, compress, reader.ReadUInt32(), reader.ReadUInt32());
        // The slash is added here because entry paths are appended to the prefix directly.
        if (version >= 3 && ReadText(reader, encoding) is { Length: > 0 } prefix)
            header.Prefix = prefix.EndsWith('/') ? prefix : prefix + "/";
        return header;
    }

    public static JabChildFile? LoadJabChildFile(BinaryReader? reader, JabHeader? header, string? jabName, ref string? lastChildRelativePath) =>
        LoadJabChildFile(reader, header, jabName, Encoding.UTF8, ref lastChildRelativePath);

    /// <summary>Reads the next entry, whose path may share the start of the previous one.</summary>
    /// <param name="onUnknownSuffix">Called at an unknown suffix, with the stream's position; the suffix is then ignored. Null throws.</param>
    public static JabChildFile? LoadJabChildFile(
        BinaryReader? reader, JabHeader? header, string? jabName, Encoding encoding, ref string? lastChildRelativePath, Action<long>? onUnknownSuffix = null)
    {
        // Returns before a byte is read, so the stream does not move.
        if (reader == null || header == null || JabChildFile.Create(jabName) is not { } child)
            return null;
        var shared = reader.ReadByte();
        var suffix = reader.ReadByte();
        var path = ReadText(reader, encoding);
        var isKnown = suffix < Suffixes.Count;
        if (!isKnown && onUnknownSuffix is null)
            throw new JabChildFileParseException(jabName!, suffix, reader.BaseStream.Position);
        if (!isKnown)
            onUnknownSuffix!(reader.BaseStream.Position);
        // With the previous path "ui/main.asset", shared 3, text "shop" and suffix 1, the result
        // is "ui/shop.asset".
        if (lastChildRelativePath?.Length >= shared)
            path = lastChildRelativePath[..shared] + path;
        path += isKnown ? Suffixes[suffix] : "";

        child.DataLocalOffset = reader.ReadUInt32();
        child.Size = reader.ReadInt32();
        if (header.Compress)
            child.UncSize = reader.ReadInt32();
        child.Time = reader.ReadDouble();
        // Tests the finished path, so this has to follow the joining of shared start, text and
        // suffix.
        if (header.Version >= 4 && path.EndsWith(CheckedSuffix, StringComparison.Ordinal))
            child.Crc = reader.ReadUInt32();
        // Kept without the header's prefix, because the next entry's shared count refers to the
        // relative path.
        lastChildRelativePath = path;
        child.Path = header.Prefix + path;
        return child;
    }

    /// <summary>Decompresses a patch description, whose first byte is stored inverted; also restores that byte in the array.</summary>
    public static byte[]? DecompressDesc(byte[]? bytes)
    {
        if (bytes is not { Length: > 0 })
            return null;
        bytes[0] = (byte)~bytes[0];
        using var inflater = new ZLibStream(new MemoryStream(bytes, false), CompressionMode.Decompress);
        using var expanded = new MemoryStream();
        inflater.CopyTo(expanded);
        return expanded.ToArray();
    }

    /// <summary>
    /// Used for its effect on the array: the unpacked bytes are dropped and the first byte stays
    /// restored. An array that is null, empty or starts with 0 is left alone.
    /// </summary>
    public static void DecodeDescBin(string? name, byte[]? bytes)
    {
        if (bytes is [not 0, ..])
            DecompressDesc(bytes);
    }

    /// <summary>
    /// The length prefix counts encoded bytes, not characters. A text cut short by the end of the
    /// stream throws.
    /// </summary>
    private static string ReadText(BinaryReader reader, Encoding encoding)
    {
        var bytes = new byte[reader.ReadUInt16()];
        reader.BaseStream.ReadExactly(bytes);
        return encoding.GetString(bytes);
    }
}
