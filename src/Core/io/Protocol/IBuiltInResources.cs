namespace QV.Core.IO.Protocol;

/// <summary>Loads the resources that ship with the game, by name without extension; implemented by the game.</summary>
public interface IBuiltInResources
{
    TAsset? Load<TAsset>(string path) where TAsset : class;

    string? LoadText(string path);
}
