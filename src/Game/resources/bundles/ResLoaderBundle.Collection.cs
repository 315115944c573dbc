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
        var loaded = Unmarked(_loaded);
        if (loaded.Count > 0)
            _known.Clear();
        var loading = Unmarked(_loading);
        var waiting = Unmarked(_waiting);
        if (echoOn)
            Report(loaded, loading, waiting);
        Drop(loaded, _loaded);
        Drop(loading, _loading);
        Drop(waiting, _waiting);
    }

    private void Report(List<ABUnit> loaded, List<ABUnit> loading, List<ABUnit> waiting)
    {
        static string Names(List<ABUnit> units) => string.Concat(units.Select(unit => unit.bundleName + ", "));
        Log.Info($"====AssetGC卸载({loaded.Count}/{_loaded.Count}，保留{_refGCRoots.Count}Roots, {_loaded.Count - loaded.Count}AB)====\n{Names(loaded)}\n"
            + $"取消加载({loading.Count}/{_loading.Count})：{Names(loading)}\n取消待加载({waiting.Count}/{_waiting.Count})：\n");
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
