/// <summary>A request for one asset, with its callbacks.</summary>
public class AssetUnit
{
    public string fullName = "";
    public string fileName = "";
    public Type? type;
    public AssetLoading? assetRequest;
    public List<Action<object?>> callBackList = [];

    /// <summary>The bundle, unless this is a request for a dependency.</summary>
    internal ABUnit? unit;

    /// <summary>The holding that this request has added, which is removed again when there is no such asset.</summary>
    internal BundleHolders.Holding? holding;

    internal void Answer(object? asset)
    {
        foreach (var callback in callBackList)
            callback(asset);
        callBackList.Clear();
    }
}
