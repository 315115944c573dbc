using System.IO.Compression;
using System.Text;
using QV.Core.Utils;

namespace Authoring.Packs;

/// <summary>Writes files into a JAB pack.</summary>
public static class PackWriter
{
    /// <summary>Packs everything in a folder, and returns the number of files.</summary>
    public static int Write(string folder, string pack, string prefix = "", byte version = 4, bool compress = true)
    {
        var paths = Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/'));
        return Write(folder, [.. paths.Order(StringComparer.Ordinal)], pack, prefix, version, compress);
    }

    /// <param name="paths">The files to pack, from the folder on and with "/".</param>
    public static int Write(string folder, string[] paths, string pack, string prefix = "", byte version = 4, bool compress = true)
    {
        // The table comes first in the pack but needs the sizes, so both are collected separately.
        using var table = new MemoryStream();
        var dataFile = pack + ".data";
        using (var data = new FileStream(dataFile, FileMode.Create, FileAccess.ReadWrite, FileShare.None, 1 << 16, FileOptions.DeleteOnClose))
        {
            using var entries = new BinaryWriter(table, Encoding.UTF8, true);
            var last = "";
            foreach (var path in paths)
            {
                var offset = checked((uint)data.Position);
                var file = Path.Combine(folder, path);
                Append(file, data, compress);
                WriteEntry(entries, file, path, last, offset, checked((int)(data.Position - offset)), version, compress);
                last = path;
            }
            entries.Flush();

            using var writer = new BinaryWriter(File.Create(pack + ".new"));
            writer.Write(version);
            if (version >= 2)
                writer.Write(compress);
            var start = Encoding.UTF8.GetBytes(prefix);
            var headerLength = (version >= 2 ? 10 : 9) + (version >= 3 ? 2 + start.Length : 0);
            writer.Write(checked((uint)(headerLength + table.Length)));
            writer.Write((uint)paths.Length);
            if (version >= 3)
            {
                writer.Write(checked((ushort)start.Length));
                writer.Write(start);
            }
            writer.Flush();
            table.WriteTo(writer.BaseStream);
            data.Position = 0;
            data.CopyTo(writer.BaseStream);
        }
        File.Move(pack + ".new", pack, true);
        return paths.Length;
    }

    private static void Append(string file, Stream data, bool compress)
    {
        using var source = File.OpenRead(file);
        using var deflater = compress ? new ZLibStream(data, CompressionLevel.Optimal, true) : null;
        source.CopyTo(deflater ?? data);
    }

    private static void WriteEntry(BinaryWriter entries, string file, string path, string last, uint offset, int size, byte version, bool compress)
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
        if (compress)
            entries.Write(checked((int)length));
        entries.Write((double)new DateTimeOffset(File.GetLastWriteTimeUtc(file)).ToUnixTimeMilliseconds());
        if (version >= 4 && path.EndsWith(UtilsJab.CheckedSuffix, StringComparison.Ordinal))
            entries.Write(fingerprint);
    }
}
