using System.Diagnostics;
using System.IO.Compression;
using System.Text;
using QV.Core.IO.Data;
using QV.Core.Logs;

namespace QV.Core.Utils;

public static partial class UtilsJab
{
    private const int ReadAhead = 1 << 15;

    /// <summary>Expands a pack into a folder; whatever is wrong with it ends in the log and in false.</summary>
    public static bool Decode(string? iJabFilePath, string? iDecodeDir, int iBufferSize)
    {
        try
        {
            return Decode(iJabFilePath, iDecodeDir, Encoding.UTF8, iBufferSize);
        }
        catch (Exception error)
        {
            Logger.Fatal($"UtilsJab::Decode():Failed!(File:{iJabFilePath}\n  Exception:{error.GetType().Name}\n  Message:{error.Message}\n  StackTrace:{error.StackTrace}");
            return false;
        }
    }

    public static bool Decode(string? iJabFilePath, string? iDecodeDir, Encoding iEncoding, int iBufferSize)
    {
        if (!File.Exists(iJabFilePath))
        {
            Logger.Error($"UtilsJab::Decode():解压Jab文件不存在!(File:{iJabFilePath})");
            return false;
        }
        using var pack = new FileStream(iJabFilePath, FileMode.Open, FileAccess.Read, FileShare.Read, ReadAhead);
        return Decode(pack, UtilsIo.GetFileName(iJabFilePath, true), iDecodeDir, iEncoding, iBufferSize);
    }

    /// <summary>Expands a pack and closes its stream; the first bad entry ends the work.</summary>
    /// <param name="iOnChild">Called with each file before it is expanded.</param>
    public static bool Decode(Stream? iStream, string? iJabName, string? iDecodeDir, Encoding iEncoding, int iBufferSize, Action<JabChildFile>? iOnChild = null)
    {
        if (iStream == null || string.IsNullOrEmpty(iJabName) || string.IsNullOrEmpty(iDecodeDir))
            return false;
        var start = Stopwatch.GetTimestamp();
        if (!UtilsIo.CheckAndCreateDirByFullDir(iDecodeDir))
        {
            Logger.Error($"UtilsJab::Decode():UtilsIo.CheckAndCreateDirByFullDir() Failed!(JabName:{iJabName} Dir:{iDecodeDir})");
            return false;
        }
        using var reader = new BinaryReader(iStream);
        if (iBufferSize > 0 && ExpandAll(reader, iJabName, iDecodeDir, iEncoding, new byte[iBufferSize], iOnChild))
            return true;
        var time = UtilsTime.ConvertToDisplayTime((long)Stopwatch.GetElapsedTime(start).TotalMilliseconds, false, 2);
        Logger.Error($"JAB({iJabName})::解包失败!(+ {time})");
        return false;
    }

    private static bool ExpandAll(BinaryReader reader, string name, string folder, Encoding encoding, byte[] buffer, Action<JabChildFile>? onChild)
    {
        var pack = reader.BaseStream;
        pack.Position = 0;
        var header = LoadHeader(reader)!;
        string? last = "";
        for (uint index = 0; index < header.ChildCount; index++)
        {
            var child = LoadJabChildFile(reader, header, name, encoding, ref last);
            if (child is not { Valid: true } || !LiesInside(folder, child.Path!))
            {
                Logger.Error($"UtilsJab::Decode():LoadJabChildFile() Failed!(JabName:{name} Dir:{folder} Child:{index}/{header.ChildCount})");
                return false;
            }
            header.AddChild(child);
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
                // Always a full buffer: a file that grows by odd pieces takes longer to write.
                var wanted = (int)Math.Min(left, buffer.Length);
                var read = source.ReadAtLeast(buffer.AsSpan(0, wanted), wanted, throwOnEndOfStream: false);
                // A pack that is cut short shows in the file's length below.
                if (read == 0)
                    break;
                UtilsIo.WriteToFile(file, buffer, read, true);
                left -= read;
            }
            // Only at its end does a compressed stream compare its own checksum.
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

    /// <summary>Whether a path that came from outside names a file in a folder, on any system.</summary>
    public static bool LiesInside(string folder, string path)
    {
        if (path == "" || path.AsSpan().IndexOfAny("\\:\0") >= 0 || path.StartsWith('/') || path.EndsWith('/') || path.Split('/').Contains(".."))
            return false;
        var root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) + Path.DirectorySeparatorChar;
        return Path.GetFullPath(Path.Combine(root, path)).StartsWith(root, StringComparison.Ordinal);
    }
}
