using System.IO.Compression;
using System.Text;
using QV.Core.Utils;

namespace Authoring.Publish;

/// <summary>Writes files into a JAB pack, each compressed by itself.</summary>
public static class PackWriter
{
    private const byte Version = 4;
    private const int HeaderLength = 12;

    /// <param name="paths">The files to pack, from the folder on and with "/".</param>
    public static void Write(string folder, IReadOnlyCollection<string> paths, string pack)
    {
        // The table comes first in the pack but needs the sizes, so both are collected separately.
        var (table, data) = (new MemoryStream(), new MemoryStream());
        var entries = new BinaryWriter(table);
        var last = "";
        foreach (var path in paths)
        {
            var offset = (uint)data.Position;
            var file = Path.Combine(folder, path);
            Append(file, data);
            WriteEntry(entries, file, path, last, offset, (int)(data.Position - offset));
            last = path;
        }

        using var writer = new BinaryWriter(File.Create(pack));
        writer.Write(Version);
        writer.Write(true);
        writer.Write((uint)(HeaderLength + table.Length));
        writer.Write(paths.Count);
        // Nothing is put before all paths.
        writer.Write((ushort)0);
        table.WriteTo(writer.BaseStream);
        data.WriteTo(writer.BaseStream);
    }

    private static void Append(string file, Stream data)
    {
        using var source = File.OpenRead(file);
        using var deflater = new ZLibStream(data, CompressionLevel.Optimal, leaveOpen: true);
        source.CopyTo(deflater);
    }

    private static void WriteEntry(BinaryWriter entries, string file, string path, string last, uint offset, int size)
    {
        var suffix = Enumerable.Range(0, UtilsJab.Suffixes.Count)
            .Where(code => path.EndsWith(UtilsJab.Suffixes[code], StringComparison.Ordinal))
            .MaxBy(code => UtilsJab.Suffixes[code].Length);
        var stem = path[..^UtilsJab.Suffixes[suffix].Length];
        var shared = Math.Min(byte.MaxValue, stem.AsSpan().CommonPrefixLength(last));
        if (shared > 0 && char.IsHighSurrogate(stem[shared - 1]))
            shared--;
        var name = Encoding.UTF8.GetBytes(stem[shared..]);
        entries.Write((byte)shared);
        entries.Write((byte)suffix);
        entries.Write(checked((ushort)name.Length));
        entries.Write(name);
        entries.Write(offset);
        entries.Write(size);
        var fingerprint = UtilsIo.GenerateCRCByFile(file, out var length);
        entries.Write(checked((int)length));
        entries.Write((double)new DateTimeOffset(File.GetLastWriteTimeUtc(file)).ToUnixTimeMilliseconds());
        if (path.EndsWith(UtilsJab.CheckedSuffix, StringComparison.Ordinal))
            entries.Write(fingerprint);
    }
}
