namespace Engine;

/// <summary>The easing between two keys: turns a share of the time into a share of the change.</summary>
/// <param name="Start">The share of the change at the first inner control point of the curve.</param>
/// <param name="End">The same at the second inner control point.</param>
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
