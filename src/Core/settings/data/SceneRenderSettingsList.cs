using QV.Core.Common.Protocol.Data;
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

    protected override void CopyValues(IJsonData data, bool import)
    {
        base.CopyValues(data, import);
        // Records of the same scenes count as equal lists, so the values are still to be copied.
        if (data is SceneRenderSettingsList other)
            foreach (var (stored, next) in list.Zip(other.list))
                UpdateNested(stored, next, import);
    }
}
