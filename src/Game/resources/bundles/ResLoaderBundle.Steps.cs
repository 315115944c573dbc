public partial class ResLoaderBundle
{
    private const double GcInterval = 10;

    public ABUnit? LoadAsync<T>(string resPath, bool isTemplate, Action<object?>? callback, object? gcKey) where T : class
    {
        var name = GetBundleName(Normalise(resPath), isTemplate ? ResManager.ResType.Template : ResManager.ResType.Other)!;
        return LoadBundleAsync(name, resPath, true, typeof(T), callback, gcKey);
    }

    /// <summary>Starts to load all assets at a path, of any type. A missing one is logged only when it is requested.</summary>
    public IEnumerable<AssetLoading> LoadAhead(string givenPath, object gcKey)
    {
        var path = Normalise(givenPath);
        var name = path[(path.LastIndexOf('/') + 1)..];
        var bundles = path == name ? [] : new[] { ResManager.ResType.Other, ResManager.ResType.Template }.Select(type => GetBundleName(path, type)!).Distinct();
        return bundles
            .Where(bundle => File.Exists(PathOf(bundle)))
            .Select(bundle => LoadBundle(bundle, gcKey, null).bundle)
            .OfType<Bundle>()
            .SelectMany(bundle => bundle.Assets.Where(asset => IsCalled(asset.Name, name)).Select(asset => bundle.LoadInSteps(asset.Name, asset.Type)));
    }

    private static bool IsCalled(string asset, string name) =>
        asset.StartsWith(name, StringComparison.OrdinalIgnoreCase) && (asset.Length == name.Length || asset.AsSpan(name.Length).Equals(".mat", StringComparison.OrdinalIgnoreCase));

    private ABUnit LoadBundleAsync(string bundleName, string resPath, bool asGCRoot, Type? type, Action<object?>? callback, object? gcKey)
    {
        _assetChangedFlag = true;
        var unit = FindUnit(bundleName);
        if (unit is null)
        {
            unit = GetABUnit(bundleName);
            _waiting[bundleName] = unit;
        }
        unit.fullName = resPath;
        unit.fileName = GetFileName(resPath);
        var asset = new AssetUnit { fullName = resPath, fileName = GetFileName(resPath), type = type };
        if (callback is not null)
            asset.callBackList.Add(callback);
        unit.assetUnitWait.Add(asset);
        if (asGCRoot)
        {
            (asset.unit, asset.holding) = (unit, Hold(unit, gcKey));
            foreach (var dependency in GetDepends(bundleName) ?? [])
                LoadBundleAsync(dependency, resPath, false, null, null, null).gcToken = _gcCycle;
        }
        if (_loaded.ContainsKey(bundleName))
            StartLoadAssetAsync(unit);
        return unit;
    }

    private void StartLoadAssetAsync(ABUnit unit)
    {
        if (unit.bundle is null)
            LetGo(unit);
        // Without a callback only the bundle was requested, such as for a dependency.
        foreach (var asset in unit.assetUnitWait.Where(asset => asset.callBackList.Count > 0))
        {
            asset.assetRequest = unit.bundle?.LoadInSteps(asset.type == typeof(Material) ? asset.fileName + ".mat" : asset.fileName, asset.type);
            _loadingAssets.Add(asset);
        }
        unit.assetUnitWait.Clear();
    }

    private void AfterLoaded(ABUnit unit)
    {
        if (unit.request is { } request)
        {
            unit.bundle = request.Bundle;
            unit.request = null;
        }
        // The next request retries a failed asynchronous load; a failed synchronous load stays until it is garbage-collected.
        if (!_loading.Remove(unit.bundleName) || unit.bundle is not null)
            _loaded.TryAdd(unit.bundleName, unit);
        StartLoadAssetAsync(unit);
    }

    /// <summary>Runs each step: starts waiting loads, finishes loaded ones, and runs the garbage collection at intervals.</summary>
    private void Update()
    {
        StartWaiting();
        // AfterLoaded removes the bundle from the list.
        for (var index = 0; index < _loading.Count;)
            if (_loading.GetAt(index).Value is { request.IsDone: true } done)
                AfterLoaded(done);
            else
                index++;
        FinishAssets();
        if (Clock.RealNow - _lastCollection > GcInterval)
            GCCollection(true, false);
    }

    private void StartWaiting()
    {
        while (_waiting.Count > 0 && _loading.Count <= GameSetting.Instance.abLoadingMax)
        {
            var (name, unit) = _waiting.GetAt(0);
            _waiting.RemoveAt(0);
            // The last garbage collection found no holder for it.
            if (unit.gcToken != _gcCycle)
            {
                unit.Destroy();
                continue;
            }
            unit.request = Bundle.OpenInSteps(PathOf(name), name, HotfixSetting.Instance.bundleKey);
            _loading[name] = unit;
        }
    }

    private void FinishAssets()
    {
        if (_loadingAssets.Count == 0)
            return;
        foreach (var asset in _loadingAssets.ToArray())
            // A callback may have destroyed the loader, which drops the remaining requests.
            if (asset.assetRequest is not { IsDone: false } && _loadingAssets.Remove(asset))
            {
                // The bundle may have been unloaded since.
                var found = asset.assetRequest?.Asset is { } loaded && Alive(loaded) ? loaded : null;
                if (found is null)
                    GiveUp(asset);
                asset.Answer(found);
            }
    }

    private void GiveUp(AssetUnit asset)
    {
        if (asset.unit is not { } unit)
            return;
        // A bundle that was unloaded meanwhile isn't missing the asset.
        if (unit.bundle is not null)
            Miss(unit.bundleName, asset.type!, asset.fileName);
        if (asset.holding is { } holding)
            TakeBack(unit, holding);
    }
}
