using System.IO.Compression;
using System.Text;
using QV.Core.IO.Data;
using QV.Core.IO.Protocol.Data;

namespace QV.Core.Utils;

/// <summary>Reads JAB packs: many files in one, each perhaps compressed.</summary>
public static partial class UtilsJab
{
    /// <summary>The endings that <see cref="JabFileSuffix"/> numbers.</summary>
    public static readonly IReadOnlyList<string> Suffixes = ["", ".asset", ".asset.manifest", ".prefab.asset", ".prefab.asset.manifest", ".manifest"];

    /// <summary>Only files with this ending carry a fingerprint.</summary>
    public const string CheckedSuffix = ".asset";

    public static JabHeader? LoadHeader(BinaryReader? iReader) => LoadHeader(iReader, Encoding.UTF8);

    public static JabHeader? LoadHeader(BinaryReader? iReader, Encoding iEncoding)
    {
        if (iReader == null)
            return null;
        var version = iReader.ReadByte();
        var compress = version >= 2 && iReader.ReadByte() != 0;
        var header = JabHeader.Create(version, compress, iReader.ReadUInt32(), iReader.ReadUInt32());
        if (version >= 3 && ReadText(iReader, iEncoding) is { Length: > 0 } prefix)
            header.Prefix = prefix.EndsWith('/') ? prefix : prefix + "/";
        return header;
    }

    public static JabChildFile? LoadJabChildFile(BinaryReader? iReader, JabHeader? iHeader, string? iJabName, ref string? oLastChildRelativePath) =>
        LoadJabChildFile(iReader, iHeader, iJabName, Encoding.UTF8, ref oLastChildRelativePath);

    /// <summary>The next entry; its path begins like that of the entry before.</summary>
    /// <param name="iOnUnknownSuffix">Called with an unknown ending and its position; the entry is then read without it. If none is given, the entry can't be read.</param>
    public static JabChildFile? LoadJabChildFile(
        BinaryReader? iReader, JabHeader? iHeader, string? iJabName, Encoding iEncoding, ref string? oLastChildRelativePath, Action<long>? iOnUnknownSuffix = null)
    {
        if (iReader == null || iHeader == null || JabChildFile.Create(iJabName) is not { } child)
            return null;
        var shared = iReader.ReadByte();
        var suffix = iReader.ReadByte();
        var path = ReadText(iReader, iEncoding);
        var isKnown = suffix < Suffixes.Count;
        if (!isKnown && iOnUnknownSuffix is null)
            throw new JabChildFileParseException(iJabName!, suffix, iReader.BaseStream.Position);
        if (!isKnown)
            iOnUnknownSuffix!(iReader.BaseStream.Position);
        if (oLastChildRelativePath?.Length >= shared)
            path = oLastChildRelativePath[..shared] + path;
        path += isKnown ? Suffixes[suffix] : "";

        child.DataLocalOffset = iReader.ReadUInt32();
        child.Size = iReader.ReadInt32();
        if (iHeader.Compress)
            child.UncSize = iReader.ReadInt32();
        child.Time = iReader.ReadDouble();
        if (iHeader.Version >= 4 && path.EndsWith(CheckedSuffix, StringComparison.Ordinal))
            child.Crc = iReader.ReadUInt32();
        oLastChildRelativePath = path;
        child.Path = iHeader.Prefix + path;
        return child;
    }

    /// <summary>Expands a patch description, whose first byte is stored complemented; the array gets that byte back.</summary>
    public static byte[]? DecompressDesc(byte[]? iBytes)
    {
        if (iBytes is not { Length: > 0 })
            return null;
        iBytes[0] = (byte)~iBytes[0];
        using var inflater = new ZLibStream(new MemoryStream(iBytes, false), CompressionMode.Decompress);
        using var expanded = new MemoryStream();
        inflater.CopyTo(expanded);
        return expanded.ToArray();
    }

    public static void DecodeDescBin(string? iName, byte[]? iBytes)
    {
        if (iBytes is [not 0, ..])
            DecompressDesc(iBytes);
    }

    private static string ReadText(BinaryReader reader, Encoding encoding)
    {
        var bytes = new byte[reader.ReadUInt16()];
        reader.BaseStream.ReadExactly(bytes);
        return encoding.GetString(bytes);
    }
}
