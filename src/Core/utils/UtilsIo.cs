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
    public static bool CheckAndCreateDirByFullDir(string? iDir)
    {
        if (string.IsNullOrEmpty(iDir))
        {
            Logger.Error("UtilsIo::CheckAndCreateDirByFullDir():The dir is null or empty!");
            return false;
        }
        return iDir.StartsWith("jar:file://", StringComparison.Ordinal)
            || iDir.Contains("/base.apk!/", StringComparison.Ordinal)
            || iDir.Contains("/base.apk/", StringComparison.Ordinal)
            || CheckAndCreateDir(iDir);
    }

    private static bool CheckAndCreateDir(string iDir)
    {
        try
        {
            return Directory.CreateDirectory(iDir).Exists;
        }
        catch (Exception error)
        {
            Logger.Fatal($"UtilsIo():CheckAndCreateDir():{error.GetType().Name} - {error.Message} \n {error.StackTrace}");
            return false;
        }
    }

    /// <summary>Writes the first bytes of a buffer.</summary>
    public static bool WriteToFile(Stream? iFs, byte[]? iBytes, int iLength, bool iFlush = false)
    {
        if (iFs == null)
            return false;
        if (iBytes is { Length: > 0 })
        {
            iFs.Write(iBytes, 0, iLength);
            if (iFlush)
                iFs.Flush();
        }
        return true;
    }

    /// <summary>Writes a whole text; a failure leaves the old file as it was.</summary>
    public static bool WriteTxtFile(string? iFile, string? iContent, bool iExistCheck = false)
    {
        if (string.IsNullOrEmpty(iFile) || string.IsNullOrEmpty(iContent))
            return false;
        var beside = $"{iFile}.{Guid.NewGuid():N}.new";
        try
        {
            File.WriteAllText(beside, iContent);
            File.Move(beside, iFile, true);
        }
        finally
        {
            File.Delete(beside);
        }
        return true;
    }

    public static bool DeleteFile(string? iFile)
    {
        if (string.IsNullOrEmpty(iFile) || !File.Exists(iFile))
            return true;
        File.Delete(iFile);
        return !File.Exists(iFile);
    }

    public static long GetFileSize(string? iFilePath) => File.Exists(iFilePath) ? new FileInfo(iFilePath).Length : 0;

    /// <summary>Moves a file; without force an existing target stays, and that counts as done.</summary>
    public static bool MoveFile(string? iSrcFile, string? iDstFile, bool iForce = false)
    {
        if (!File.Exists(iSrcFile) || string.IsNullOrEmpty(iDstFile))
            return false;
        if (!iForce && File.Exists(iDstFile))
            return true;
        File.Move(iSrcFile, iDstFile, iForce);
        return File.Exists(iDstFile);
    }
}
