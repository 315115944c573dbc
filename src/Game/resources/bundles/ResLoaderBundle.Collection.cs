public partial class ResLoaderBundle
{
    /// <summary>Something was loaded or released since the last garbage collection.</summary>
    private bool _assetChangedFlag;

    private int _gcCycle = 1;
    private double _lastCollection = 10;

    public void GCImmediate() => GCCollection(true, true);

    /// <summary>Unloads every bundle that has no holder and that no held bundle depends on.</summary>
    public void GCCollection(bool flushNow, bool forced)
    {
        _lastCollection = Clock.RealNow;
        if (!forced && !_assetChangedFlag)
            return;
        _assetChangedFlag = false;
        _gcCycle++;
        foreach (var (unit, holders) in _refGCRoots.ToArray())
        {
            holders.RemoveGone();
            if (holders.IsEmpty)
                LetGo(unit);
        }
        foreach (var unit in _refGCRoots.Keys)
            MarkGCExempt_rec(unit);
        if (flushNow)
            GCFlush();
    }

    public void MarkGCExempt_rec(ABUnit root)
    {
        root.gcToken = _gcCycle;
        foreach (var name in GetDepends(root.bundleName) ?? [])
            if (FindUnit(name) is { } unit && unit.gcToken != _gcCycle)
                MarkGCExempt_rec(unit);
    }

    public void GCFlush()
    {
        var loaded = Unmarked(_loadedAssetDic);
        if (loaded.Count > 0)
            _known.Clear();
        var loading = Unmarked(_loadingAsyncDic);
        var waiting = Unmarked(_loadAsyncWaitDic);
        if (echoOn)
            Report(loaded, loading, waiting);
        Drop(loaded, _loadedAssetDic);
        Drop(loading, _loadingAsyncDic);
        Drop(waiting, _loadAsyncWaitDic);
    }

    private void Report(List<ABUnit> loaded, List<ABUnit> loading, List<ABUnit> waiting)
    {
        static string Names(List<ABUnit> units) => string.Concat(units.Select(unit => unit.bundleName + ", "));
        Log.Info($"====AssetGC卸载({loaded.Count}/{_loadedAssetDic.Count}，保留{_refGCRoots.Count}Roots, {_loadedAssetDic.Count - loaded.Count}AB)====\n{Names(loaded)}\n"
            + $"取消加载({loading.Count}/{_loadingAsyncDic.Count})：{Names(loading)}\n取消待加载({waiting.Count}/{_loadAsyncWaitDic.Count})：\n");
    }

    private List<ABUnit> Unmarked(OrderedDictionary<string, ABUnit> units) => [.. units.Values.Where(unit => unit.gcToken != _gcCycle)];

    private static void Drop(List<ABUnit> units, OrderedDictionary<string, ABUnit> from)
    {
        foreach (var unit in units)
        {
            from.Remove(unit.bundleName);
            unit.Destroy();
        }
    }
}
