/*
 * Offers a scene's render values in two forms: four nested records, which can't be replaced
 * through this interface, and flat properties that can be set one by one. A flat name puts the
 * group before the value, so FogDensity corresponds to Density in FogSettings.
 */
using Engine;
using QV.Core.Settings.Data;

namespace QV.Core.Settings.Protocol;

/// <summary>The light, fog and reflections of one scene.</summary>
public interface ISceneRenderSettingsData
{
    string? SceneName { get; }
    AmbientSettings AmbientSettings { get; }
    FlareSettings FlareSettings { get; }
    FogSettings FogSettings { get; }
    ReflectionSettings ReflectionSettings { get; }
    AmbientMode AmbientMode { get; set; }
    Color AmbientEquatorColor { get; set; }
    Color AmbientGroundColor { get; set; }
    Color AmbientSkyColor { get; set; }
    Color AmbientLight { get; set; }
    float AmbientIntensity { get; set; }
    float FlareFadeSpeed { get; set; }
    float FlareStrength { get; set; }
    bool Fog { get; set; }
    Color FogColor { get; set; }
    float FogDensity { get; set; }
    FogMode FogMode { get; set; }
    float FogStartDistance { get; set; }
    float FogEndDistance { get; set; }
    DefaultReflectionMode DefaultReflectionMode { get; set; }
    int ReflectionBounces { get; set; }
    float ReflectionIntensity { get; set; }
    /// <summary>
    /// This and the next value can only be read here, unlike the flat values above.
    /// </summary>
    float HaloStrength { get; }
    Color SubtractiveShadowColor { get; }
}
