namespace QV.Core.IO.Protocol;

/// <summary>What the game ships with itself, by name without extension; the game fills it in.</summary>
public interface IBuiltInResources
{
    TAsset? Load<TAsset>(string path) where TAsset : class;

    string? LoadText(string path);
}
