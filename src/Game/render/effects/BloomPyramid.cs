namespace KxEffect;

/// <summary>Renders bloom: bright areas are downsampled level by level, and blurred on the way back up.</summary>
internal sealed class BloomPyramid
{
    private const int MaxLevels = 16;
    private const int Prefilter = 0;
    private const int Downsample = 2;
    private const int Upsample = 4;

    private readonly Material _material = new("Hidden/Kx/Bloom");
    private readonly List<(Texture Down, Texture Up)> _levels = [];

    /// <summary>The first level's size, the number of levels, and the radius of the upsampling filter.</summary>
    public static (int Width, int Height, int Iterations, float SampleScale) Measure(int width, int height, float diffusion, float anamorphicRatio)
    {
        var ratio = Math.Clamp(anamorphicRatio, -1, 1);
        var (w, h) = ((int)(width / (2 + Math.Min(ratio, 0))), (int)(height / (2 - Math.Max(ratio, 0))));
        var steps = MathF.Log2(Math.Max(w, h)) + Math.Min(diffusion, 10) - 10;
        return (w, h, Math.Clamp((int)MathF.Floor(steps), 1, MaxLevels), 0.5f + steps - MathF.Floor(steps));
    }

    /// <summary>Renders the bloom, and passes it to the final pass.</summary>
    public void Render(Texture source, BloomSettings settings, ShaderValues final)
    {
        var (width, height, iterations, sampleScale) = Measure(Screen.Width, Screen.Height, settings.diffusion, settings.anamorphicRatio);
        var threshold = Math.Max(0, settings.threshold);
        var knee = threshold * settings.softKnee + 0.00001f;
        var fast = settings.fastMode ? 1 : 0;
        _material.Values.Set(LocalShaderIDs.SampleScale, sampleScale);
        _material.Values.Set(LocalShaderIDs.Threshold, new Vector4(threshold, threshold - knee, knee * 2, 0.25f / knee));
        _material.Values.Set(LocalShaderIDs.Params, settings.clamp);
        var last = source;
        for (var level = 0; level < iterations; level++)
        {
            _levels.Add((Graphics.GetTemporary(width, height), Graphics.GetTemporary(width, height)));
            Graphics.Blit(last, _levels[level].Down, _material, (level == 0 ? Prefilter : Downsample) + fast);
            last = _levels[level].Down;
            (width, height) = (Math.Max(width / 2, 1), Math.Max(height / 2, 1));
        }
        for (var level = iterations - 2; level >= 0; level--)
        {
            _material.Values.Set(LocalShaderIDs.BloomTex, _levels[level].Down);
            Graphics.Blit(last, _levels[level].Up, _material, Upsample + fast);
            last = _levels[level].Up;
        }
        final.Set(LocalShaderIDs.BloomTex, last);
        final.Set(LocalShaderIDs.Bloom_Settings, new Vector4(sampleScale, MathF.Pow(2, settings.intensity / 10) - 1, settings.dirtIntensity, iterations));
        final.Set(LocalShaderIDs.Bloom_Color, settings.color);
    }

    /// <summary>Releases the levels after the final pass.</summary>
    public void Release()
    {
        foreach (var (down, up) in _levels)
        {
            Graphics.Release(down);
            Graphics.Release(up);
        }
        _levels.Clear();
    }
}
