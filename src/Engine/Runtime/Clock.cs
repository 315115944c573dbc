using System.Diagnostics;

namespace Engine;

/// <summary>The game's time. The caller of <see cref="GameLoop.Frame"/> says how much of it passes.</summary>
public static class Clock
{
    /// <summary>The length of a fixed step in seconds.</summary>
    public const float Step = 1 / 60f;

    // Nearly 14,200 seconds: sines and repeating textures with a round speed are back where they began, so the jump isn't seen.
    private const double FlowLength = 2260 * Math.Tau;

    private static long _begun;

    /// <summary>Seconds since the last frame, scaled; inside a fixed step, the step's length.</summary>
    public static float Delta => InFixedStep ? Step : FrameDelta;

    /// <summary>Seconds since the last frame, whatever the scale.</summary>
    public static float RealDelta { get; private set; }

    /// <summary>Scaled seconds since the start.</summary>
    public static double Now { get; private set; }

    /// <summary>Scaled seconds for waves and other endless movements. They begin anew every four hours, since a float that counted days would advance in jerks.</summary>
    public static float Flow => (float)(Now % FlowLength);

    /// <summary>Real seconds since the start.</summary>
    public static double RealNow { get; private set; }

    /// <summary>The real time of the last frame. A press that arrives now may have waited since then, which is long after a slow frame.</summary>
    public static double RealBefore => RealNow - RealDelta;

    /// <summary>How fast game time runs; 0 stops fixed steps, delayed calls and tweens, but not frames.</summary>
    public static float Scale { get; set; } = 1;

    public static int FrameCount { get; private set; }

    public static long StepCount { get; internal set; }

    public static bool InFixedStep { get; internal set; }

    internal static float FrameDelta { get; private set; }

    /// <summary>Whether the current frame has already taken longer than one refresh of the screen.</summary>
    internal static bool IsLate => Stopwatch.GetElapsedTime(_begun).TotalSeconds > Step;

    internal static void Advance(double elapsed)
    {
        _begun = Stopwatch.GetTimestamp();
        RealDelta = (float)elapsed;
        FrameDelta = (float)(elapsed * Scale);
        RealNow += elapsed;
        Now += elapsed * Scale;
        FrameCount++;
    }

    internal static void Reset()
    {
        RealDelta = FrameDelta = 0;
        Now = RealNow = 0;
        Scale = 1;
        FrameCount = 0;
        StepCount = 0;
        InFixedStep = false;
    }
}
