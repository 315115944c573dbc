/// <summary>A simple bloom for a single camera: bright areas are blurred and added to the image.</summary>
public class BloomEffect : ImageEffect
{
    private const int BoxDownPrefilterPass = 0;
    private const int BoxDownPass = 1;
    private const int BoxUpPass = 2;
    private const int ApplyBloomPass = 3;
    private const int DebugBloomPass = 4;
    private const int MinHeight = 4;

    private readonly Stack<Texture> _levels = [];

    public float intensity = 1;
    public int iterations = 4;
    public float threshold = 1;
    public float softThreshold = 0.5f;

    /// <summary>Shows only the bloom.</summary>
    public bool debug;

    /// <summary>The sizes of the downsampled textures.</summary>
    public static IEnumerable<(int Width, int Height)> Sizes(int width, int height, int iterations)
    {
        (width, height) = (width / 2, height / 2);
        yield return (width, height);
        for (var i = 1; i < iterations && height >= MinHeight; i++)
        {
            (width, height) = (width / 2, height / 2);
            yield return (width, height);
        }
    }

    protected override void Apply(Texture source, Texture target)
    {
        var glow = Material ??= new("Hidden/Glow");
        var knee = threshold * softThreshold;
        glow.Values.Set("_Filter", new Vector4(threshold, threshold - knee, 2 * knee, 0.25f / (knee + 0.00001f)));
        glow.Values.Set("_Intensity", MathF.Pow(intensity, 2.2f));
        var current = source;
        foreach (var (width, height) in Sizes(source.Width, source.Height, iterations))
        {
            var smaller = Graphics.GetTemporary(width, height);
            Graphics.Blit(current, smaller, glow, _levels.Count == 0 ? BoxDownPrefilterPass : BoxDownPass);
            _levels.Push(current = smaller);
        }
        _levels.Pop();
        while (_levels.TryPop(out var larger))
        {
            Graphics.Blit(current, larger, glow, BoxUpPass);
            Graphics.Release(current);
            current = larger;
        }
        glow.Values.Set("_SourceTex", source);
        Graphics.Blit(current, target, glow, debug ? DebugBloomPass : ApplyBloomPass);
        Graphics.Release(current);
    }
}
