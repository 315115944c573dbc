/// <summary>The way from a resource's path to the asset.</summary>
public interface IResLoader
{
    void InitParams();

    /// <summary>Forgets which bundles are loaded.</summary>
    void Clear();

    void Destroy();

    T? GetRes<T>(string? path, object? gcKey) where T : class;

    /// <summary>Whether there is such a resource; asking for one that isn't there is no fault.</summary>
    bool HasRes<T>(string path) where T : class;

    ABUnit? LoadAsync<T>(string path, bool isTemplate, Action<object?>? callback, object? gcKey) where T : class;

    /// <summary>Releases one holding of a key on the bundle of a path.</summary>
    void UnloadRes(string? resPath, ResManager.ResType resType, object? andReleaseGCKey);

    void BatchRelease(bool gcNow, bool weakGCKeysOnly, string? prefix);

    void ReleaseABRefsDirectlyByPrefix(string startWord, bool weakGCKeysOnly);

    void SetWorldWhiteList(string[] list);

    void ClearWorldWhiteList();

    void SetWhiteList(string[] list);

    void ClearWhiteList();

    void GCImmediate();

    /// <summary>Loads the bundle of a path without any asset.</summary>
    void LoadAB(string path, ResManager.ResType resType, string? gcKey);

    void LoadAB(string path, ResManager.ResType resType, IResGCKey? gcKey);
}
