using QV.Core.Common;
using QV.Core.Logs;

namespace QV.Core.Utils;

public static partial class UtilsIo
{
    private const string AssetRoot = "Assets/";

    /// <summary>The folder part of a path; the path itself when it is a folder.</summary>
    public static string? GetFileDirByPath(string? filePath, bool existCheck = false, char separator = '/')
    {
        if (string.IsNullOrEmpty(filePath))
            return null;
        if (Directory.Exists(filePath))
            return filePath;
        var end = filePath.LastIndexOf(separator);
        var folder = end < 0 ? filePath : filePath[..end];
        if (existCheck && !CheckAndCreateDirByFullDir(folder))
            Logger.Error($"UtilsIo():GetFileDirByPath():Failed!(Dir:{folder})");
        return folder;
    }

    /// <summary>The name of a folder, and the path of its parent.</summary>
    public static string? GetDirName(string? path, out string? parentFolder, bool existCheck = false)
    {
        parentFolder = null;
        if (string.IsNullOrEmpty(path))
            return null;
        var folder = path.Replace('\\', '/');
        if (existCheck && !Directory.Exists(folder))
            return null;
        var end = folder.LastIndexOf('/');
        if (end < 0)
            return folder;
        parentFolder = folder[..end];
        return folder[(end + 1)..];
    }

    public static string? GetFileName(string? filePath, bool includeExtension = false) =>
        string.IsNullOrEmpty(filePath) ? null : includeExtension ? Path.GetFileName(filePath) : Path.GetFileNameWithoutExtension(filePath);

    public static string? GetFileExtension(string? filePath) => Path.GetExtension(filePath) is { Length: > 0 } extension ? extension : null;

    public static string? GetFileNameByUrl(string? url) => string.IsNullOrEmpty(url) ? null : url[(url.LastIndexOf('/') + 1)..];

    public static string GenerateAppFileName(PlatformType platform, BuildMode buildMode, string appVersion, string buildTime, string? tag = null)
    {
        var name = $"{platform}_{buildMode}_{appVersion}";
        if (!string.IsNullOrEmpty(tag))
            name += "_" + tag;
        return $"{name}_{buildTime}{(platform == PlatformType.IOS ? ".ipa" : ".apk")}";
    }

    private static string VerifyPath(string givenPath)
    {
        var path = givenPath.Replace('\\', '/');
        return path.Contains("..", StringComparison.Ordinal) ? Path.GetFullPath(path).Replace('\\', '/') : path;
    }

    public static string? VerifyDir(string? path)
    {
        if (string.IsNullOrEmpty(path))
            return path;
        var folder = path.Replace('/', '\\');
        return folder.Contains("..", StringComparison.Ordinal) ? Path.GetFullPath(path) : folder;
    }

    /// <summary>Whether a path is in the project, and its form that starts with "Assets/".</summary>
    public static bool IsAssetPath(string? givenPath, out string? assetPath, bool ignoreCase = false, bool strict = false)
    {
        assetPath = givenPath;
        if (string.IsNullOrEmpty(givenPath))
            return false;
        var path = givenPath.Replace(Path.DirectorySeparatorChar, '/');
        var comparison = Comparison(ignoreCase);
        if (!path.StartsWith(AssetRoot, comparison) && !path.StartsWith(AppRootDir, comparison))
        {
            if (strict)
                assetPath = null;
            return false;
        }
        assetPath = ConvertToAssetPath(path, ignoreCase, strict);
        return assetPath?.StartsWith(AssetRoot, comparison) == true;
    }

    public static string? ConvertToAssetPath(string? givenPath, bool ignoreCase = false, bool strict = false)
    {
        if (string.IsNullOrEmpty(givenPath))
            return null;
        var path = VerifyPath(givenPath);
        var comparison = Comparison(ignoreCase);
        if (path.StartsWith(AssetRoot, comparison))
            return path;
        var root = path.IndexOf(AppRootDir, StringComparison.OrdinalIgnoreCase);
        if (root < 0)
            return strict ? null : path;
        var rest = path[(root + AppRootDir.Length)..];
        if (rest.StartsWith('/'))
            rest = rest[1..];
        return rest.StartsWith(AssetRoot, comparison) ? rest : AssetRoot + rest;
    }

    /// <summary>The name for loading a shipped resource: relative to "Resources/" and without extension.</summary>
    public static bool ConvertToResourcesPath(string? givenPath, out string? resPath)
    {
        resPath = givenPath;
        if (ConvertToAssetPath(givenPath) is not { } path || givenPath!.Contains("Editor", StringComparison.Ordinal))
            return false;
        var start = path.IndexOf("Resources/", StringComparison.Ordinal);
        if (start < 0)
            return false;
        var name = path[(start + "Resources/".Length)..];
        var end = name.LastIndexOf('.');
        resPath = end < 0 ? name : name[..end];
        return true;
    }

    public static bool IsResourcePath(string? path) =>
        !string.IsNullOrEmpty(path) && !path.Contains("Editor", StringComparison.Ordinal) && path.Contains("Resources/", StringComparison.Ordinal);

    private static StringComparison Comparison(bool ignoreCase) => ignoreCase ? StringComparison.OrdinalIgnoreCase : StringComparison.Ordinal;
}
