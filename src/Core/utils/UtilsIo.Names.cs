using QV.Core.Common;
using QV.Core.Logs;

namespace QV.Core.Utils;

public static partial class UtilsIo
{
    private const string AssetRoot = "Assets/";

    /// <summary>The folder part of a path; the path itself when it is a folder.</summary>
    public static string? GetFileDirByPath(string? iFilePath, bool iExistCheck = false, char iDirSeparatorChar = '/')
    {
        if (string.IsNullOrEmpty(iFilePath))
            return null;
        if (Directory.Exists(iFilePath))
            return iFilePath;
        var end = iFilePath.LastIndexOf(iDirSeparatorChar);
        var folder = end < 0 ? iFilePath : iFilePath[..end];
        if (iExistCheck && !CheckAndCreateDirByFullDir(folder))
            Logger.Error($"UtilsIo():GetFileDirByPath():Failed!(Dir:{folder})");
        return folder;
    }

    /// <summary>The last part of a folder's path, and what stands before it.</summary>
    public static string? GetDirName(string? iDir, out string? oParentDir, bool iExistCheck = false)
    {
        oParentDir = null;
        if (string.IsNullOrEmpty(iDir))
            return null;
        var folder = iDir.Replace('\\', '/');
        if (iExistCheck && !Directory.Exists(folder))
            return null;
        var end = folder.LastIndexOf('/');
        if (end < 0)
            return folder;
        oParentDir = folder[..end];
        return folder[(end + 1)..];
    }

    public static string? GetFileName(string? iFilePath, bool iIncludeExtension = false) =>
        string.IsNullOrEmpty(iFilePath) ? null : iIncludeExtension ? Path.GetFileName(iFilePath) : Path.GetFileNameWithoutExtension(iFilePath);

    public static string? GetFileExtension(string? iFilePath) => Path.GetExtension(iFilePath) is { Length: > 0 } extension ? extension : null;

    public static string? GetFileNameByUrl(string? iUrl) => string.IsNullOrEmpty(iUrl) ? null : iUrl[(iUrl.LastIndexOf('/') + 1)..];

    public static string GenerateAppFileName(PlatformType iPlatform, BuildMode iBuildMode, string iAppVersion, string iBuildTime, string? iTag = null)
    {
        var name = $"{iPlatform}_{iBuildMode}_{iAppVersion}";
        if (!string.IsNullOrEmpty(iTag))
            name += "_" + iTag;
        return $"{name}_{iBuildTime}{(iPlatform == PlatformType.IOS ? ".ipa" : ".apk")}";
    }

    private static string? VerifyPath(string? iPath)
    {
        if (string.IsNullOrEmpty(iPath))
            return iPath;
        var path = iPath.Replace('\\', '/');
        return path.Contains("..", StringComparison.Ordinal) ? Path.GetFullPath(path).Replace('\\', '/') : path;
    }

    public static string? VerifyDir(string? iDir)
    {
        if (string.IsNullOrEmpty(iDir))
            return iDir;
        var folder = iDir.Replace('/', '\\');
        return folder.Contains("..", StringComparison.Ordinal) ? Path.GetFullPath(iDir) : folder;
    }

    /// <summary>Whether a path lies in the project, and its form that begins with "Assets/".</summary>
    public static bool IsAssetPath(string? iPath, out string? oAssetPath, bool iIgnoreCase = false, bool iStrict = false)
    {
        oAssetPath = iPath;
        if (string.IsNullOrEmpty(iPath))
            return false;
        var path = iPath.Replace(Path.DirectorySeparatorChar, '/');
        var comparison = Comparison(iIgnoreCase);
        if (!path.StartsWith(AssetRoot, comparison) && !path.StartsWith(AppRootDir, comparison))
        {
            if (iStrict)
                oAssetPath = null;
            return false;
        }
        oAssetPath = ConvertToAssetPath(path, iIgnoreCase, iStrict);
        return oAssetPath?.StartsWith(AssetRoot, comparison) == true;
    }

    public static string? ConvertToAssetPath(string? iPath, bool iIgnoreCase = false, bool iStrict = false)
    {
        if (string.IsNullOrEmpty(iPath))
            return null;
        var path = VerifyPath(iPath)!;
        var comparison = Comparison(iIgnoreCase);
        if (path.StartsWith(AssetRoot, comparison))
            return path;
        var root = path.IndexOf(AppRootDir, StringComparison.OrdinalIgnoreCase);
        if (root < 0)
            return iStrict ? null : path;
        var rest = path[(root + AppRootDir.Length)..];
        if (rest.StartsWith('/'))
            rest = rest[1..];
        return rest.StartsWith(AssetRoot, comparison) ? rest : AssetRoot + rest;
    }

    /// <summary>The name under which a shipped resource is loaded: without its folder and its extension.</summary>
    public static bool ConvertToResourcesPath(string? iPath, out string? oResPath)
    {
        oResPath = iPath;
        if (!IsResourcePath(iPath) || ConvertToAssetPath(iPath) is not { } path)
            return false;
        var start = path.IndexOf("Resources/", StringComparison.Ordinal);
        if (start < 0)
            return false;
        var name = path[(start + "Resources/".Length)..];
        var end = name.LastIndexOf('.');
        oResPath = end < 0 ? name : name[..end];
        return true;
    }

    public static bool IsResourcePath(string? iPath) =>
        !string.IsNullOrEmpty(iPath) && !iPath.Contains("Editor", StringComparison.Ordinal) && iPath.Contains("Resources/", StringComparison.Ordinal);

    private static StringComparison Comparison(bool ignoreCase) => ignoreCase ? StringComparison.OrdinalIgnoreCase : StringComparison.Ordinal;
}
