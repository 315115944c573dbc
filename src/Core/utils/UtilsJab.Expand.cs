using System.Diagnostics;
using System.IO.Compression;
using System.Text;
using QV.Core.IO.Data;
using QV.Core.Logs;

namespace QV.Core.Utils;

public static partial class UtilsJab
{
    private const int ReadAhead = 1 << 15;

    /// <summary>Extracts a pack into a folder; logs errors and returns false.</summary>
    public static bool Decode(string? jabFilePath, string? targetFolder, int bufferSize)
    {
        try
        {
            return Decode(jabFilePath, targetFolder, Encoding.UTF8, bufferSize);
        }
        catch (Exception error)
        {
            Logger.Fatal($"UtilsJab::Decode():Failed!(File:{jabFilePath}\n  Exception:{error.GetType().Name}\n  Message:{error.Message}\n  StackTrace:{error.StackTrace}");
            return false;
        }
    }

    public static bool Decode(string? jabFilePath, string? targetFolder, Encoding encoding, int bufferSize)
    {
        if (!File.Exists(jabFilePath))
        {
            Logger.Error($"UtilsJab::Decode():解压Jab文件不存在!(File:{jabFilePath})");
            return false;
        }
        using var pack = new FileStream(jabFilePath, FileMode.Open, FileAccess.Read, FileShare.Read, ReadAhead);
        return Decode(pack, UtilsIo.GetFileName(jabFilePath, true), targetFolder, encoding, bufferSize);
    }

    /// <summary>Extracts a pack and closes its stream; stops at the first bad entry.</summary>
    /// <param name="onChild">Called with each file before it is extracted.</param>
    /// <param name="onUnknownSuffix">Called at an unknown suffix, with the stream's position; the suffix is then ignored. Null throws.</param>
    public static bool Decode(
        Stream? stream, string? jabName, string? targetFolder, Encoding encoding, int bufferSize, Action<JabChildFile>? onChild = null, Action<long>? onUnknownSuffix = null)
    {
        if (stream == null || string.IsNullOrEmpty(jabName) || string.IsNullOrEmpty(targetFolder))
            return false;
        var start = Stopwatch.GetTimestamp();
        if (!UtilsIo.CheckAndCreateDirByFullDir(targetFolder))
        {
            Logger.Error($"UtilsJab::Decode():UtilsIo.CheckAndCreateDirByFullDir() Failed!(JabName:{jabName} Dir:{targetFolder})");
            return false;
        }
        using var reader = new BinaryReader(stream);
        if (bufferSize > 0 && ExpandAll(reader, jabName, targetFolder, encoding, new byte[bufferSize], onChild, onUnknownSuffix))
            return true;
        var time = UtilsTime.ConvertToDisplayTime((long)Stopwatch.GetElapsedTime(start).TotalMilliseconds, false, 2);
        Logger.Error($"JAB({jabName})::解包失败!(+ {time})");
        return false;
    }

    private static bool ExpandAll(
        BinaryReader reader, string name, string folder, Encoding encoding, byte[] buffer, Action<JabChildFile>? onChild, Action<long>? onUnknownSuffix)
    {
        var pack = reader.BaseStream;
        pack.Position = 0;
        var header = LoadHeader(reader)!;
        string? last = "";
        for (uint index = 0; index < header.ChildCount; index++)
        {
            var child = LoadJabChildFile(reader, header, name, encoding, ref last, onUnknownSuffix);
            if (child is not { Valid: true } || !LiesInside(folder, child.Path!))
            {
                Logger.Error($"UtilsJab::Decode():LoadJabChildFile() Failed!(JabName:{name} Dir:{folder} Child:{index}/{header.ChildCount})");
                return false;
            }
            onChild?.Invoke(child);
            var next = pack.Position;
            pack.Position = header.DataSectionGOffset + child.DataLocalOffset;
            if (!ExpandChild(pack, header, child, folder.EndsWith('/') ? folder + child.Path : $"{folder}/{child.Path}", buffer))
                return false;
            pack.Position = next;
        }
        return true;
    }

    private static bool ExpandChild(Stream pack, JabHeader header, JabChildFile child, string target, byte[] buffer)
    {
        var folder = target[..target.LastIndexOf('/')];
        if (!UtilsIo.CheckAndCreateDirByFullDir(folder))
        {
            Logger.Error($"ExpendStream():UtilsIo.CheckAndCreateDirByFullDir() Failed!(Dir:{folder})");
            return false;
        }

        // The data can be complete although the end of its compressed stream is missing.
        var whole = !header.Compress || pack.Position + child.Size <= pack.Length;
        long expected = header.Compress ? child.UncSize : child.Size;
        using (var file = new FileStream(target, FileMode.Create, FileAccess.Write, FileShare.Read, 1))
        {
            using var inflater = header.Compress ? new ZLibStream(pack, CompressionMode.Decompress, true) : null;
            var source = inflater ?? pack;
            for (var left = expected; left > 0;)
            {
                // Always fills the buffer: writes of odd sizes are slower.
                var wanted = (int)Math.Min(left, buffer.Length);
                var read = source.ReadAtLeast(buffer.AsSpan(0, wanted), wanted, throwOnEndOfStream: false);
                // The check of the file's length below detects a truncated pack.
                if (read == 0)
                    break;
                UtilsIo.WriteToFile(file, buffer, read, true);
                left -= read;
            }
            // A compressed stream verifies its checksum only when it is read to the end.
            if (expected > 0)
                inflater?.ReadByte();
        }
        return Check(child, target, expected) && whole;
    }

    private static bool Check(JabChildFile child, string target, long expected)
    {
        var sum = UtilsIo.GenerateCRCByFile(target, out var size);
        if (size != expected)
            Logger.Error($"ExpendStream():Child file size is not match!!(Jab:{child.JabName} Child:{target} Size:{expected}/{size})");
        var same = !child.CrcValid || sum == child.Crc;
        if (!same)
            Logger.Error($"ExpendStream():Child file crc is not match!!(Jab:{child.JabName} Child:{target} Crc:{child.Crc}/{sum})");
        return same && size == expected;
    }

    /// <summary>Whether an untrusted path refers to a file inside a folder, on any operating system.</summary>
    public static bool LiesInside(string folder, string path)
    {
        if (path == "" || path.AsSpan().IndexOfAny("\\:\0") >= 0 || path.StartsWith('/') || path.EndsWith('/') || path.Split('/').Contains(".."))
            return false;
        var root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) + Path.DirectorySeparatorChar;
        return Path.GetFullPath(Path.Combine(root, path)).StartsWith(root, StringComparison.Ordinal);
    }
}
