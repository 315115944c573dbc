using QV.Core.Serializable.Data;
using QV.Core.Settings.Protocol;

namespace QV.Core.Settings.Data;

/// <summary>The render settings of each scene, sorted by name.</summary>
public class SceneRenderSettingsList : SAssetListData<SceneRenderSettingsList, SceneRenderSettingsData>, ISceneRenderSettingsList<SceneRenderSettingsData>
{
    /// <summary>Adds a scene's record, or updates the existing one.</summary>
    public virtual bool SaveSettings(SceneRenderSettingsData? settings)
    {
        if (settings is not { Valid: true })
            return false;
        if (GetSettings(settings.SceneName) is { } stored)
        {
            stored.ApplyData(settings, false);
            return true;
        }
        list.Add(settings);
        Sort(true);
        return true;
    }

    public virtual SceneRenderSettingsData? GetSettings(string? sceneName) => Exist(sceneName, out var found) ? found : null;
}
