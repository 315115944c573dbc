namespace Engine;

/// <summary>The easing functions of <see cref="Ease"/>.</summary>
public static class Easing
{
    /// <summary>The easing of tweens that don't set one.</summary>
    public const Ease Default = Ease.OutQuad;

    private const float Overshoot = 1.70158f;

    /// <summary>The eased progress at a point in time, both from 0 to 1.</summary>
    public static float At(Ease ease, float t)
    {
        if (ease == Ease.Unset)
            ease = Default;
        if (ease is Ease.Linear or < Ease.Unset or > Ease.InOutFlash)
            return t;
        if (ease >= Ease.Flash)
            return Flash(ease, t);
        var family = ((int)ease - 2) / 3;
        return (((int)ease - 2) % 3) switch
        {
            0 => In(family, t),
            1 => 1 - In(family, 1 - t),
            _ => t < 0.5f ? In(family, t * 2) / 2 : 1 - In(family, 2 - t * 2) / 2,
        };
    }

    private static float In(int family, float t) => family switch
    {
        0 => 1 - MathF.Cos(t * MathF.PI / 2),
        1 => t * t,
        2 => t * t * t,
        3 => t * t * t * t,
        4 => t * t * t * t * t,
        5 => t <= 0 ? 0 : MathF.Pow(2, 10 * t - 10),
        6 => 1 - MathF.Sqrt(Math.Max(0, 1 - t * t)),
        7 => t is <= 0 or >= 1 ? Math.Clamp(t, 0, 1) : -MathF.Pow(2, 10 * t - 10) * MathF.Sin((t * 10 - 10.75f) * (2 * MathF.PI / 3)),
        8 => t * t * ((Overshoot + 1) * t - Overshoot),
        _ => 1 - Bounce(1 - t),
    };

    private static float Bounce(float t) => t switch
    {
        < 1 / 2.75f => 7.5625f * t * t,
        < 2 / 2.75f => 7.5625f * (t -= 1.5f / 2.75f) * t + 0.75f,
        < 2.5f / 2.75f => 7.5625f * (t -= 2.25f / 2.75f) * t + 0.9375f,
        _ => 7.5625f * (t -= 2.625f / 2.75f) * t + 0.984375f,
    };

    // A single flash, which ends at 1 like every other function.
    private static float Flash(Ease ease, float t) => ease switch
    {
        Ease.InFlash => t * t,
        Ease.OutFlash => t * (2 - t),
        Ease.InOutFlash => t * t * (3 - 2 * t),
        _ => t,
    };
}
