/// <summary>One asset that somebody waits for.</summary>
public class AssetUnit
{
    public string fullName = "";
    public string fileName = "";
    public Type? type;
    public AssetLoading? assetRequest;
    public List<Action<object?>> callBackList = [];

    internal void Answer(object? asset)
    {
        foreach (var callback in callBackList)
            callback(asset);
        callBackList.Clear();
    }
}
