namespace Engine;

/// <summary>The way from one key to the next: a share of the time in, a share of the way out.</summary>
/// <param name="Start">How far the way is when it leaves the first key's level, as the first inner point of a curve.</param>
/// <param name="End">The second inner point.</param>
public readonly record struct KeyEase(float Start, float End)
{
    /// <summary>Soft at both ends.</summary>
    public static KeyEase Soft => new(0, 1);

    public static KeyEase Line => new(1 / 3f, 2 / 3f);

    /// <summary>Holds until the next key.</summary>
    public static KeyEase Step => new(float.NaN, float.NaN);

    public bool IsStep => float.IsNaN(Start);

    public float At(float u)
    {
        var v = 1 - u;
        return IsStep ? 0 : 3 * u * v * (Start * v + End * u) + u * u * u;
    }
}
