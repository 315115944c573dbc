namespace Engine;

/// <summary>Moves its object along paths on a <see cref="WalkGrid"/>. Without a grid below it, it does nothing.</summary>
public sealed class Walker : Component
{
    private const double SearchEvery = 0.5;

    private readonly List<Vector3> _corners = [];
    private double _searchedAt;
    private WalkGrid? _grid;
    private Vector3 _destination;

    /// <summary>World units a second.</summary>
    public float Speed { get; set; } = 3.5f;

    /// <summary>The distance from the destination at which it stops.</summary>
    public float StoppingDistance { get; set; }

    /// <summary>Pauses the movement; the path is kept.</summary>
    public bool IsStopped { get; set; }

    /// <summary>The actual velocity.</summary>
    public Vector3 Velocity { get; set; }

    /// <summary>Whether it is on a grid. As long as there is none below it, it searches for one in each frame.</summary>
    public bool IsOnGround => Alive(_grid) && _grid.IsActiveAndEnabled;

    /// <summary>The goal. If it can't be reached, the object moves as close to it as possible.</summary>
    public Vector3 Destination
    {
        get => _destination;
        set
        {
            _destination = value;
            if (!IsOnGround || GoOnTo(value))
                return;
            _grid!.FindWay(Owner.Position, value, _corners);
            _searchedAt = Clock.Now;
        }
    }

    /// <summary>The length of the remaining path.</summary>
    public float RemainingDistance
    {
        get
        {
            var (length, from) = (0f, Owner.Position);
            foreach (var corner in _corners)
                (length, from) = (length + Vector3.Distance(from, corner), corner);
            return length;
        }
    }

    /// <summary>Moves the object to another position on the ground immediately.</summary>
    public bool Warp(Vector3 place)
    {
        _corners.Clear();
        Velocity = Vector3.Zero;
        foreach (var candidate in WalkGrid.All)
            if (candidate.Nearest(place) is { } found)
            {
                (_grid, _destination, Owner.Position) = (candidate, found, found);
                return true;
            }
        _grid = null;
        return false;
    }

    protected internal override void OnEnabled() => Warp(Owner.Position);

    protected internal override void OnDisabled()
    {
        _grid = null;
        _corners.Clear();
        Velocity = Vector3.Zero;
    }

    protected internal override void OnFrame()
    {
        if (Clock.Delta <= 0 || !IsOnGround && !Warp(Owner.Position))
            return;
        var start = Owner.Position;
        if (!IsStopped)
            Walk(MathF.Min(Speed * Clock.Delta, RemainingDistance - StoppingDistance));
        // It may have been pushed off the walkable area, from where no path leads back.
        if (!_grid!.HasRoomAt(Owner.Position) && _grid.Nearest(Owner.Position) is { } ground)
            Owner.Position = ground;
        Velocity = (Owner.Position - start) / Clock.Delta;
    }

    // Extends the current path when the goal moves a little, to avoid a new search each time.
    private bool GoOnTo(Vector3 goal)
    {
        if (_corners.Count == 0 || Clock.Now > _searchedAt + SearchEvery || !_grid!.CanGoStraight(_corners[^1], goal) || _grid.Nearest(goal) is not { } place)
            return false;
        if (_grid.CanGoStraight(_corners.Count > 1 ? _corners[^2] : Owner.Position, place))
            _corners[^1] = place;
        else
            _corners.Add(place);
        return true;
    }

    private void Walk(float length)
    {
        var place = Owner.Position;
        while (length > 0 && _corners.Count > 0)
        {
            var distance = Vector3.Distance(place, _corners[0]);
            place = distance <= length ? _corners[0] : Vector3.Lerp(place, _corners[0], length / distance);
            length -= distance;
            if (length >= 0)
                _corners.RemoveAt(0);
        }
        // The ground may rise and fall between two corners.
        if (place != Owner.Position)
            Owner.Position = _grid!.Nearest(place) ?? place;
    }
}
