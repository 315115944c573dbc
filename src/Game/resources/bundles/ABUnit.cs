/// <summary>One bundle that the loader knows: waiting, loading or loaded.</summary>
public class ABUnit
{
    public string bundleName = "";

    /// <summary>The path of the latest asynchronous request.</summary>
    public string fullName = "";

    public string fileName = "";
    public Type? type;
    public BundleOpening? request;

    /// <summary>Null before loading, and when the file couldn't be opened.</summary>
    public Bundle? bundle;

    /// <summary>The garbage collection that last found the bundle in use.</summary>
    public int gcToken = -1;

    /// <summary>The garbage collection cycle in which the dependencies were last loaded.</summary>
    public int dependencyLoadedToken = -1;

    public List<AssetUnit> assetUnitWait = [];

    /// <summary>Whether it has had a holder that must be released explicitly.</summary>
    public bool hasMenualLock;

    /// <summary>Unloads the bundle with everything that was loaded from it.</summary>
    public void Destroy()
    {
        bundle?.Unload();
        bundle = null;
        request?.Cancel();
        request = null;
        assetUnitWait.Clear();
    }
}
