using System.Text.RegularExpressions;
using QV.Core.Logs;

namespace QV.Core.Utils;

public static partial class UtilsIo
{
    /// <summary>Whether a folder is listed, and the form in which it is.</summary>
    public delegate bool DirFilter(string iDir, out string? oAssetDir);

    private static readonly string[] _fileExcludes = ["^.*.meta$", "^.*.mdown$", "^.*.pdf$", ".ds_store", "makefile", "readme"];
    private static readonly string[] HiddenFolders = ["/.git", "/.idea", "/.svn", "/.vs", "/.vscode"];

    public static List<string>? GetAllDirectories(string? iDir, DirFilter? iDirFilter = null, bool iIsTopDirOnly = false, bool iIncludeSelf = false)
    {
        if (string.IsNullOrEmpty(iDir))
            return null;
        var found = new List<string>();
        if (!Directory.Exists(iDir))
            return found;
        iDirFilter ??= DefaultDirFilter;
        try
        {
            foreach (var folder in Directory.GetDirectories(iDir))
            {
                if (!iDirFilter(folder, out var listed) || string.IsNullOrEmpty(listed))
                    continue;
                found.Add(listed);
                if (!iIsTopDirOnly)
                    found.AddRange(GetAllDirectories(listed, iDirFilter, false, true)!);
            }
        }
        catch (DirectoryNotFoundException error)
        {
            Logger.Fatal($"GetAllChildDirectoriesForAbBuild() Failed!(dir:{iDir} detail:{error.Message})");
        }
        return found;
    }

    private static bool DefaultDirFilter(string? iDir, out string? oAssetDir)
    {
        oAssetDir = iDir;
        var folder = iDir?.ToLowerInvariant() ?? "";
        return !Array.Exists(HiddenFolders, hidden => folder.Contains(hidden, StringComparison.Ordinal))
            && IsAssetPath(iDir, out oAssetDir);
    }

    /// <summary>The files of a folder without those that a pattern excludes.</summary>
    public static List<string>? GetAllFiles(
        string? iDir, SearchOption iSearchOptions = SearchOption.AllDirectories, string iSearchPattern = "*.*", List<string>? iExcludes = null)
    {
        if (string.IsNullOrEmpty(iDir) || !Directory.Exists(iDir) || IsVersioned(iDir))
            return null;
        if (iExcludes is { Count: 0 })
            iExcludes.AddRange(_fileExcludes);
        var excluded = new Regex(string.Join('|', (iExcludes ?? [.. _fileExcludes]).Distinct()));
        var found = new List<string>();
        try
        {
            foreach (var file in Directory.GetFiles(Path.GetFullPath(iDir), iSearchPattern, iSearchOptions))
            {
                var path = VerifyPath(file)!;
                if (!excluded.IsMatch(path.ToLowerInvariant()) && !IsVersioned(path))
                    found.Add(IsAssetPath(path, out var asset) ? asset! : path);
            }
        }
        catch (DirectoryNotFoundException error)
        {
            Logger.Fatal($"UtilsIo::GetAllFiles():Failed!(Dir:{iDir} Excludes:{excluded} SearchPattern:{iSearchPattern} Options:{iSearchOptions} detail:{error.Message})");
        }
        return found;
    }

    private static bool IsVersioned(string path) =>
        path.Contains("/.svn/", StringComparison.Ordinal) || path.Contains("\\.svn\\", StringComparison.Ordinal);
}
