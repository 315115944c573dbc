namespace Engine;

/// <summary>The easing between two keys, as a cubic Bézier curve: maps the fraction of the time to the fraction of the change.</summary>
/// <param name="Start">The height of the first inner control point.</param>
/// <param name="End">The height of the second one.</param>
public readonly record struct KeyEase(float Start, float End)
{
    /// <summary>Eases in and out.</summary>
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
