using KxEffect;

namespace Kx;

/// <summary>Bloom alone.</summary>
public class Bloom : UberEffect
{
    private readonly BloomPyramid _pyramid = new();

    public BloomSettings Settings = new();

    protected override void SetValues(Texture source, ShaderValues values) => _pyramid.Render(source, Settings, values);

    protected override void Clean() => _pyramid.Release();
}

/// <summary>Colour grading alone.</summary>
public class ColorGradingEffect : UberEffect
{
    private readonly GradingTable _table = new();

    public GradingSettings Settings = new();

    public void DirectCatchSpline() => _table.CatchSpline(Settings);

    protected override void SetValues(Texture source, ShaderValues values) => _table.Apply(Settings, values);

    protected override void OnDisabled() => _table.Release();
}

/// <summary>A vignette alone.</summary>
public class Vignette : UberEffect
{
    public VignetteSettings Settings = new();

    protected override void SetValues(Texture source, ShaderValues values) => values.Set(LocalShaderIDs.Vignette_Settings, Settings.Values);
}
