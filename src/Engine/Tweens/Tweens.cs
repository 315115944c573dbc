namespace Engine;

/// <summary>Makes tweens, runs them and ends them by their target.</summary>
public static class Tweens
{
    private static readonly List<Tween> Running = [];

    public static int Count => Running.Count;

    public static Tween Value(float from, float to, float seconds, Action<float> set, object? target = null) =>
        new(target, seconds, null, share => set(from + (to - from) * share));

    public static Tween Value(Vector3 from, Vector3 to, float seconds, Action<Vector3> set, object? target = null) =>
        new(target, seconds, null, share => set(Vector3.Lerp(from, to, share)));

    public static Tween Value(Color from, Color to, float seconds, Action<Color> set, object? target = null) =>
        new(target, seconds, null, share => set(Engine.Color.Lerp(from, to, share)));

    public static Tween Move(SceneObject thing, Vector3 to, float seconds) => Between(thing, () => thing.Position, to, seconds, place => thing.Position = place);

    public static Tween MoveLocal(SceneObject thing, Vector3 to, float seconds) => Between(thing, () => thing.LocalPosition, to, seconds, place => thing.LocalPosition = place);

    public static Tween Scale(SceneObject thing, Vector3 to, float seconds) => Between(thing, () => thing.LocalScale, to, seconds, scale => thing.LocalScale = scale);

    /// <summary>Turns the shorter way.</summary>
    public static Tween RotateLocal(SceneObject thing, Vector3 angles, float seconds)
    {
        Quaternion from = default, to = Quaternion.Euler(angles);
        return new(thing, seconds, () => from = thing.LocalRotation, share => thing.LocalRotation = Quaternion.Slerp(from, to, share));
    }

    public static Tween Rotate(SceneObject thing, Vector3 angles, float seconds)
    {
        Quaternion from = default, to = Quaternion.Euler(angles);
        return new(thing, seconds, () => from = thing.Rotation, share => thing.Rotation = Quaternion.Slerp(from, to, share));
    }

    public static Tween LookAt(SceneObject thing, Vector3 point, float seconds)
    {
        Quaternion from = default, to = default;
        return new(
            thing, seconds, () => (from, to) = (thing.Rotation, Quaternion.LookRotation(point - thing.Position)),
            share => thing.Rotation = Quaternion.Slerp(from, to, share));
    }

    /// <summary>Hops to a place, so many times and so high.</summary>
    public static Tween Jump(SceneObject thing, Vector3 to, float height, int jumps, float seconds)
    {
        Vector3 from = default;
        return new Tween(thing, seconds, () => from = thing.LocalPosition, share =>
        {
            var hop = share * jumps % 1;
            thing.LocalPosition = Vector3.Lerp(from, to, share) + new Vector3(0, share >= 1 ? 0 : 4 * height * hop * (1 - hop), 0);
        }).SetEase(Ease.Linear);
    }

    /// <summary>Shakes a place about where it is and leaves it there.</summary>
    public static Tween Shake(SceneObject thing, Vector3 strength, float seconds, int vibrato = 10, float randomness = 90, bool fadesOut = true)
    {
        Vector3 from = default;
        var seed = (float)Random.Shared.NextDouble() * 100;
        return new Tween(thing, seconds, () => from = thing.LocalPosition, share =>
        {
            var left = share >= 1 ? 0 : fadesOut ? 1 - share : 1;
            var time = share * vibrato * seconds * MathF.PI;
            var wander = randomness / 90;
            var offset = new Vector3(MathF.Sin(time + seed), MathF.Sin(time * (1 + 0.31f * wander) + seed * 2), MathF.Sin(time * (1 + 0.57f * wander) + seed * 3));
            thing.LocalPosition = from + offset * strength * left;
        }).SetEase(Ease.Linear);
    }

    public static Tween Color(IHasColor thing, Color to, float seconds)
    {
        Color from = default;
        return new(thing, seconds, () => from = thing.Color, share => thing.Color = Engine.Color.Lerp(from, to, share));
    }

    /// <summary>Changes only how transparent a colour is.</summary>
    public static Tween Fade(IHasColor thing, float to, float seconds)
    {
        var from = 0f;
        return new(thing, seconds, () => from = thing.Color.a, share => thing.Color = thing.Color.WithAlpha(from + (to - from) * share));
    }

    public static Tween Fade(IHasAlpha thing, float to, float seconds)
    {
        var from = 0f;
        return new(thing, seconds, () => from = thing.Alpha, share => thing.Alpha = from + (to - from) * share);
    }

    /// <summary>Shows a text letter by letter.</summary>
    public static Tween Type(string text, float seconds, Action<string> set, object? target = null)
    {
        var shown = -1;
        return new Tween(target, seconds, null, share =>
        {
            var count = (int)MathF.Round(text.Length * share);
            if (count == shown)
                return;
            shown = count;
            set(text[..count]);
        }).SetEase(Ease.Linear);
    }

    /// <summary>Calls back after a stretch of game time.</summary>
    public static Tween After(float seconds, Action action, object? target = null) => new Tween(target, seconds, null, null).OnComplete(action);

    public static Sequence Sequence() => new();

    /// <summary>Ends every tween of a target, where it is or at its end; returns how many.</summary>
    public static int Kill(object target, bool complete = false)
    {
        var count = 0;
        for (var index = 0; index < Running.Count; index++)
        {
            var tween = Running[index];
            if (!tween.IsRunning || !ReferenceEquals(tween.Target, target))
                continue;
            Guard.Run(static ended => ended.Tween.Kill(ended.Complete), (Tween: tween, Complete: complete));
            count++;
        }
        return count;
    }

    /// <summary>Ends all tweens where they are, without their completion callbacks.</summary>
    public static void KillAll()
    {
        foreach (var tween in Running.ToArray())
            if (tween.IsRunning)
                Guard.Run(tween.Leave);
    }

    internal static void Add(Tween tween) => Running.Add(tween);

    internal static void AdvanceFrame() => Advance(false, Clock.FrameDelta, Clock.RealDelta);

    internal static void AdvanceStep() => Advance(true, Clock.Step, Clock.Step);

    internal static void Reset() => Running.Clear();

    private static void Advance(bool inSteps, float scaled, float real)
    {
        var ended = false;
        // Those that callbacks add wait for the next time.
        for (int index = 0, count = Running.Count; index < count && index < Running.Count; index++)
        {
            var tween = Running[index];
            if (tween.IsRunning && tween.Sequence is null && tween.RunsInSteps == inSteps)
            {
                try
                {
                    tween.Advance(tween.IgnoresScale ? real : scaled);
                }
                catch (Exception failure)
                {
                    Log.Exception(failure);
                    tween.Kill();
                }
            }
            ended |= !tween.IsRunning || tween.Sequence is not null;
        }
        if (ended)
            Running.RemoveAll(static tween => !tween.IsRunning || tween.Sequence is not null);
    }

    private static Tween Between(SceneObject thing, Func<Vector3> get, Vector3 to, float seconds, Action<Vector3> set)
    {
        Vector3 from = default;
        return new(thing, seconds, () => from = get(), share => set(Vector3.Lerp(from, to, share)));
    }
}
