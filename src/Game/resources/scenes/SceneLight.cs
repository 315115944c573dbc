using QV.Core.Settings;
using QV.Core.Settings.Data;
using QV.Core.Settings.Protocol;
using QV.Core.Utils;

namespace Scenes.Control;

/// <summary>Applies the light and fog that are stored for a scene when it becomes the active one.</summary>
internal static class SceneLight
{
    public static void Restore(string? sceneName)
    {
        if (!string.IsNullOrEmpty(sceneName) && UtilsSAssets.BuiltInResources is not null && SceneRenderSettings.Instance?.GetSettings(sceneName) is { } stored)
            Apply(stored);
    }

    // The engine draws no flares and halos, so their settings are ignored.
    private static void Apply(SceneRenderSettingsData stored)
    {
        RenderSettings.Ambient = (AmbientSource)stored.AmbientMode;
        RenderSettings.EquatorColor = stored.AmbientEquatorColor;
        RenderSettings.GroundColor = stored.AmbientGroundColor;
        RenderSettings.SkyColor = stored.AmbientMode == AmbientMode.Flat ? stored.AmbientLight : stored.AmbientSkyColor;
        RenderSettings.AmbientIntensity = stored.AmbientIntensity;
        RenderSettings.HasFog = stored.Fog;
        RenderSettings.FogCurve = (FogCurve)stored.FogMode;
        RenderSettings.FogColor = stored.FogColor;
        RenderSettings.FogDensity = stored.FogDensity;
        RenderSettings.FogStart = stored.FogStartDistance;
        RenderSettings.FogEnd = stored.FogEndDistance;
        RenderSettings.ReflectionIntensity = stored.ReflectionIntensity;
    }
}
