using QV.Core.Logs;

namespace QV.Core.Utils;

/// <summary>Folders and files: making, reading, moving, listing, naming and telling them apart.</summary>
public static partial class UtilsIo
{
    public const string TEXT_FILE_EXT = ".txt";
    public const string BINARY_FILE_EXT_0 = ".byte";
    public const string BINARY_FILE_EXT_1 = ".bytes";
    public const string BINARY_FILE_EXT_2 = ".bin";
    public const string SPRITE_ATLAS_EXT = ".spriteatlas";
    public const string AB_DEFAUAT_EXT = ".ab";
    public const string SCENE_EXT = ".scene";

    /// <summary>Pairs of caption and extensions for a file browser.</summary>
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

    /// <summary>The folder that project paths ("Assets/...") are measured from.</summary>
    public static string AppRootDir => Engine.Folders.Installed.Replace('\\', '/');

    public static void Init()
    {
        if (Interlocked.Exchange(ref _initialized, 1) == 0)
            Logger.LInfo("UtilsIo::Init():AppRootDir:" + AppRootDir);
    }

    /// <summary>Makes a folder with every missing level; what lies inside a package is left alone.</summary>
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

    /// <summary>Writes a whole text; a failure leaves the old file as it was.</summary>
    public static bool WriteTxtFile(string? file, string? content, bool existCheck = false)
    {
        if (string.IsNullOrEmpty(file) || string.IsNullOrEmpty(content))
            return false;
        var beside = $"{file}.{Guid.NewGuid():N}.new";
        try
        {
            File.WriteAllText(beside, content);
            File.Move(beside, file, true);
        }
        finally
        {
            File.Delete(beside);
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

    /// <summary>Moves a file; without force an existing target stays, and that counts as done.</summary>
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
