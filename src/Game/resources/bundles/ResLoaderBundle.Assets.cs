// Finds the asset of a path.
public partial class ResLoaderBundle
{
    private readonly HashSet<string> _missing = [];

    /// <summary>A cache of the assets that were found, by path.</summary>
    private readonly Dictionary<(string Path, Type Type), (ABUnit Unit, object? Asset)> _known = [];

    public T? GetRes<T>(string? path, object? gcKey) where T : class
    {
        if (RUZUManager.HasBDID("ResLoader") && RUZUManager.BDBreak("ResLoader", "beforeGetRes", this, path))
            return (T?)RUZUManager.Instance!.saveRt.Target;
        if (string.IsNullOrEmpty(path))
            return null;
        // A patch may redirect each request, so it disables the cache.
        if (!_known.TryGetValue((path, typeof(T)), out var known) || known.Unit.bundle is null || !Alive(known.Asset) || RUZUManager.HasBDID("ResLoaderBundle"))
            known = Find<T>(path);
        if (known.Unit.bundle is null)
            return null;
        if (known.Asset is not null)
        {
            _assetChangedFlag = true;
            LoadDependency(known.Unit);
            AssignGCKeyOnAB(known.Unit, gcKey);
        }
        if (RUZUManager.HasBDID("ResLoader"))
            RUZUManager.BDBreak("ResLoader", "afterGetRes", this, known.Asset);
        return (T?)known.Asset;
    }

    public bool HasRes<T>(string path) where T : class
    {
        path = Normalise(path);
        return LoadBundle(GetBundleName(path, KindOf(typeof(T)))!, null, null).bundle?.Has(path[(path.LastIndexOf('/') + 1)..], typeof(T)) == true;
    }

    private static ResManager.ResType KindOf(Type type) =>
        type == typeof(Template) ? ResManager.ResType.Template : type == typeof(Material) ? ResManager.ResType.Material : ResManager.ResType.Other;

    /// <summary>Loads a resource without adding a holder.</summary>
    private (ABUnit Unit, object? Asset) Find<T>(string givenPath) where T : class
    {
        var path = Normalise(givenPath);
        var name = GetBundleName(path, KindOf(typeof(T)))!;
        var unit = LoadBundle(name, null, null);
        if (unit.bundle is null)
        {
            Echo("AB包不存在：" + name);
            return (unit, null);
        }
        var assetName = path[(path.LastIndexOf('/') + 1)..];
        var asset = (typeof(T) == typeof(Sprite) ? FindSprite(unit.bundle, name, givenPath, assetName) as T : null)
            ?? unit.bundle.Load<T>(typeof(T) == typeof(Material) ? assetName + ".mat" : assetName);
        if (asset is null)
            Miss(name, typeof(T), assetName);
        else
            _known[(givenPath, typeof(T))] = (unit, asset);
        return (unit, asset);
    }

    /// <summary>The prefix of the names of a bundle's atlases.</summary>
    public static string AtlasBase(string bundleName) =>
        Util.GetAtlasName(bundleName.EndsWith("." + abExtension, StringComparison.Ordinal) ? bundleName[..^(abExtension.Length + 1)] : bundleName);

    /// <summary>The sprites of a folder share an atlas; a large sprite has an atlas of its own.</summary>
    private static Sprite? FindSprite(Bundle bundle, string bundleName, string path, string assetName)
    {
        var atlas = AtlasBase(bundleName);
        var file = Path.GetFileNameWithoutExtension(path.Replace('\\', '/'));
        // An atlas without the sprite isn't loaded, since its texture may take megabytes.
        return Array.Find([atlas + "Atlas", atlas + assetName + "Atlas"], name => bundle.IsOnAtlas(file, name)) is { } found
            ? bundle.Load<SpriteAtlas>(found)?.Get(file)
            : null;
    }

    // Logs a missing asset once, or each time while echoOn is set.
    private void Miss(string bundleName, Type type, string assetName)
    {
        var text = $"无法从AB包{bundleName}找到类型{type.Name}的素材{assetName}";
        if (_missing.Add(text) || echoOn)
            Log.Warning(text);
    }
}
