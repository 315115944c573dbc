namespace QV.Core.Settings.Protocol;

/// <summary>The render settings of each scene, by name.</summary>
public interface ISceneRenderSettings<TElement>
{
    bool SaveSettings(TElement? settings);
    TElement? GetSettings(string? sceneName);
}
