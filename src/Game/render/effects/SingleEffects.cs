using KxEffect;

namespace Kx;

/// <summary>Light that spills over its edges, alone.</summary>
public class Bloom : UberEffect
{
    private readonly BloomPyramid pyramid = new();

    public BloomSettings Settings = new();

    protected override void SetValues(Texture source, ShaderValues values) => pyramid.Render(source, Settings, values);

    protected override void Clean() => pyramid.Release();
}

/// <summary>Changed colours, alone.</summary>
public class ColorGradingEffect : UberEffect
{
    private readonly GradingTable table = new();

    public GradingSettings Settings = new();

    public void DirectCatchSpline() => table.CatchSpline(Settings);

    protected override void SetValues(Texture source, ShaderValues values) => table.Apply(Settings, values);

    protected override void OnDisabled() => table.Release();
}

/// <summary>Darker corners, alone.</summary>
public class Vignette : UberEffect
{
    public VignetteSettings Settings = new();

    protected override void SetValues(Texture source, ShaderValues values) => values.Set(LocalShaderIDs.Vignette_Settings, Settings.Values);
}
