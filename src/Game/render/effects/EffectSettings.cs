namespace KxEffect;

/// <summary>Bloom: light that spills over the edges of bright areas.</summary>
public class BloomSettings
{
    public float intensity;

    /// <summary>Only brighter pixels contribute.</summary>
    public float threshold = 1;

    /// <summary>0 is a hard threshold, 1 a soft one.</summary>
    public float softKnee = 0.5f;

    public float clamp = 65472;

    /// <summary>How far the bloom spreads, up to 10.</summary>
    public float diffusion = 7;

    /// <summary>Stretches the bloom: -1 vertically, 1 horizontally.</summary>
    public float anamorphicRatio;

    public Color color = Color.White;
    public bool fastMode;
    public float dirtIntensity;
}

/// <summary>Colour grading.</summary>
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

    /// <summary>The channel mixer: how many percent of the old red, green and blue make up the new red, green or blue.</summary>
    public Vector4 mixerRed = new(100, 0, 0, 0);

    public Vector4 mixerGreen = new(0, 100, 0, 0);
    public Vector4 mixerBlue = new(0, 0, 100, 0);

    /// <summary>Offsets for shadows, midtones and highlights: one for each channel, and one for all in w.</summary>
    public Vector4 lift;

    public Vector4 gamma;
    public Vector4 gain;

    public Curve masterCurve = Curve.Line(0, 1);
    public Curve redCurve = Curve.Line(0, 1);
    public Curve greenCurve = Curve.Line(0, 1);
    public Curve blueCurve = Curve.Line(0, 1);

    /// <summary>A hue shift by hue, and a saturation factor by hue, saturation and luminance; null changes nothing.</summary>
    public Curve? hueVsHueCurve;

    public Curve? hueVsSatCurve;
    public Curve? satVsSatCurve;
    public Curve? lumVsSatCurve;
}

/// <summary>A vignette: darkened corners.</summary>
public class VignetteSettings
{
    public float intensity = 0.5f;
    public float smoothness = 0.5f;
    public float roundness = 0.5f;

    /// <summary>A circle, whatever the image's aspect ratio.</summary>
    public bool rounded;

    internal Vector4 Values => new(intensity * 3, smoothness * 5, roundness + (1 - roundness) * 6, rounded ? 1 : 0);
}

/// <summary>Chromatic aberration: colour fringes that grow towards the edges.</summary>
public class ChromaticAberrationSettings
{
    public float intensity;
}

/// <summary>Lens distortion.</summary>
public class LensDistortionSettings
{
    /// <summary>Above 0 it is a barrel distortion, below 0 a pincushion distortion.</summary>
    public float intensity;

    public float intensityX = 1;
    public float intensityY = 1;
    public float centerX;
    public float centerY;
    public float scale = 1;
}
