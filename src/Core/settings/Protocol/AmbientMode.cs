namespace QV.Core.Settings.Protocol;

/// <summary>Where a scene's ambient light comes from.</summary>
public enum AmbientMode
{
    SkyBox = 0,
    ThreeColors = 1,
    Flat = 3,
    Custom = 4,
}
