namespace Engine;

/// <summary>The assets that an asset refers to by path. Its data has the source file's name first, then lines of "path|bundle".</summary>
internal sealed class References
{
    private readonly Dictionary<string, string> _bundles = new(StringComparer.OrdinalIgnoreCase);
    private readonly Bundle _home;

    private References(Bundle home, string data)
    {
        _home = home;
        var lines = data.Split('\n');
        File = lines[0];
        foreach (var line in lines.AsSpan(1))
            _bundles[line[..line.IndexOf('|')]] = line[(line.IndexOf('|') + 1)..];
    }

    public string File { get; }

    public static References Of(Bundle home, BundleEntry entry) => new(home, entry.Data);

    public Asset? Find(string path, Type type) =>
        _bundles.TryGetValue(path, out var name) ? Open(name)?.Load(type == typeof(Material) ? NameOf(path) + ".mat" : NameOf(path), type) : null;

    /// <summary>Starts to load everything that is named.</summary>
    public IEnumerable<AssetLoading> LoadInSteps() => _bundles.Select(place => Open(place.Value)?.LoadInSteps(NameOf(place.Key))).OfType<AssetLoading>();

    private Bundle? Open(string name) => name == _home.Name ? _home : Bundle.Get(name) ?? _home.OpenBeside(name);

    private static string NameOf(string path) => path[(path.LastIndexOf('/') + 1)..];
}
