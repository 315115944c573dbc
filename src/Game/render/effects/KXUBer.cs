namespace KxEffect;

/// <summary>Bloom, colour grading, vignette, chromatic aberration and lens distortion in one pass over a camera's image.</summary>
public class KXUBer : UberEffect
{
    private const float AberrationScale = 0.05f;
    private const float MaxAngle = 160;

    private readonly BloomPyramid _pyramid = new();
    private readonly GradingTable _table = new();
    private Material? _profile;

    public readonly BloomSettings Bloom = new();
    public readonly GradingSettings ColorGrading = new();
    public readonly VignetteSettings Vignette = new();
    public readonly ChromaticAberrationSettings ChromaticAberration = new();
    public readonly LensDistortionSettings LensDistortion = new();

    public bool isEnableBLOOM = true;
    public bool isEnableLD = true;

    /// <summary>Stored settings, see <see cref="Refresh"/>.</summary>
    public Material? profile
    {
        get => _profile;
        set
        {
            _profile = value;
            Refresh();
        }
    }

    /// <summary>Applies the profile; settings that it doesn't name keep their value.</summary>
    public void Refresh()
    {
        if (_profile is not null)
            EffectProfile.Read(_profile, Bloom, ColorGrading, Vignette, ChromaticAberration, LensDistortion);
        _table.CatchSpline(ColorGrading);
    }

    /// <summary>Changes to another profile little by little.</summary>
    public void FadeTo(Material next, float seconds)
    {
        Tweens.Kill(this);
        profile ??= next;
        var (last, mixed) = (profile.Values.Vectors, next.Copy());
        Tweens.Value(0f, 1f, seconds, share =>
        {
            foreach (var (id, to) in next.Values.Vectors)
                mixed.Values.Set(id, Vector4.Lerp(last.GetValueOrDefault(id, to), to, share));
            profile = share < 1 ? mixed : next;
        }, this);
    }

    /// <summary>Stores the settings in the profile.</summary>
    public void Save()
    {
        if (_profile is not null)
            EffectProfile.Write(_profile, Bloom, ColorGrading, Vignette, ChromaticAberration, LensDistortion);
    }

    protected override void SetValues(Texture source, ShaderValues values)
    {
        if (isEnableBLOOM)
            _pyramid.Render(source, Bloom, values);
        else
            values.Set(LocalShaderIDs.Bloom_Settings, default(Vector4));
        _table.Apply(ColorGrading, values);
        values.Set(LocalShaderIDs.ChromaticAberration_Amount, ChromaticAberration.intensity * AberrationScale);
        values.Set(LocalShaderIDs.Vignette_Settings, Vignette.Values);
        var (centre, amount) = Distort(LensDistortion);
        values.Set(LocalShaderIDs.Distortion_CenterScale, centre);
        values.Set(LocalShaderIDs.Distortion_Amount, isEnableLD ? amount : default);
    }

    protected override void Clean() => _pyramid.Release();

    protected override void OnDisabled() => _table.Release();

    internal static (Vector4 Centre, Vector4 Amount) Distort(LensDistortionSettings lens)
    {
        var angle = Math.Min(MaxAngle, Math.Max(MathF.Abs(lens.intensity), 1) * 1.6f) * MathF.PI / 180;
        var intensity = lens.intensity == 0 ? 0.01f : lens.intensity;
        return (new(lens.centerX, lens.centerY, Math.Max(lens.intensityX, 0.0001f), Math.Max(lens.intensityY, 0.0001f)),
            new(intensity >= 0 ? angle : 1 / angle, 2 * MathF.Tan(angle / 2), 1 / lens.scale, intensity));
    }
}
