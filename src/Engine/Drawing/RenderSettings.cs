namespace Engine;

/// <summary>The fog, the sky and the ambient light that all cameras share.</summary>
public static class RenderSettings
{
    public static bool HasFog { get; set; }
    public static FogCurve FogCurve { get; set; }
    public static Color FogColor { get; set; }

    /// <summary>For the exponential curves.</summary>
    public static float FogDensity { get; set; }

    /// <summary>For the linear curve: the distances at which fog begins and at which it hides everything.</summary>
    public static float FogStart { get; set; }
    public static float FogEnd { get; set; }

    public static AmbientSource Ambient { get; set; }

    /// <summary>The colour of flat ambient light, or the sky's colour in a gradient of three.</summary>
    public static Color SkyColor { get; set; }
    public static Color EquatorColor { get; set; }
    public static Color GroundColor { get; set; }
    public static float AmbientIntensity { get; set; }

    /// <summary>Draws the sky, such as "Panorama" with a "_MainTex"; without one, the sky is a gradient of the three colours.</summary>
    public static Material? Sky { get; set; }

    /// <summary>The environment that shiny surfaces reflect, as a panorama like that of the sky; without one, nothing is reflected.</summary>
    public static Texture? Reflection
    {
        get => Graphics.Globals.GetTexture("_Reflection");
        set => Graphics.Globals.Set("_Reflection", value);
    }

    /// <summary>How bright the reflection is.</summary>
    public static float ReflectionIntensity
    {
        get => Graphics.Globals.GetFloat("_ReflectionIntensity");
        set => Graphics.Globals.Set("_ReflectionIntensity", value);
    }

    static RenderSettings() => Reset();

    public static void Reset()
    {
        HasFog = false;
        FogCurve = FogCurve.ExponentialSquared;
        FogColor = Color.FromBits(0x8a93a6ff);
        FogDensity = 0.01f;
        FogStart = 0;
        FogEnd = 300;
        Ambient = AmbientSource.Sky;
        SkyColor = Color.FromBits(0x5a6796ff);
        EquatorColor = Color.FromBits(0x8a93a6ff);
        GroundColor = Color.FromBits(0x232c50ff);
        AmbientIntensity = 1;
        Sky = null;
        Reflection = null;
        ReflectionIntensity = 1;
    }
}
