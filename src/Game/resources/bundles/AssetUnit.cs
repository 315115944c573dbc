/// <summary>One asset that somebody waits for.</summary>
public class AssetUnit
{
    public string fullName = "";
    public string fileName = "";
    public Type? type;
    public AssetLoading? assetRequest;
    public List<Action<object?>> callBackList = [];

    /// <summary>The holding that this request has added, when it can be taken back.</summary>
    internal (ABUnit Unit, string Key)? holding;

    internal void Answer(object? asset)
    {
        foreach (var callback in callBackList)
            callback(asset);
        callBackList.Clear();
    }
}
