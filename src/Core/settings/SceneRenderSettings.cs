/*
 * Keeps the records of scenes in a list asset and passes saving and lookup by name on to the body;
 * Instance, inherited from SAssetList, gives the shared object.
 */
using QV.Core.Settings.Data;
using QV.Core.Settings.Protocol;

namespace QV.Core.Settings;

/// <summary>The light, fog and reflections of each scene.</summary>
public class SceneRenderSettings()
    : SListSettings<SceneRenderSettings, SceneRenderSettingsList, SceneRenderSettingsData>(true, 0), ISceneRenderSettings<SceneRenderSettingsData>
{
    public virtual bool SaveSettings(SceneRenderSettingsData? settings) => body.SaveSettings(settings);

    public virtual SceneRenderSettingsData? GetSettings(string? sceneName) => body.GetSettings(sceneName);
}
