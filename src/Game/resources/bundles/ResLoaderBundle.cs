using System.Text;

/// <summary>Loads resources from bundles: finds the bundle of a path, loads its dependencies, and unloads bundles without holders.</summary>
public partial class ResLoaderBundle : IResLoader
{
    public static string abExtension = "asset";

    private const string DisposeRestartKey = "#disposRestartTypeList";

    /// <summary>The installation holds every bundle; patched ones take precedence.</summary>
    public bool isBigPackage = GameSetting.Instance.isBigPackage;

    private readonly OrderedDictionary<string, ABUnit> _waiting = [];
    private readonly OrderedDictionary<string, ABUnit> _loading = [];
    private readonly OrderedDictionary<string, ABUnit> _loaded = [];
    private readonly List<AssetUnit> _loadingAssets = [];

    public ResLoaderBundle()
    {
        GetDependList();
        OEF.Instance.AddCantPauseLink(this, Update);
        var strategy = GameSetting.Instance.abPatchAddress + "packingStrategy.txt";
        if (File.Exists(strategy))
            LoadABStrategy(File.ReadAllText(strategy, Encoding.UTF8));
        foreach (var name in GameSetting.Instance.disposRestartTypeList)
            AssignGCKeyOnABName(name, new GCKeyStruct(DisposeRestartKey, true), true);
    }

    /// <summary>Logs what is loaded and unloaded.</summary>
    public bool echoOn { get => GameSetting.Instance.logSwitch_resLoader; set => GameSetting.Instance.logSwitch_resLoader = value; }

    public void InitParams() { }

    public void Clear()
    {
        _loaded.Clear();
        _known.Clear();
    }

    public void Destroy()
    {
        OEF.Instance.Remove(this);
        foreach (var unit in _loading.Values)
            unit.Destroy();
        _waiting.Clear();
        _loading.Clear();
        _loaded.Clear();
        _loadingAssets.Clear();
        _known.Clear();
        Bundle.UnloadAll();
    }

    public void LoadAB(string path, ResManager.ResType resType, string? gcKey) => LoadFor(path, resType, gcKey);

    public void LoadAB(string path, ResManager.ResType resType, IResGCKey? gcKey) => LoadFor(path, resType, gcKey);

    /// <summary>The bundle of a path, or null when its file can't be opened.</summary>
    public Bundle? LoadBundleByType(string? path, ResManager.ResType resType, object? gcKey)
    {
        _assetChangedFlag = true;
        return string.IsNullOrEmpty(path) ? null : LoadBundle(GetBundleName(Normalise(path), resType)!, gcKey, null).bundle;
    }

    /// <summary>Loads a bundle and its dependencies; only the requested bundle gets the holder.</summary>
    public ABUnit LoadBundle(string bundleName, object? gcKey, string? parent)
    {
        _assetChangedFlag = true;
        if (!_loaded.TryGetValue(bundleName, out var unit))
        {
            if (_loading.TryGetValue(bundleName, out unit) || _waiting.Remove(bundleName, out unit))
                Tell(bundleName, "no longer loads in steps", gcKey, parent);
            else
                unit = GetABUnit(bundleName);
        }
        if (parent is null)
            LoadDependency(unit);
        if (_loading.ContainsKey(bundleName))
            AfterLoaded(unit);
        else if (!_loaded.ContainsKey(bundleName))
        {
            unit.bundle = Bundle.Open(PathOf(bundleName), bundleName, HotfixSetting.Instance.bundleKey);
            Tell(bundleName, "has loaded", gcKey, parent);
            AfterLoaded(unit);
        }
        if (parent is null && unit.bundle is not null)
            AssignGCKeyOnAB(unit, gcKey);
        return unit;
    }

    /// <summary>A bundle that is loaded, loading or waiting, or null.</summary>
    public ABUnit? FindBundle(string url, ResManager.ResType resType) => FindUnit(GetBundleName(Normalise(url), resType)!);

    public string GetFileName(string bundleName)
    {
        var name = bundleName[(bundleName.LastIndexOf('/') + 1)..];
        return name.LastIndexOf(".asset", StringComparison.Ordinal) is >= 1 and var end ? name[..end] : name;
    }

    internal static string Normalise(string path) => path.Replace('\\', '/').ToLowerInvariant();

    private void LoadFor(string path, ResManager.ResType resType, object? gcKey)
    {
        if (RUZUManager.HasBDID("ResLoader") && RUZUManager.BDBreak("ResLoader", "beforeLoadAB", this, path) || string.IsNullOrEmpty(path))
            return;
        var name = GetBundleName(Normalise(path), resType)!;
        if (LoadBundle(name, gcKey, null).bundle is null)
            Echo("AB包不存在：" + name);
    }

    private ABUnit? FindUnit(string name) => _loaded.Get(name) ?? _loading.Get(name) ?? _waiting.Get(name);

    // The list includes indirect dependencies, so no recursion is needed.
    private void LoadDependency(ABUnit unit)
    {
        if (unit.dependencyLoadedToken == _gcCycle)
            return;
        unit.dependencyLoadedToken = _gcCycle;
        foreach (var name in GetDepends(unit.bundleName) ?? [])
            LoadBundle(name, null, unit.bundleName).gcToken = _gcCycle;
    }

    private ABUnit GetABUnit(string bundleName)
    {
        var unit = new ABUnit { bundleName = bundleName };
        if (RUZUManager.HasBDID("ResLoaderBundle") && RUZUManager.BDBreak("ResLoaderBundle", "beforeGetABUnit", this, unit) && RUZUManager.Instance!.saveRt.Target is ABUnit patched)
            return patched;
        foreach (var key in _holdersByBundleName.Get(bundleName) ?? [])
            AssignGCKeyOnAB(unit, key);
        return unit;
    }

    private string PathOf(string bundleName)
    {
        var setting = GameSetting.Instance;
        var isPatched = isBigPackage ? File.Exists(setting.abPatchAddress + bundleName) : setting.isDownloadingFinish;
        return (isPatched ? setting.abPatchAddress : setting.abAddressLocal) + bundleName;
    }

    private void Tell(string bundleName, string what, object? gcKey, string? parent)
    {
        if (echoOn)
            Log.Info($"'{bundleName}' {what}, for {gcKey} and {parent ?? "root"}.");
    }

    private void Echo(string text)
    {
        if (echoOn)
            Log.Warning(text);
    }
}
