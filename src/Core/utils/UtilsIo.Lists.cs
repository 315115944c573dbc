using System.Text.RegularExpressions;
using QV.Core.Logs;

namespace QV.Core.Utils;

public static partial class UtilsIo
{
    /// <summary>Whether a folder is listed, and its path in the list.</summary>
    public delegate bool DirFilter(string folder, out string? assetFolder);

    private static readonly string[] FileExcludes = ["^.*.meta$", "^.*.mdown$", "^.*.pdf$", ".ds_store", "makefile", "readme"];
    private static readonly string[] HiddenFolders = ["/.git", "/.idea", "/.svn", "/.vs", "/.vscode"];

    public static List<string>? GetAllDirectories(string? root, DirFilter? folderFilter = null, bool isTopFolderOnly = false, bool includeSelf = false)
    {
        if (string.IsNullOrEmpty(root))
            return null;
        var found = new List<string>();
        if (!Directory.Exists(root))
            return found;
        folderFilter ??= DefaultDirFilter;
        try
        {
            foreach (var folder in Directory.GetDirectories(root))
            {
                if (!folderFilter(folder, out var listed) || string.IsNullOrEmpty(listed))
                    continue;
                found.Add(listed);
                if (!isTopFolderOnly)
                    found.AddRange(GetAllDirectories(listed, folderFilter, false, true)!);
            }
        }
        catch (DirectoryNotFoundException error)
        {
            Logger.Fatal($"GetAllChildDirectoriesForAbBuild() Failed!(dir:{root} detail:{error.Message})");
        }
        return found;
    }

    private static bool DefaultDirFilter(string path, out string? assetFolder)
    {
        assetFolder = path;
        var folder = path.ToLowerInvariant();
        return !Array.Exists(HiddenFolders, hidden => folder.Contains(hidden, StringComparison.Ordinal))
            && IsAssetPath(path, out assetFolder);
    }

    /// <summary>The files of a folder without those that a pattern excludes.</summary>
    public static List<string>? GetAllFiles(
        string? folder, SearchOption searchOptions = SearchOption.AllDirectories, string searchPattern = "*.*", List<string>? excludes = null)
    {
        if (string.IsNullOrEmpty(folder) || !Directory.Exists(folder) || IsVersioned(folder))
            return null;
        if (excludes is { Count: 0 })
            excludes.AddRange(FileExcludes);
        var excluded = new Regex(string.Join('|', (excludes ?? [.. FileExcludes]).Distinct()));
        var found = new List<string>();
        try
        {
            foreach (var file in Directory.GetFiles(Path.GetFullPath(folder), searchPattern, searchOptions))
            {
                var path = VerifyPath(file);
                if (!excluded.IsMatch(path.ToLowerInvariant()) && !IsVersioned(path))
                    found.Add(IsAssetPath(path, out var asset) ? asset! : path);
            }
        }
        catch (DirectoryNotFoundException error)
        {
            Logger.Fatal($"UtilsIo::GetAllFiles():Failed!(Dir:{folder} Excludes:{excluded} SearchPattern:{searchPattern} Options:{searchOptions} detail:{error.Message})");
        }
        return found;
    }

    private static bool IsVersioned(string path) =>
        path.Contains("/.svn/", StringComparison.Ordinal) || path.Contains("\\.svn\\", StringComparison.Ordinal);
}
