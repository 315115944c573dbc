using System.Text.RegularExpressions;

/// <summary>The lines of "packingStrategy.txt": which folders are packed together, and which file by file. The longest one that fits counts.</summary>
public sealed partial class PackingStrategy
{
    private const string Extension = ".asset";

    /// <summary>How an entry packs what lies below it.</summary>
    private enum Kind
    {
        EachFileBelow = -2,
        EachFile = -1,
        Folder = 0,
        EachSubfolder = 1,
        EachSecondSubfolder = 2,
    }

    private readonly List<string> keys = [];
    private readonly Dictionary<string, (Kind Kind, string FileExtension)> entries = [];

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
        keys.Sort((a, b) => b.Length.CompareTo(a.Length));
    }

    /// <summary>The bundle of a path by the first entry that fits, or none.</summary>
    public string? Find(string path, ResManager.ResType resType)
    {
        var folder = path[..(path.LastIndexOf('/') + 1)];
        foreach (var key in keys)
            if (folder.StartsWith(key, StringComparison.Ordinal) && Apply(key, path, resType) is { } name)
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
        keys.Add(key);
        entries[key] = (kind, fileExtension);
    }

    private string? Apply(string key, string path, ResManager.ResType resType)
    {
        var (kind, fileExtension) = entries[key];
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
                return fileExtension == ".prefab" && resType != ResManager.ResType.Template ? null : path + Extension;
        }
    }

    [GeneratedRegex("[\r\n]+")]
    private static partial Regex LineEnds();
}
