using Engine;
using QV.Core.Settings.Protocol;

namespace QV.Core.Settings.Data;

public sealed partial class SceneRenderSettingsData
{
    public AmbientMode AmbientMode { get => ambientSettings.mode; set => ambientSettings.mode = value; }
    public Color AmbientEquatorColor { get => ambientSettings.equatorColor; set => ambientSettings.equatorColor = value; }
    public Color AmbientGroundColor { get => ambientSettings.groundColor; set => ambientSettings.groundColor = value; }
    public Color AmbientSkyColor { get => ambientSettings.skyColor; set => ambientSettings.skyColor = value; }
    public Color AmbientLight { get => ambientSettings.light; set => ambientSettings.light = value; }
    public float AmbientIntensity { get => ambientSettings.intensity; set => ambientSettings.intensity = value; }
    public float FlareFadeSpeed { get => flareSettings.fadeSpeed; set => flareSettings.fadeSpeed = value; }
    public float FlareStrength { get => flareSettings.strength; set => flareSettings.strength = value; }
    public bool Fog { get => fogSettings.fog; set => fogSettings.fog = value; }
    public Color FogColor { get => fogSettings.color; set => fogSettings.color = value; }
    public float FogDensity { get => fogSettings.density; set => fogSettings.density = value; }
    public FogMode FogMode { get => fogSettings.mode; set => fogSettings.mode = value; }
    public float FogStartDistance { get => fogSettings.startDistance; set => fogSettings.startDistance = value; }
    public float FogEndDistance { get => fogSettings.endDistance; set => fogSettings.endDistance = value; }
    public DefaultReflectionMode DefaultReflectionMode { get => reflectionSettings.defaultMode; set => reflectionSettings.defaultMode = value; }
    public int ReflectionBounces { get => reflectionSettings.bounces; set => reflectionSettings.bounces = value; }
    public float ReflectionIntensity { get => reflectionSettings.intensity; set => reflectionSettings.intensity = value; }
}
