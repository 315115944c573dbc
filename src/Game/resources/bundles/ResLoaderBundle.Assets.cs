// How a path becomes an asset.
public partial class ResLoaderBundle
{
    private readonly HashSet<string> _missing = [];

    /// <summary>What was loaded by each path, so that asking again costs next to nothing.</summary>
    private readonly Dictionary<(string Path, Type Type), (ABUnit Unit, object? Asset)> _known = [];

    public T? GetRes<T>(string? iPath, object? gcKey) where T : class
    {
        if (RUZUManager.HasBDID("ResLoader") && RUZUManager.BDBreak("ResLoader", "beforeGetRes", this, iPath))
            return (T?)RUZUManager.Instance!.saveRt.Target;
        if (string.IsNullOrEmpty(iPath))
            return null;
        // A patch may lead each request elsewhere.
        if (!_known.TryGetValue((iPath, typeof(T)), out var known) || known.Unit.bundle is null || !Alive(known.Asset) || RUZUManager.HasBDID("ResLoaderBundle"))
            known = Find<T>(iPath);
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
    private (ABUnit Unit, object? Asset) Find<T>(string iPath) where T : class
    {
        var path = Normalise(iPath);
        var name = GetBundleName(path, KindOf(typeof(T)))!;
        var unit = LoadBundle(name, null, null);
        if (unit.bundle is null)
        {
            Echo("AB包不存在：" + name);
            return (unit, null);
        }
        var assetName = path[(path.LastIndexOf('/') + 1)..];
        var asset = (typeof(T) == typeof(Sprite) ? FindSprite(unit.bundle, name, iPath, assetName) as T : null)
            ?? unit.bundle.Load<T>(typeof(T) == typeof(Material) ? assetName + ".mat" : assetName);
        if (asset is null)
            Miss(name, typeof(T), assetName);
        else
            _known[(iPath, typeof(T))] = (unit, asset);
        return (unit, asset);
    }

    /// <summary>What the names of a bundle's atlases begin with.</summary>
    public static string AtlasBase(string bundleName) =>
        Util.GetAtlasName(bundleName.EndsWith("." + abExtension, StringComparison.Ordinal) ? bundleName[..^(abExtension.Length + 1)] : bundleName);

    /// <summary>A folder's sprites lie together in an atlas, a large one in an atlas of its own.</summary>
    private static Sprite? FindSprite(Bundle bundle, string bundleName, string path, string assetName)
    {
        var atlas = AtlasBase(bundleName);
        var file = Path.GetFileNameWithoutExtension(path.Replace('\\', '/'));
        return bundle.Load<SpriteAtlas>(atlas + "Atlas")?.Get(file) ?? bundle.Load<SpriteAtlas>(atlas + assetName + "Atlas")?.Get(file);
    }

    // Logs a missing asset once, or each time while echoOn is set.
    private void Miss(string bundleName, Type type, string assetName)
    {
        var text = $"无法从AB包{bundleName}找到类型{type.Name}的素材{assetName}";
        if (_missing.Add(text) || echoOn)
            Log.Warning(text);
    }
}
