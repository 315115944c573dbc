namespace Engine;

/// <summary>What an asset names by path. Its data has the source file's name first, then "path|bundle" in lines.</summary>
internal sealed class References
{
    private readonly Dictionary<string, string> bundles = new(StringComparer.OrdinalIgnoreCase);
    private readonly Bundle home;

    private References(Bundle home, string data)
    {
        this.home = home;
        var lines = data.Split('\n');
        File = lines[0];
        foreach (var line in lines.AsSpan(1))
            bundles[line[..line.IndexOf('|')]] = line[(line.IndexOf('|') + 1)..];
    }

    public string File { get; }

    public static References Of(Bundle home, BundleEntry entry) => new(home, entry.Data);

    public Asset? Find(string path, Type type)
    {
        if (!bundles.TryGetValue(path, out var name))
            return null;
        var bundle = name == home.Name ? home : Bundle.Get(name) ?? home.OpenBeside(name);
        var asset = path[(path.LastIndexOf('/') + 1)..];
        return bundle?.Load(type == typeof(Material) ? asset + ".mat" : asset, type);
    }
}
