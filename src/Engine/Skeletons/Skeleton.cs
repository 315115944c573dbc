namespace Engine;

/// <summary>An animated skeleton that plays one animation at a time. It is only advanced by <see cref="Advance"/>.</summary>
public sealed partial class Skeleton
{
    // The sum of many steps of 1/60 s isn't exactly the length of an animation.
    private const double Tolerance = 1e-5;
    private const float Shortest = 0.001f;

    private readonly Queue<(SkeletonAnimation Animation, bool IsLoop)> _waiting = new();
    private double _time;
    private double _eventTime = -1;
    private double _pendingTime;
    private bool _isOver;
    private int _plays;

    public Skeleton(SkeletonData data)
    {
        Data = data;
        _poses = new BonePose[data.Bones.Count];
        _mixedFrom = new BonePose[_poses.Length];
        _worlds = new System.Numerics.Matrix3x2[_poses.Length];
        _slots = new SlotPose[data.Slots.Count];
        _mixedAlpha = new float[_slots.Length];
        _order = new int[_slots.Length];
        _ranks = new int[_slots.Length];
        for (var index = 0; index < _slots.Length; index++)
            _slots[index].RestPart = data.Slots[index].Part;
    }

    /// <summary>Raised when an animation ends, and at the end of each loop. It is still the current animation then.</summary>
    public event Action? Completed;

    /// <summary>Raised with the name of each event that the animation passes.</summary>
    public event Action<string>? Reached;

    public SkeletonData Data { get; }

    public SkeletonAnimation? Animation { get; private set; }

    public bool IsLooping { get; private set; }

    /// <summary>The playback speed.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>The default duration of the cross-fade from one animation to the next, in seconds.</summary>
    public float MixTime { get; set; }

    /// <summary>The playback position in seconds; setting it applies the pose of that moment and raises no events.</summary>
    public float Time
    {
        get => (float)_time;
        set
        {
            _time = _eventTime = value;
            _isOver = false;
            _isPosed = false;
        }
    }

    /// <summary>Replaces all animations by another one; false if there is none of that name.</summary>
    public bool Play(string name, bool? loop = null, float? mix = null)
    {
        if (Data.FindAnimation(name) is not { } animation)
            return false;
        _waiting.Clear();
        Begin(animation, loop ?? animation.IsLoop, mix ?? MixTime);
        return true;
    }

    /// <summary>Queues an animation: it starts when the current one, or its current loop, ends.</summary>
    public bool PlayNext(string name, bool? loop = null)
    {
        if (Data.FindAnimation(name) is not { } animation)
            return false;
        if (Animation is null)
            Begin(animation, loop ?? animation.IsLoop, MixTime);
        else
            _waiting.Enqueue((animation, loop ?? animation.IsLoop));
        return true;
    }

    /// <summary>Returns to the rest pose.</summary>
    public void Stop(float mix = 0)
    {
        _waiting.Clear();
        Begin(null, false, mix);
    }

    /// <summary>Advances the animation. The time may be zero or negative.</summary>
    public void Advance(float seconds)
    {
        _pendingTime += (double)seconds * Speed;
        if (SkeletonClock.IsHeld)
            return;
        var left = _pendingTime;
        _pendingTime = 0;
        if (left == 0 && _eventTime >= 0)
            return;
        _isPosed = false;
        _mixTime += (float)Math.Abs(left);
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
        _time = _pendingTime = 0;
        _eventTime = -1;
        _isOver = false;
        _isPosed = false;
        _plays++;
    }

    private void GoOn(double left)
    {
        while (Animation is { } animation && !_isOver)
        {
            var play = _plays;
            var end = _time + left;
            var isRoundOver = end >= animation.Length - Tolerance;
            _time = isRoundOver ? animation.Length : end;
            // If a handler has started another animation, that one begins with the next call of <see cref="Advance"/>.
            if (!RaiseEvents(animation, play) || !isRoundOver)
                return;
            left = Math.Max(0, end - animation.Length);
            _isOver = !IsLooping || animation.Length < Shortest;
            Guard.Run(Completed);
            if (play != _plays)
                return;
            if (_waiting.TryDequeue(out var next))
                Begin(next.Animation, next.IsLoop, MixTime);
            else if (!_isOver)
                (_time, _eventTime) = (0, -1);
        }
    }

    private void GoBack(double by)
    {
        if (Animation is not { } animation)
            return;
        _isOver = false;
        _time += by;
        if (_time < 0)
            _time = IsLooping && animation.Length >= Shortest ? _time - Math.Floor(_time / animation.Length) * animation.Length : 0;
        _eventTime = _time;
    }

    private bool RaiseEvents(SkeletonAnimation animation, int play)
    {
        var from = _eventTime;
        _eventTime = _time;
        if (Reached is null)
            return true;
        for (var index = 0; index < animation.Events.Count; index++)
        {
            var (moment, name) = animation.Events[index];
            if (moment <= from || moment > _time + Tolerance)
                continue;
            _eventTime = Math.Max(_eventTime, moment);
            Guard.Run(Reached, name);
            if (play != _plays)
                return false;
        }
        return true;
    }
}
