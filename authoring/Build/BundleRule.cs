namespace Authoring.Build;

/// <summary>Which bundle a path lies in: the rule by which the game looks for it.</summary>
public sealed class BundleRule(string strategy, Faults faults)
{
    private readonly (string Key, bool EachFile)[] entries = [.. strategy.ToLowerInvariant().Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
        .Where(line => !line.StartsWith('/'))
        .Select(line => line.IndexOf("/*.", StringComparison.Ordinal) is >= 0 and var end ? (line[..end], true) : (line.TrimEnd('/') + "/", false))
        .OrderByDescending(entry => entry.Item1.Length)];

    public string Strategy { get; } = strategy;

    /// <summary>The bundle's name; nothing for a path that can't have one.</summary>
    public string Find(string path, bool isTemplate = false)
    {
        path = path.ToLowerInvariant();
        var folder = path[..(path.LastIndexOf('/') + 1)];
        foreach (var (key, eachFile) in entries)
            if (folder.StartsWith(key, StringComparison.Ordinal))
                return (eachFile ? path : key[..^1]) + ".asset";
        if (isTemplate && (path.StartsWith("ui", StringComparison.Ordinal) || path.StartsWith("environment/prefab/", StringComparison.Ordinal) || path.StartsWith("home/furniture/3d", StringComparison.Ordinal)))
            return path + ".asset";
        if (folder != "")
            return folder[..^1] + ".asset";
        faults.Add("content", $"'{path}' must lie in a folder");
        return "";
    }
}
