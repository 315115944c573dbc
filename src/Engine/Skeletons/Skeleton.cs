namespace Engine;

/// <summary>One figure that plays its animations, one at a time. Time passes only by <see cref="Advance"/>.</summary>
public sealed partial class Skeleton
{
    // Steps of a sixtieth don't add up exactly to the length of an animation.
    private const double Tolerance = 1e-5;
    private const float Shortest = 0.001f;

    private readonly Queue<(SkeletonAnimation Animation, bool IsLoop)> waiting = new();
    private double time;
    private double told = -1;
    private double held;
    private bool isOver;
    private int plays;

    public Skeleton(SkeletonData data)
    {
        Data = data;
        poses = new BonePose[data.Bones.Count];
        mixedFrom = new BonePose[poses.Length];
        worlds = new System.Numerics.Matrix3x2[poses.Length];
        slots = new SlotPose[data.Slots.Count];
        mixedAlpha = new float[slots.Length];
        order = new int[slots.Length];
        ranks = new int[slots.Length];
        for (var index = 0; index < slots.Length; index++)
            slots[index].RestPart = data.Slots[index].Part;
    }

    /// <summary>Raised whenever an animation reaches its end, after every round of a loop. It is still the present one.</summary>
    public event Action? Completed;

    /// <summary>Raised with the name of each event that the animation's clock reaches.</summary>
    public event Action<string>? Reached;

    public SkeletonData Data { get; }

    public SkeletonAnimation? Animation { get; private set; }

    public bool IsLooping { get; private set; }

    /// <summary>Multiplies all time that passes.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Seconds in which one animation blends into the next, unless the caller gives others.</summary>
    public float MixTime { get; set; }

    /// <summary>Where in the animation the figure is; a write shows that moment and raises no events.</summary>
    public float Time
    {
        get => (float)time;
        set
        {
            time = told = value;
            isOver = false;
            isPosed = false;
        }
    }

    /// <summary>Plays an animation from its start, in place of everything else; false when there is none of the name.</summary>
    public bool Play(string name, bool? loop = null, float? mix = null)
    {
        if (Data.FindAnimation(name) is not { } animation)
            return false;
        waiting.Clear();
        Begin(animation, loop ?? animation.IsLoop, mix ?? MixTime);
        return true;
    }

    /// <summary>Plays an animation as soon as the present one, or its present round, is over.</summary>
    public bool PlayNext(string name, bool? loop = null)
    {
        if (Data.FindAnimation(name) is not { } animation)
            return false;
        if (Animation is null)
            Begin(animation, loop ?? animation.IsLoop, MixTime);
        else
            waiting.Enqueue((animation, loop ?? animation.IsLoop));
        return true;
    }

    /// <summary>Lets the figure come to rest.</summary>
    public void Stop(float mix = 0)
    {
        waiting.Clear();
        Begin(null, false, mix);
    }

    /// <summary>Passes time: any amount, also none or a negative one.</summary>
    public void Advance(float seconds)
    {
        held += (double)seconds * Speed;
        if (SkeletonClock.IsHeld)
            return;
        var left = held;
        held = 0;
        if (left == 0 && told >= 0)
            return;
        isPosed = false;
        mixedFor += (float)Math.Abs(left);
        if (left < 0)
            GoBack(left);
        else
            GoOn(left);
    }

    private void Begin(SkeletonAnimation? animation, bool isLoop, float mix)
    {
        KeepForMix(mix);
        Animation = animation;
        IsLooping = isLoop;
        time = held = 0;
        told = -1;
        isOver = false;
        isPosed = false;
        plays++;
    }

    private void GoOn(double left)
    {
        while (Animation is { } animation && !isOver)
        {
            var play = plays;
            var end = time + left;
            var isRoundOver = end >= animation.Length - Tolerance;
            time = isRoundOver ? animation.Length : end;
            // A handler may have chosen another animation, which then begins with the next advance.
            if (!Tell(animation, play) || !isRoundOver)
                return;
            left = Math.Max(0, end - animation.Length);
            isOver = !IsLooping || animation.Length < Shortest;
            Guard.Run(Completed);
            if (play != plays)
                return;
            if (waiting.TryDequeue(out var next))
                Begin(next.Animation, next.IsLoop, MixTime);
            else if (!isOver)
                (time, told) = (0, -1);
        }
    }

    private void GoBack(double by)
    {
        if (Animation is not { } animation)
            return;
        isOver = false;
        time += by;
        if (time < 0)
            time = IsLooping && animation.Length >= Shortest ? time - Math.Floor(time / animation.Length) * animation.Length : 0;
        told = time;
    }

    private bool Tell(SkeletonAnimation animation, int play)
    {
        var from = told;
        told = time;
        if (Reached is null)
            return true;
        for (var index = 0; index < animation.Events.Count; index++)
        {
            var (moment, name) = animation.Events[index];
            if (moment <= from || moment > time + Tolerance)
                continue;
            told = Math.Max(told, moment);
            Guard.Run(Reached, name);
            if (play != plays)
                return false;
        }
        return true;
    }
}
