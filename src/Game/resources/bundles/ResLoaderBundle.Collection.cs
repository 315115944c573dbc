using System.Text;

public partial class ResLoaderBundle
{
    private readonly StringBuilder _report = new();

    /// <summary>Something was loaded or released since the last collection.</summary>
    private bool _assetChangedFlag;

    private int _gcCycle = 1;
    private double _lastCollection = 10;

    public void GCImmediate() => GCCollection(true, true);

    /// <summary>Finds what nobody holds, directly or through a bundle that needs it, and unloads it.</summary>
    public void GCCollection(bool flushNow, bool forced)
    {
        _lastCollection = Clock.RealNow;
        if (!forced && !_assetChangedFlag)
            return;
        _assetChangedFlag = false;
        _gcCycle++;
        foreach (var (unit, holders) in refGCRoots.ToArray())
        {
            holders.RemoveGone();
            if (holders.IsEmpty)
                LetGo(unit);
        }
        foreach (var unit in refGCRoots.Keys)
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
        _report.Append($"====AssetGC卸载({loaded.Count}/{_loadedAssetDic.Count}，保留{refGCRoots.Count}Roots, {_loadedAssetDic.Count - loaded.Count}AB)====\n");
        Drop(loaded, _loadedAssetDic, isNamed: true);
        var loading = Unmarked(_loadingAsyncDic);
        _report.Append($"取消加载({loading.Count}/{_loadingAsyncDic.Count})：");
        Drop(loading, _loadingAsyncDic, isNamed: true);
        var waiting = Unmarked(_loadAsyncWaitDic);
        _report.Append($"取消待加载({waiting.Count}/{_loadAsyncWaitDic.Count})：");
        Drop(waiting, _loadAsyncWaitDic, isNamed: false);
        if (echoOn)
            Log.Info(_report.ToString());
        _report.Clear();
    }

    private List<ABUnit> Unmarked(OrderedDictionary<string, ABUnit> units) => [.. units.Values.Where(unit => unit.gcToken != _gcCycle)];

    private void Drop(List<ABUnit> units, OrderedDictionary<string, ABUnit> from, bool isNamed)
    {
        foreach (var unit in units)
        {
            if (isNamed)
                _report.Append(unit.bundleName).Append(", ");
            from.Remove(unit.bundleName);
            unit.Destroy();
        }
        _report.Append('\n');
    }
}
