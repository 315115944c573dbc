namespace KxEffect;

/// <summary>Light that spills over its edges.</summary>
public class BloomSettings
{
    public float intensity;

    /// <summary>Only brighter parts spill.</summary>
    public float threshold = 1;

    /// <summary>0 cuts hard at the threshold, 1 softly.</summary>
    public float softKnee = 0.5f;

    public float clamp = 65472;

    /// <summary>How far it spreads, up to 10.</summary>
    public float diffusion = 7;

    /// <summary>-1 stretches it sideways, 1 upwards.</summary>
    public float anamorphicRatio;

    public Color color = Color.White;
    public bool fastMode;
    public float dirtIntensity;
}

/// <summary>What becomes of each colour.</summary>
public class GradingSettings
{
    /// <summary>-100 is colder, 100 warmer.</summary>
    public float temperature;

    /// <summary>-100 is greener, 100 redder.</summary>
    public float tint;

    public Color colorFilter = Color.White;

    /// <summary>Degrees.</summary>
    public float hueShift;

    public float saturation;
    public float brightness;
    public float contrast;

    /// <summary>How many percent of each old colour the new red, green and blue hold.</summary>
    public Vector4 mixerRed = new(100, 0, 0, 0);

    public Vector4 mixerGreen = new(0, 100, 0, 0);
    public Vector4 mixerBlue = new(0, 0, 100, 0);

    /// <summary>Dark, middle and bright parts: a push for each colour, and for all in w.</summary>
    public Vector4 lift;

    public Vector4 gamma;
    public Vector4 gain;

    public Curve masterCurve = Curve.Line(0, 1);
    public Curve redCurve = Curve.Line(0, 1);
    public Curve greenCurve = Curve.Line(0, 1);
    public Curve blueCurve = Curve.Line(0, 1);

    /// <summary>What a hue turns into, and how strong each hue, strength and brightness stays; without a curve all stay as they are.</summary>
    public Curve? hueVsHueCurve;

    public Curve? hueVsSatCurve;
    public Curve? satVsSatCurve;
    public Curve? lumVsSatCurve;
}

/// <summary>Darker corners.</summary>
public class VignetteSettings
{
    public float intensity = 0.5f;
    public float smoothness = 0.5f;
    public float roundness = 0.5f;

    /// <summary>A circle, whatever the picture's shape.</summary>
    public bool rounded;

    internal Vector4 Values => new(intensity * 3, smoothness * 5, roundness + (1 - roundness) * 6, rounded ? 1 : 0);
}

/// <summary>Colours that part towards the edges.</summary>
public class ChromaticAberrationSettings
{
    public float intensity;
}

/// <summary>A picture that bulges.</summary>
public class LensDistortionSettings
{
    /// <summary>Below 0 it caves in.</summary>
    public float intensity;

    public float intensityX = 1;
    public float intensityY = 1;
    public float centerX;
    public float centerY;
    public float scale = 1;
}
