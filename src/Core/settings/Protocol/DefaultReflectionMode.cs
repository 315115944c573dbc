namespace QV.Core.Settings.Protocol;

/// <summary>The source of a scene's reflections.</summary>
public enum DefaultReflectionMode
{
    SkyBox = 0,
    Custom = 1,
}
