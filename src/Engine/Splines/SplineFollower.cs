namespace Engine;

/// <summary>Moves its object along a spline in fixed steps. The object always faces the spline's end.</summary>
public sealed class SplineFollower : Component
{
    private Spline? _spline;
    private float _position;
    private SplineDirection _direction;
    private Action<SplineFollower>? _endReached;
    private int _changes;
    private bool _isAtEnd;

    /// <summary>Setting it keeps the position.</summary>
    public Spline? Spline
    {
        get => _spline;
        set => Change(ref _spline, value);
    }

    /// <summary>The distance from the spline's start.</summary>
    public float Position
    {
        get => _position;
        set
        {
            Change(ref _position, value);
            // While a template is read, neither the spline nor the object has its final position.
            if (IsActiveAndEnabled)
                Refresh();
        }
    }

    /// <summary>World units a second.</summary>
    public float Speed { get; set; }

    public SplineDirection Direction
    {
        get => _direction;
        set => Change(ref _direction, value);
    }

    public bool IsPlaying { get; private set; }

    /// <summary>Raised once when an end of the spline is reached. The rest of the step continues from where the handler has put the follower.</summary>
    public event Action<SplineFollower> EndReached
    {
        // A handler that is added twice is called once.
        add => _endReached = _endReached - value + value;
        remove => _endReached -= value;
    }

    public void Play() => IsPlaying = true;

    public void Stop() => IsPlaying = false;

    /// <summary>Moves the object to its position on the spline.</summary>
    public void Refresh()
    {
        if (!Alive(_spline))
            return;
        _position = Math.Clamp(_position, 0, _spline.Length);
        Owner.Position = _spline.PointAt(_position);
        Owner.Rotation = Quaternion.LookRotation(_spline.DirectionAt(_position));
    }

    /// <summary>Moves to another spline immediately, at a fraction of its length.</summary>
    public void SwitchTo(Spline to, float share)
    {
        Spline = to;
        Position = to.Length * share;
        _changes++;
    }

    /// <summary>Advances along the spline.</summary>
    public void Advance(float seconds)
    {
        var left = Speed * seconds;
        // Each iteration is a new spline; the limit prevents an endless loop if a handler always switches to an empty one.
        for (var round = 0; round < 16 && Alive(_spline) && left != 0; round++)
        {
            var wanted = _position + (_direction == SplineDirection.Forward ? left : -left);
            _position = Math.Clamp(wanted, 0, _spline.Length);
            left = MathF.Abs(wanted - _position);
            if (left == 0 && _position > 0 && _position < _spline.Length)
                _isAtEnd = false;
            else if (Speed > 0 && IsAtTarget && !RaiseEndReached())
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

    private bool IsAtTarget => _position == (_direction == SplineDirection.Forward ? _spline!.Length : 0);

    /// <summary>Raises the event once for each arrival at an end; true when the handler has switched to another spline.</summary>
    private bool RaiseEndReached()
    {
        if (_isAtEnd)
            return false;
        _isAtEnd = true;
        var before = _changes;
        Guard.Run(_endReached, this);
        return _changes != before;
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        _isAtEnd = false;
    }
}
