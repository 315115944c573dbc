using QV.Core.Settings.Data;
using QV.Core.Settings.Protocol;

namespace QV.Core.Settings;

/// <summary>The light, fog and reflections of each scene.</summary>
public class SceneRenderSettings()
    : SListSettings<SceneRenderSettings, SceneRenderSettingsList, SceneRenderSettingsData>(true, 0), ISceneRenderSettings<SceneRenderSettingsData>
{
    public virtual bool SaveSettings(SceneRenderSettingsData? iSettings) => body.SaveSettings(iSettings);

    public virtual SceneRenderSettingsData? GetSettings(string? iSceneName) => body.GetSettings(iSceneName);
}
