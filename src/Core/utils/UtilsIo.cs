using QV.Core.Logs;

namespace QV.Core.Utils;

/// <summary>Helpers for files and folders, their paths and their types.</summary>
public static partial class UtilsIo
{
    public const string TEXT_FILE_EXT = ".txt";
    public const string BINARY_FILE_EXT_0 = ".byte";
    public const string BINARY_FILE_EXT_1 = ".bytes";
    public const string BINARY_FILE_EXT_2 = ".bin";
    public const string SPRITE_ATLAS_EXT = ".spriteatlas";
    public const string AB_DEFAUAT_EXT = ".ab";
    public const string SCENE_EXT = ".scene";

    /// <summary>Alternating captions and extensions for a file dialog.</summary>
    public static readonly string[] FileDefaultExtensions =
    [
        "All Files", "*",
        "Plist Files", "plist",
        "Image files", "png,jpg,jpeg",
        "Json/Txt/Xml/Plist files", "txt,bytes,asset,json,xml,plist,strings",
        "CSharp&C", "cs,c,cpp,m,mm,h,hpp",
        "Lib&Framework", "dll,so,aar",
        "Bundles", "bundle",
    ];

    private static int _initialized;

    /// <summary>The folder that project paths ("Assets/...") are relative to.</summary>
    public static string AppRootDir => Engine.Folders.Installed.Replace('\\', '/');

    public static void Init()
    {
        if (Interlocked.Exchange(ref _initialized, 1) == 0)
            Logger.LInfo("UtilsIo::Init():AppRootDir:" + AppRootDir);
    }

    /// <summary>Creates a folder and its missing parents; a path inside a package counts as existing.</summary>
    public static bool CheckAndCreateDirByFullDir(string? folder)
    {
        if (string.IsNullOrEmpty(folder))
        {
            Logger.Error("UtilsIo::CheckAndCreateDirByFullDir():The dir is null or empty!");
            return false;
        }
        return folder.StartsWith("jar:file://", StringComparison.Ordinal)
            || folder.Contains("/base.apk!/", StringComparison.Ordinal)
            || folder.Contains("/base.apk/", StringComparison.Ordinal)
            || CheckAndCreateDir(folder);
    }

    private static bool CheckAndCreateDir(string folder)
    {
        try
        {
            return Directory.CreateDirectory(folder).Exists;
        }
        catch (Exception error)
        {
            Logger.Fatal($"UtilsIo():CheckAndCreateDir():{error.GetType().Name} - {error.Message} \n {error.StackTrace}");
            return false;
        }
    }

    /// <summary>Writes the first bytes of a buffer.</summary>
    public static bool WriteToFile(Stream? stream, byte[]? bytes, int length, bool flush = false)
    {
        if (stream == null)
            return false;
        if (bytes is { Length: > 0 })
        {
            stream.Write(bytes, 0, length);
            if (flush)
                stream.Flush();
        }
        return true;
    }

    /// <summary>Writes a text file; if that fails, the old file is unchanged.</summary>
    public static bool WriteTxtFile(string? file, string? content, bool existCheck = false)
    {
        if (string.IsNullOrEmpty(file) || string.IsNullOrEmpty(content))
            return false;
        var temporary = $"{file}.{Guid.NewGuid():N}.new";
        try
        {
            File.WriteAllText(temporary, content);
            File.Move(temporary, file, true);
        }
        finally
        {
            File.Delete(temporary);
        }
        return true;
    }

    public static bool DeleteFile(string? file)
    {
        if (string.IsNullOrEmpty(file) || !File.Exists(file))
            return true;
        File.Delete(file);
        return !File.Exists(file);
    }

    public static long GetFileSize(string? filePath) => File.Exists(filePath) ? new FileInfo(filePath).Length : 0;

    /// <summary>Moves a file; without force, an existing target is kept and counts as success.</summary>
    public static bool MoveFile(string? source, string? target, bool force = false)
    {
        if (!File.Exists(source) || string.IsNullOrEmpty(target))
            return false;
        if (!force && File.Exists(target))
            return true;
        File.Move(source, target, force);
        return File.Exists(target);
    }
}
