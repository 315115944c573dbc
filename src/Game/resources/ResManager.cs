using System.Diagnostics.CodeAnalysis;

/// <summary>The one way to load and release resources by path. A resource stays loaded as long as it has a holder.</summary>
public partial class ResManager : ManagerBase
{
    private ResLoaderBundle? _loader;
    private readonly Dictionary<string, Material> _builtInMaterials = [];

    /// <summary>The kind of resource that a path names, which decides its bundle.</summary>
    public enum ResType
    {
        Template = 0,
        Scene = 1,
        Other = 2,
        Material = 3,
        Bundle = 4,
    }

    public IResLoader? resloader => _loader;

    public override void Init()
    {
        base.Init();
        _loader = new ResLoaderBundle();
    }

    public override void InitParams()
    {
        base.InitParams();
        _loader?.InitParams();
        preloadHandler.InitParams();
    }

    public override void Clear()
    {
        base.Clear();
        _loader?.Clear();
        preloadHandler.Clear();
        _preloadList.Clear();
    }

    public override void Destroy()
    {
        base.Destroy();
        _builtInMaterials.Clear();
        _loader?.Destroy();
        _loader = null;
        preloadHandler.Destroy();
    }

    /// <summary>Loads a resource, or returns null. By default its path is the holder.</summary>
    public T? GetRes<T>(string? path, string? gcKey = null, bool useDefaultGCKey = true) where T : class
    {
        if (_cbus is null)
            return null;
        path = InLanguage(path);
        return _loader?.GetRes<T>(path, gcKey ?? (useDefaultGCKey ? path : null));
    }

    /// <summary>Loads a resource that stays as long as the holder lives.</summary>
    public T? GetRes<T>(string? path, IResGCKey? gcKey) where T : class =>
        _cbus is null ? null : _loader?.GetRes<T>(InLanguage(path), gcKey);

    /// <summary>Whether a resource exists; a missing one isn't logged.</summary>
    public bool HasRes<T>(string path) where T : class => _cbus is not null && _loader?.HasRes<T>(InLanguage(path)) == true;

    public SkeletonData? GetSkeletonData(string? path, object? gcKey = null, bool useDefaultGCKey = true) =>
        string.IsNullOrEmpty(path) ? null : _loader?.GetRes<SkeletonData>(path, gcKey ?? (useDefaultGCKey ? path : null));

    /// <summary>Loads asynchronously, and calls back with the resource or null.</summary>
    public ABUnit? GetResAsync<T>(string path, bool isTemplate, Action<object?>? action, object? gcKey = null, bool useDefaultGCKey = true) where T : class =>
        _loader?.LoadAsync<T>(path, isTemplate, action, gcKey ?? (useDefaultGCKey ? path : null));

    public void LoadAB(string path, ResType resType, string? gcKey)
    {
        if (_cbus is not null)
            _loader?.LoadAB(InLanguage(path), resType, gcKey);
    }

    public void LoadAB(string path, ResType resType, IResGCKey? gcKey)
    {
        if (_cbus is not null)
            _loader?.LoadAB(InLanguage(path), resType, gcKey);
    }

    /// <summary>Loads the bundle of a scene, which holds it until it is unloaded by type.</summary>
    public void LoadScene(string path, string sceneName) => _loader?.LoadBundleByType(path, ResType.Scene, "#[scene]" + sceneName);

    public void UnloadRes(string? path, bool isTemplate, string? andReleaseGCKey) => UnloadResByType(path, isTemplate ? ResType.Template : ResType.Other, andReleaseGCKey);

    public void UnloadRes(string? path, bool isTemplate, IResGCKey? andReleaseGCKey) => UnloadResByType(path, isTemplate ? ResType.Template : ResType.Other, andReleaseGCKey);

    public void UnloadResByType(string? path, ResType resType, object? andReleaseGCKey)
    {
        var found = _cbus is null ? path : InLanguage(path);
        _loader?.UnloadRes(found, resType, andReleaseGCKey);
        // A resource without another holder is held by the path of its translation.
        if (found != path && path!.Equals(andReleaseGCKey))
            _loader?.UnloadRes(found, resType, found);
    }

    public void BatchUnload(bool gcNow, bool weakGCKeysOnly, string? prefix) => _loader?.BatchRelease(gcNow, weakGCKeysOnly, prefix);

    /// <summary>Ends a scene: releases all resources but those whose holders must be released explicitly.</summary>
    public void UnloadScene(string? path, string? sceneName)
    {
        Partner.ManagerOrNone<UIManager>()?.FlushDispose();
        _loader?.BatchRelease(true, true, null);
    }

    /// <summary>Adds a holder to a known bundle.</summary>
    public void AssignGCKeyByAssetUrl(string url, ResType resType, object gcKey) => _loader?.AssignGCKeyOnAB(Find(_loader, url, resType), gcKey);

    /// <summary>Releases a key from one resource's bundle, or from all without an address.</summary>
    public void ReleaseGCKey(object gcKey, ResType resType = ResType.Other, string? url = null)
    {
        if (url is null)
            _loader?.ReleaseGCKeyBroadCast(gcKey, true, true);
        else
            _loader?.ReleaseGCKeyOnAB(Find(_loader, url, resType), gcKey);
    }

    /// <summary>Registers a material by name; the first one stays.</summary>
    public void AddBuildInMaterial(string name, Material material) => _builtInMaterials.TryAdd(name, material);

    public bool CheckBuildInMaterial(string name) => _builtInMaterials.ContainsKey(name);

    public Material GetBuildInMaterial(string name) => _builtInMaterials[name];

    // Skeletons and asynchronous loads don't use the language's folder.
    private static ABUnit? Find(ResLoaderBundle bundles, string url, ResType resType) =>
        bundles.FindBundle(InLanguage(url), resType) ?? bundles.FindBundle(url, resType);

    /// <summary>The path in the current language's folder, for resources that have a version there.</summary>
    [return: NotNullIfNotNull(nameof(path))]
    private static string? InLanguage(string? path) =>
        path is not null && Partner.ManagerOrNone<TranslateManager>() is { } translations && translations.IsResInLanguagePack(path)
            ? $"{GameSetting.Instance.TranslatePath}{translations.languagePackDir}/{path}"
            : path;
}
