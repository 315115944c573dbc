/// <summary>Loads assets by their resource path.</summary>
public interface IResLoader
{
    void InitParams();

    /// <summary>Clears the record of loaded bundles.</summary>
    void Clear();

    void Destroy();

    T? GetRes<T>(string? path, object? gcKey) where T : class;

    /// <summary>Whether a resource exists; a missing one isn't logged.</summary>
    bool HasRes<T>(string path) where T : class;

    ABUnit? LoadAsync<T>(string path, bool isTemplate, Action<object?>? callback, object? gcKey) where T : class;

    /// <summary>Removes one holding of a key from the bundle of a path.</summary>
    void UnloadRes(string? resPath, ResManager.ResType resType, object? andReleaseGCKey);

    void BatchRelease(bool gcNow, bool weakGCKeysOnly, string? prefix);

    void ReleaseABRefsDirectlyByPrefix(string startWord, bool weakGCKeysOnly);

    void SetWorldWhiteList(string[] list);

    void ClearWorldWhiteList();

    void SetWhiteList(string[] list);

    void ClearWhiteList();

    void GCImmediate();

    /// <summary>Loads the bundle of a path, but no asset.</summary>
    void LoadAB(string path, ResManager.ResType resType, string? gcKey);

    void LoadAB(string path, ResManager.ResType resType, IResGCKey? gcKey);
}
