/// <summary>A request for one asset, with its callbacks.</summary>
public class AssetUnit
{
    public string fullName = "";
    public string fileName = "";
    public Type? type;
    public AssetLoading? assetRequest;
    public List<Action<object?>> callBackList = [];

    /// <summary>The holder that this request has added, which is removed again when there is no such asset.</summary>
    internal (ABUnit Unit, object? Key)? holding;

    internal void Answer(object? asset)
    {
        foreach (var callback in callBackList)
            callback(asset);
        callBackList.Clear();
    }
}
