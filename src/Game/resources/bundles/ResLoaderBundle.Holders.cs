public partial class ResLoaderBundle
{
    private static readonly GCKeyStruct WhiteList = new("#WhiteList", true);
    private static readonly GCKeyStruct WorldWhiteList = new("#WorldWhiteList", true);

    /// <summary>The holders of each bundle; a bundle without holders has no entry.</summary>
    private readonly Dictionary<ABUnit, BundleHolders> _refGCRoots = [];

    /// <summary>Holders to add to a bundle as soon as it is loaded, by its name.</summary>
    private readonly Dictionary<string, List<GCKeyStruct>> _holdersByBundleName = [];

    public void SetWhiteList(string[] list) => AssignAll(list, WhiteList);

    public void ClearWhiteList() => ReleaseGCKeyBroadCast(WhiteList, true, true);

    public void SetWorldWhiteList(string[] list) => AssignAll(list, WorldWhiteList);

    public void ClearWorldWhiteList() => ReleaseGCKeyBroadCast(WorldWhiteList, true, true);

    public void UnloadRes(string? path, ResManager.ResType resType, object? andReleaseGCKey)
    {
        if (string.IsNullOrEmpty(path))
            return;
        _assetChangedFlag = true;
        if (andReleaseGCKey is not null)
            ReleaseGCKeyOnAB(FindUnit(GetBundleName(Normalise(path), resType)!), andReleaseGCKey);
    }

    /// <summary>Adds a holder. Objects and strings with "#" hold once, other strings are reference-counted.</summary>
    public void AssignGCKeyOnAB(ABUnit? unit, object? gcKey)
    {
        if (unit is null)
            Log.Error($"【错误】添加GC键[{gcKey}]时找不到AB包，这通常是素材缺失导致");
        else
            Hold(unit, gcKey);
    }

    /// <summary>Adds a holder to a bundle by name; a persistent one also to bundles that are loaded later.</summary>
    public bool AssignGCKeyOnABName(string bundleName, object gcKey, bool persistent)
    {
        if (persistent)
            _holdersByBundleName.GetNewIfNo(bundleName).Add(gcKey is GCKeyStruct boxed ? boxed : new GCKeyStruct(gcKey, false));
        if (FindUnit(bundleName) is not { } unit)
            return false;
        AssignGCKeyOnAB(unit, gcKey);
        return true;
    }

    /// <summary>Removes one holding of a key; without a key, that of the first object that no longer exists.</summary>
    public void ReleaseGCKeyOnAB(ABUnit? unit, object? gcKey)
    {
        if (unit is null || !_refGCRoots.TryGetValue(unit, out var holders))
            return;
        var meaning = GCKeyStruct.Meaning(gcKey);
        if (gcKey is not null && meaning is null)
            return;
        holders.Remove(meaning);
        if (holders.IsEmpty)
            LetGo(unit);
    }

    public void ReleaseGCKeyOnABName(string bundleName, object gcKey)
    {
        ReleaseGCKeyOnAB(FindUnit(bundleName), gcKey);
        ForgetName(gcKey);
    }

    /// <summary>Removes a holder from every bundle and every name.</summary>
    public void ReleaseGCKeyBroadCast(object gcKey, bool clearABRef, bool clearNameRef)
    {
        if (clearABRef)
            foreach (var unit in _refGCRoots.Keys.ToArray())
                ReleaseGCKeyOnAB(unit, gcKey);
        if (clearNameRef)
            while (ForgetName(gcKey)) { }
    }

    public void BatchRelease(bool gcNow, bool weakGCKeysOnly, string? prefix)
    {
        foreach (var waiting in _waiting.Values)
            LetGo(waiting);
        _waiting.Clear();
        foreach (var unit in _loading.Values.Concat(_loaded.Values).ToArray())
        {
            if (prefix is not null && !unit.bundleName.StartsWith(prefix, StringComparison.Ordinal))
                continue;
            if (weakGCKeysOnly)
                SoftReleaseGCKeyOnABUnit(unit);
            else
                ReleaseABRefsDirectly(unit);
        }
        if (gcNow)
            GCCollection(true, true);
    }

    public void ReleaseABRefsDirectlyByPrefix(string startWord, bool weakGCKeysOnly) => BatchRelease(false, weakGCKeysOnly, startWord);

    /// <summary>Removes all holders but those that must be released explicitly.</summary>
    public void SoftReleaseGCKeyOnABUnit(ABUnit unit)
    {
        _assetChangedFlag = true;
        if (unit.hasMenualLock && _refGCRoots.TryGetValue(unit, out var holders))
        {
            holders.RemoveSoft();
            if (!holders.IsEmpty)
                return;
        }
        LetGo(unit);
    }

    /// <summary>Removes all holders.</summary>
    public void ReleaseABRefsDirectly(ABUnit unit)
    {
        _assetChangedFlag = true;
        _refGCRoots.Remove(unit);
    }

    public void ReleaseABNameRefsDirectly(string bundleName)
    {
        if (FindUnit(bundleName) is { } unit)
            ReleaseABRefsDirectly(unit);
        _holdersByBundleName.Remove(bundleName);
    }

    private BundleHolders.Holding? Hold(ABUnit unit, object? gcKey)
    {
        if (gcKey is null)
            return null;
        var key = gcKey is GCKeyStruct boxed ? boxed : new GCKeyStruct(gcKey, false);
        unit.hasMenualLock |= key.menualReleaseOnly;
        unit.gcToken = _gcCycle;
        return _refGCRoots.GetNewIfNo(unit).Add(key, isCounted: gcKey is string text && !text.StartsWith('#'));
    }

    private void TakeBack(ABUnit unit, BundleHolders.Holding holding)
    {
        if (!_refGCRoots.TryGetValue(unit, out var holders))
            return;
        holders.TakeBack(holding);
        if (holders.IsEmpty)
            LetGo(unit);
    }

    private void AssignAll(string[] names, GCKeyStruct key)
    {
        foreach (var name in names)
            AssignGCKeyOnABName(name, key, true);
    }

    private void LetGo(ABUnit unit)
    {
        unit.hasMenualLock = false;
        _refGCRoots.Remove(unit);
    }

    private bool ForgetName(object gcKey)
    {
        if (GCKeyStruct.Meaning(gcKey) is not { } meaning)
            return false;
        var isFound = false;
        foreach (var keys in _holdersByBundleName.Values)
            if (keys.FindIndex(key => key.Is(meaning)) is >= 0 and var index)
            {
                keys.RemoveAt(index);
                isFound = true;
            }
        return isFound;
    }
}
