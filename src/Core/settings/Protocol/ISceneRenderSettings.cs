namespace QV.Core.Settings.Protocol;

/// <summary>The look of each scene by its name.</summary>
public interface ISceneRenderSettings<TElement>
{
    bool SaveSettings(TElement? settings);
    TElement? GetSettings(string? sceneName);
}
