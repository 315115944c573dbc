using System.Collections;
using ICSharpCode.SharpZipLib.Zip;
using QV.Core.Utils;

/// <summary>Packs folders into ZIP archives and unpacks them, all at once or one file per frame. The game doesn't use this.</summary>
public static class ZipTool
{
    private const int BufferSize = 2048;

    public delegate void Progress(int total, int count);

    /// <param name="fileIgnoreList">Whole paths.</param>
    /// <param name="dirIgnoreList">Has no effect: no folder is skipped.</param>
    public static void ZipDirectory(
        string filePath, string zipPath, int level, string? password, List<string>? fileIgnoreList = null, List<string>? dirIgnoreList = null)
    {
        try
        {
            using var stream = new ZipOutputStream(File.Create(zipPath));
            stream.SetLevel(level);
            stream.Password = string.IsNullOrEmpty(password) ? null : password;
            ZipSub(filePath, "", stream, fileIgnoreList, dirIgnoreList);
        }
        catch (Exception failure)
        {
            Log.Error("Exception during processing " + failure);
        }
    }

    public static void ZipSub(string directoryPath, string dirName, ZipOutputStream stream, List<string>? fileIgnoreList, List<string>? dirIgnoreList)
    {
        foreach (var folder in Directory.EnumerateDirectories(directoryPath))
            ZipSub(folder, $"{dirName}/{Path.GetFileName(folder)}", stream, fileIgnoreList, dirIgnoreList);
        foreach (var file in Directory.EnumerateFiles(directoryPath))
        {
            // The archive itself may be in this folder.
            if (fileIgnoreList?.Contains(file) == true || file.EndsWith(".zip", StringComparison.Ordinal))
                continue;
            stream.PutNextEntry(new ZipEntry(ZipEntry.CleanName($"{dirName}/{Path.GetFileName(file)}")) { DateTime = DateTime.Now });
            stream.Write(File.ReadAllBytes(file));
            stream.CloseEntry();
        }
    }

    public static void UnZip(string zipPath, string writePath, string? password, Action? callback = null, Progress? onProgress = null)
    {
        for (var steps = Unpack(zipPath, writePath, password, null, onProgress); steps.MoveNext();) { }
        callback?.Invoke();
    }

    /// <summary>The number of entries.</summary>
    public static long GettZipSize(string filePath)
    {
        using var archive = new ZipFile(filePath);
        return archive.Count;
    }

    /// <summary>Unpacks one entry per frame; a failure is reported, and the next entries follow.</summary>
    public static IEnumerator UnZipByRoutine(
        string zipPath, string writePath, string? password, Action? callback = null, Action? failCallback = null, Progress? onProgress = null)
    {
        // A routine that is stopped closes the archive, too.
        using var steps = Unpack(zipPath, writePath, password, failCallback ?? (() => { }), onProgress);
        while (steps.MoveNext())
            yield return null;
        callback?.Invoke();
        yield return null;
    }

    private static IEnumerator<object?> Unpack(string zipPath, string writePath, string? password, Action? onFailure, Progress? progress)
    {
        using var archive = new ZipFile(zipPath) { Password = string.IsNullOrEmpty(password) ? null : password };
        Directory.CreateDirectory(writePath);
        var count = 0;
        foreach (ZipEntry entry in archive)
        {
            if (Target(writePath, entry) is { } place)
                try
                {
                    Directory.CreateDirectory(entry.IsDirectory ? place : Path.GetDirectoryName(place)!);
                    if (!entry.IsDirectory)
                    {
                        Write(archive, entry, place);
                        progress?.Invoke((int)archive.Count, ++count);
                    }
                }
                catch (Exception failure) when (onFailure is not null)
                {
                    Log.Error($"'{entry.Name}' can't be unpacked: {failure.Message}");
                    onFailure();
                }
            yield return null;
        }
    }

    private static void Write(ZipFile archive, ZipEntry entry, string file)
    {
        using var source = archive.GetInputStream(entry);
        using var target = File.Create(file);
        source.CopyTo(target, BufferSize);
    }

    // Null for names that lead out of the target folder.
    private static string? Target(string folder, ZipEntry entry)
    {
        var name = entry.Name.Replace('\\', '/').TrimEnd('/');
        return UtilsJab.LiesInside(folder, name) ? Path.Combine(folder, name) : null;
    }
}
