namespace Engine;

/// <summary>Walks its object over the ground of a <see cref="WalkGrid"/>. Without one below it, nothing moves and nothing fails.</summary>
public sealed class Walker : Component
{
    private const double SearchEvery = 0.5;

    private readonly List<Vector3> corners = [];
    private double searchedAt;
    private WalkGrid? grid;
    private Vector3 destination;

    /// <summary>World units a second.</summary>
    public float Speed { get; set; } = 3.5f;

    /// <summary>It stops so far from its destination.</summary>
    public float StoppingDistance { get; set; }

    /// <summary>Stands still until this is off again; the way stays.</summary>
    public bool IsStopped { get; set; }

    /// <summary>How fast it really goes.</summary>
    public Vector3 Velocity { get; set; }

    /// <summary>Whether it has found ground. Switching the component off and on makes it look again.</summary>
    public bool IsOnGround => Alive(grid) && grid.IsActiveAndEnabled;

    /// <summary>Where it goes, or as near to it as one can get.</summary>
    public Vector3 Destination
    {
        get => destination;
        set
        {
            destination = value;
            if (!IsOnGround || GoOnTo(value))
                return;
            grid!.FindWay(Owner.Position, value, corners);
            searchedAt = Clock.Now;
        }
    }

    /// <summary>How long the rest of the way is.</summary>
    public float RemainingDistance
    {
        get
        {
            var (length, from) = (0f, Owner.Position);
            foreach (var corner in corners)
                (length, from) = (length + Vector3.Distance(from, corner), corner);
            return length;
        }
    }

    /// <summary>Puts the object elsewhere on the ground.</summary>
    public bool Warp(Vector3 place)
    {
        corners.Clear();
        Velocity = Vector3.Zero;
        foreach (var candidate in WalkGrid.All)
            if (candidate.Nearest(place) is { } found)
            {
                (grid, destination, Owner.Position) = (candidate, found, found);
                return true;
            }
        grid = null;
        return false;
    }

    protected internal override void OnEnabled() => Warp(Owner.Position);

    protected internal override void OnDisabled()
    {
        grid = null;
        corners.Clear();
        Velocity = Vector3.Zero;
    }

    protected internal override void OnFrame()
    {
        if (!IsOnGround || Clock.Delta <= 0)
            return;
        var start = Owner.Position;
        if (!IsStopped)
            Walk(MathF.Min(Speed * Clock.Delta, RemainingDistance - StoppingDistance));
        Velocity = (Owner.Position - start) / Clock.Delta;
    }

    // Following a moving goal needs no new search each time.
    private bool GoOnTo(Vector3 goal)
    {
        if (corners.Count == 0 || Clock.Now > searchedAt + SearchEvery || !grid!.CanGoStraight(corners[^1], goal) || grid.Nearest(goal) is not { } place)
            return false;
        if (grid.CanGoStraight(corners.Count > 1 ? corners[^2] : Owner.Position, place))
            corners[^1] = place;
        else
            corners.Add(place);
        return true;
    }

    private void Walk(float length)
    {
        var place = Owner.Position;
        while (length > 0 && corners.Count > 0)
        {
            var way = Vector3.Distance(place, corners[0]);
            place = way <= length ? corners[0] : Vector3.Lerp(place, corners[0], length / way);
            length -= way;
            if (length >= 0)
                corners.RemoveAt(0);
        }
        // Between two corners the ground may rise and fall.
        if (place != Owner.Position)
            Owner.Position = grid!.Nearest(place) ?? place;
    }
}
