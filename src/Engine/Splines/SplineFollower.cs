namespace Engine;

/// <summary>Carries its object along a spline, with the fixed steps. The object always looks towards the spline's end.</summary>
public sealed class SplineFollower : Component
{
    private Spline? spline;
    private float position;
    private SplineDirection direction;
    private Action<SplineFollower>? endReached;
    private int changes;
    private bool isAtEnd;

    /// <summary>A write leaves the position as it is.</summary>
    public Spline? Spline
    {
        get => spline;
        set => Change(ref spline, value);
    }

    /// <summary>The distance from the spline's start.</summary>
    public float Position
    {
        get => position;
        set
        {
            Change(ref position, value);
            // In a template neither the spline nor the object has its place yet.
            if (IsActiveAndEnabled)
                Refresh();
        }
    }

    /// <summary>World units a second.</summary>
    public float Speed { get; set; }

    public SplineDirection Direction
    {
        get => direction;
        set => Change(ref direction, value);
    }

    public bool IsPlaying { get; private set; }

    /// <summary>Raised once when an end of the spline is reached. The rest of the step continues from where the handler has put the follower.</summary>
    public event Action<SplineFollower> EndReached
    {
        // A handler that is added twice is called once.
        add => endReached = endReached - value + value;
        remove => endReached -= value;
    }

    public void Play() => IsPlaying = true;

    public void Stop() => IsPlaying = false;

    /// <summary>Moves the object to its position on the spline.</summary>
    public void Refresh()
    {
        if (!Alive(spline))
            return;
        position = Math.Clamp(position, 0, spline.Length);
        Owner.Position = spline.PointAt(position);
        Owner.Rotation = Quaternion.LookRotation(spline.DirectionAt(position));
    }

    /// <summary>Changes to a spline at once, at a share of its length.</summary>
    public void SwitchTo(Spline to, float share)
    {
        Spline = to;
        Position = to.Length * share;
        changes++;
    }

    /// <summary>Passes time by hand.</summary>
    public void Advance(float seconds)
    {
        var left = Speed * seconds;
        // Each round is a new spline; a handler that always leads to an empty one must not hold the game.
        for (var round = 0; round < 16 && Alive(spline) && left != 0; round++)
        {
            var wanted = position + (direction == SplineDirection.Forward ? left : -left);
            position = Math.Clamp(wanted, 0, spline.Length);
            left = MathF.Abs(wanted - position);
            if (left == 0 && position > 0 && position < spline.Length)
                isAtEnd = false;
            else if (Speed > 0 && IsAtTarget && !Tell())
                break;
        }
        Refresh();
    }

    protected internal override void OnEnabled() => Refresh();

    protected internal override void OnFixedStep()
    {
        if (IsPlaying)
            Advance(Clock.Step);
    }

    private bool IsAtTarget => position == (direction == SplineDirection.Forward ? spline!.Length : 0);

    /// <summary>Raises the event, once for each arrival at an end; true when the handler has sent the follower on.</summary>
    private bool Tell()
    {
        if (isAtEnd)
            return false;
        isAtEnd = true;
        var before = changes;
        Guard.Run(endReached, this);
        return changes != before;
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        isAtEnd = false;
    }
}
