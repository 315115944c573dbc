namespace Engine;

/// <summary>How values of a type are interpolated.</summary>
/// <param name="At">Interpolates two values; the fraction may be outside 0 to 1.</param>
/// <param name="Near">Finds the equivalent end value that is closest to the start: for angles, the shorter rotation.</param>
internal sealed record Blend<T>(Func<T, T, float, T> At, Func<T, T, T>? Near = null);

/// <summary>The types of value that can be interpolated.</summary>
internal static class Blend
{
    public static readonly Blend<float> Number = new(static (from, to, share) => from + (to - from) * share);
    public static readonly Blend<Vector2> Plane = new(Vector2.Lerp);
    public static readonly Blend<Vector3> Space = new(Vector3.Lerp);
    public static readonly Blend<Color> Colour = new(Color.Lerp);

    /// <summary>Euler angles in degrees.</summary>
    public static readonly Blend<Vector3> Angles = new(
        Vector3.Lerp, static (from, to) => from + new Vector3(Shorter(to.x - from.x), Shorter(to.y - from.y), Shorter(to.z - from.z)));

    /// <summary>The instance for a type, or none when its values can't be interpolated.</summary>
    public static Blend<T>? Of<T>() => (Number as Blend<T>) ?? (Plane as Blend<T>) ?? (Space as Blend<T>) ?? Colour as Blend<T>;

    /// <summary>The equivalent angle between −180 and 180 degrees.</summary>
    public static float Shorter(float turn) => turn - 360 * MathF.Round(turn / 360);
}
