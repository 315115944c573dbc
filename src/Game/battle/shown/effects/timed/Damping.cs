/// <summary>Moves points like a critically damped spring: smoothly, and without overshoot.</summary>
internal static class Damping
{
    /// <summary>The point's position after the given time.</summary>
    /// <param name="speed">The point's speed, which the caller stores between the steps.</param>
    /// <param name="smoothTime">The approximate time for the whole distance, in seconds.</param>
    public static Vector3 Step(Vector3 from, Vector3 to, ref Vector3 speed, float smoothTime, float maxSpeed, float seconds)
    {
        if (seconds <= 0)
            return from;
        var rate = 2 / MathF.Max(0.0001f, smoothTime);
        var offset = from - to;
        // Limiting the distance that the spring sees keeps the speed below its limit.
        var most = maxSpeed * MathF.Max(0.0001f, smoothTime);
        if (offset.Length > most && most > 0)
            offset = offset.Normalized * most;
        var pull = (speed + offset * rate) * seconds;
        var left = MathF.Exp(-rate * seconds);
        speed = (speed - pull * rate) * left;
        var next = from - offset + (offset + pull) * left;
        if (Vector3.Dot(to - from, next - to) <= 0)
            return next;
        speed = default;
        return to;
    }
}
