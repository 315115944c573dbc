using QV.Core.IO.Protocol;
using QV.Core.Utils;

/// <summary>Settings and small records that ship beside the bundles and can be read before any of them.</summary>
public sealed class ShippedResources : IBuiltInResources
{
    public TAsset? Load<TAsset>(string path) where TAsset : class => LoadText(path) is { } text ? UtilsSAssets.ReadAsset<TAsset>(text) : null;

    public string? LoadText(string path)
    {
        var file = $"{Folders.Installed}/Resources/{path}.json";
        return File.Exists(file) ? File.ReadAllText(file) : null;
    }
}
