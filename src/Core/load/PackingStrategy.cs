using System.Text.RegularExpressions;

namespace QV.Core.Load;

/// <summary>The lines of "packingStrategy.txt": which folders are packed together, and which file by file. The longest match applies.</summary>
public sealed partial class PackingStrategy
{
    private const string Extension = ".asset";

    /// <summary>Templates below these paths get a bundle each, unless an entry says otherwise.</summary>
    private static readonly string[] PackedAlone = ["environment/prefab/", "home/furniture/3d", "ui"];

    /// <summary>How an entry packs the files below it.</summary>
    private enum Kind
    {
        EachFileBelow = -2,
        EachFile = -1,
        Folder = 0,
        EachSubfolder = 1,
        EachSecondSubfolder = 2,
    }

    private readonly List<string> _keys = [];
    private readonly Dictionary<string, (Kind Kind, string FileExtension)> _entries = [];

    public PackingStrategy(string text)
    {
        foreach (var raw in LineEnds().Split(text))
        {
            var line = raw.Trim();
            if (line == "" || line[0] == '/')
                continue;
            line = line.Replace('\\', '/').ToLowerInvariant();
            Read(line.EndsWith('/') ? line : line + "/");
        }
        _keys.Sort((a, b) => b.Length.CompareTo(a.Length));
    }

    /// <summary>The bundle of a path, both for loading and for building bundles.</summary>
    /// <param name="strategy">Null if there is no such file.</param>
    public static string BundleOf(string path, bool isTemplate, PackingStrategy? strategy)
    {
        path = WithPlainSlashes(path);
        if (strategy?.Find(path, isTemplate) is { } packed)
            return packed;
        if (isTemplate && Array.Exists(PackedAlone, start => path.StartsWith(start, StringComparison.Ordinal)))
            return path + Extension;
        return path.LastIndexOf('/') is >= 0 and var end
            ? path[..end] + Extension
            : throw new ArgumentOutOfRangeException(nameof(path), $"'{path}' lies in no folder.");
    }

    public static string BundleOfScene(string path) => $"{WithPlainSlashes(path).ToLowerInvariant()}.scene{Extension}";

    private static string WithPlainSlashes(string path) => path.Replace('\\', '/').Replace("//", "/");

    private string? Find(string path, bool isTemplate)
    {
        var folder = path[..(path.LastIndexOf('/') + 1)];
        foreach (var key in _keys)
            if (folder.StartsWith(key, StringComparison.Ordinal) && Apply(key, path, isTemplate) is { } name)
                return name;
        return null;
    }

    private void Read(string line)
    {
        var extension = line.IndexOf("*.", StringComparison.Ordinal);
        if (extension >= 0)
        {
            if (extension == 0)
                return;
            var file = line[line.LastIndexOf('.')..];
            var isBelow = file.Contains(" recursive", StringComparison.Ordinal);
            Add(line[..(extension - 1)], isBelow ? Kind.EachFileBelow : Kind.EachFile, isBelow ? file[..file.IndexOf(' ')] : file);
        }
        else if (!line.Contains('*'))
            Add(line, Kind.Folder);
        else if (line.Length >= 4 && line[^2] == '*')
            Add(line[^4] == '*' ? line[..^4] : line[..^2], line[^4] == '*' ? Kind.EachSecondSubfolder : Kind.EachSubfolder);
    }

    private void Add(string key, Kind kind, string fileExtension = "")
    {
        _keys.Add(key);
        _entries[key] = (kind, fileExtension);
    }

    private string? Apply(string key, string path, bool isTemplate)
    {
        var (kind, fileExtension) = _entries[key];
        var rest = path[key.Length..];
        var slash = rest.IndexOf('/');
        var whole = key[..Math.Max(0, key.Length - 1)] + Extension;
        switch (kind)
        {
            case Kind.Folder:
                return whole;
            case Kind.EachSubfolder:
                return slash < 0 ? whole : key + rest[..slash];
            case Kind.EachSecondSubfolder:
                if (slash < 0)
                    return whole;
                var second = rest.IndexOf('/', slash + 1);
                return key + rest[..(second < 0 ? slash : second)] + Extension;
            case Kind.EachFile:
                return slash < 0 ? path + Extension : null;
            default:
                return fileExtension == ".prefab" && !isTemplate ? null : path + Extension;
        }
    }

    [GeneratedRegex("[\r\n]+")]
    private static partial Regex LineEnds();
}
