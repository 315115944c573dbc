using System.Globalization;

/// <summary>Reads, writes, moves and downloads whole files.</summary>
public partial class FileTool
{
    public const ulong fileSizeKB = 1 << 10;
    public const ulong fileSizeKBLimit = 1000;
    public const ulong fileSizeMB = 1 << 20;
    public const ulong fileSizeMBLimit = 1000 * fileSizeKBLimit;
    public const ulong fileSizeGB = 1 << 30;
    public const ulong fileSizeGBLimit = 1000 * fileSizeMBLimit;

    /// <summary>A file and the folder that it is to be copied into.</summary>
    public readonly record struct FileCopyVO(string sourceFilePath, string destFolderPath);

    /// <summary>The bytes of a file; a missing one is logged and returns null.</summary>
    public static byte[]? Read(string path)
    {
        if (File.Exists(path))
            return File.ReadAllBytes(path);
        Log.Error("不存在的文件路径: " + path);
        return null;
    }

    /// <summary>Reads in the background and calls back on the main thread; with null when the file is missing.</summary>
    public static void ReadAsync(string path, Action<byte[]?> callback)
    {
        if (File.Exists(path))
            Engine.Background.Run(() => File.ReadAllBytes(path), task => callback(task.GetAwaiter().GetResult()));
        else
            callback(null);
    }

    public static void WriteAsync(string path, byte[] bytes, Action? callback = null) => Engine.Background.Run(() => Write(path, bytes, FileMode.Create), task =>
    {
        task.GetAwaiter().GetResult();
        callback?.Invoke();
    });

    public static void CreateFile(string path) => Write(path, [], FileMode.Create);

    public static void Write(string path, byte[] bytes, FileMode fileMode)
    {
        CreateDirectory(Path.GetDirectoryName(path)!);
        using var file = new FileStream(path, fileMode, FileAccess.Write);
        file.Write(bytes);
    }

    public static void Write(string path, string text, FileMode fileMode) => Write(path, System.Text.Encoding.UTF8.GetBytes(text), fileMode);

    public static void CreateDirectory(string path) => Directory.CreateDirectory(path);

    /// <summary>Copies a folder without its .meta files, which only editors need.</summary>
    public static void CopyFolder(string sourcePath, string targetPath)
    {
        if (!Directory.Exists(sourcePath))
        {
            Log.Error("原文件夹不存在:" + sourcePath);
            return;
        }
        var files = new List<FileCopyVO>();
        GetCopyFileList(sourcePath, targetPath, files);
        foreach (var (file, folder) in files)
            File.Copy(file, Path.Combine(folder, Path.GetFileName(file)), overwrite: true);
    }

    /// <summary>Lists what <see cref="CopyFolder"/> would copy, and creates the folders for it.</summary>
    public static void GetCopyFileList(string sourcePath, string targetPath, List<FileCopyVO> files)
    {
        CreateDirectory(targetPath);
        foreach (var file in Directory.EnumerateFiles(sourcePath))
            if (Path.GetExtension(file) != ".meta")
                files.Add(new(file, targetPath));
        foreach (var folder in Directory.EnumerateDirectories(sourcePath))
            if (Path.GetFileName(folder) != ".idea")
                GetCopyFileList(folder, Path.Combine(targetPath, Path.GetFileName(folder)), files);
    }

    public static void CopyFile(string sourcePath, string targetPath)
    {
        if (!File.Exists(sourcePath))
        {
            Log.Error("原文件不存在:" + sourcePath);
            return;
        }
        CreateDirectory(targetPath);
        File.Copy(sourcePath, Path.Combine(targetPath, Path.GetFileName(sourcePath)), overwrite: true);
    }

    /// <summary>Empties a folder.</summary>
    public static void CleanDirectory(string directory)
    {
        if (!Directory.Exists(directory))
            return;
        foreach (var folder in Directory.GetDirectories(directory))
            Directory.Delete(folder, recursive: true);
        foreach (var file in Directory.GetFiles(directory))
            File.Delete(file);
    }

    public static void DeleteFolder(string sourcePath)
    {
        if (Directory.Exists(sourcePath))
            Directory.Delete(sourcePath, recursive: true);
        else
            Log.Warning("要删除的文件夹不存在:" + sourcePath);
    }

    /// <summary>Deletes a file and then calls back; a missing one does neither.</summary>
    public static void DeleteFile(string path, Action? callback = null)
    {
        if (!File.Exists(path))
            return;
        File.Delete(path);
        callback?.Invoke();
    }

    // What couldn't be copied stays where it is.
    public static void CutFolder(string sourcePath, string targetPath)
    {
        CopyFolder(sourcePath, targetPath);
        DeleteFolder(sourcePath);
    }

    public static void CutFile(string sourcePath, string targetPath)
    {
        CopyFile(sourcePath, targetPath);
        DeleteFile(sourcePath);
    }

    /// <summary>A size such as "1.50KB", truncated to two decimals.</summary>
    public static string GetFileSizeStr(ulong length)
    {
        var (unit, name) = length >= fileSizeGBLimit ? (fileSizeGB, "GB") : length < fileSizeMBLimit ? (fileSizeKB, "KB") : (fileSizeMB, "MB");
        var hundredths = (ulong)((UInt128)length * 100 / unit);
        return string.Create(CultureInfo.InvariantCulture, $"{hundredths / 100}.{hundredths % 100:00}{name}");
    }
}
