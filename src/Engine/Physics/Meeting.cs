namespace Engine;

/// <summary>Both sides of a contact.</summary>
internal sealed class Meeting(Collider a, Collider b, int step, float moment) : IComparable<Meeting>
{
    private readonly Contact _first = new(a, b);
    private readonly Contact _second = new(b, a);
    private readonly (int, float, long, long) _place = (step, moment, a.Turn, b.Turn);
    private bool _isTold;

    public (long, long) Key => (a.Turn, b.Turn);

    /// <summary>The last step in which the two touched.</summary>
    public int Step { get; set; } = step;

    public Vector3? Point { set => _first.Point = _second.Point = value; }

    /// <summary>Whether two solid colliders still touch, although the step reported no contact.</summary>
    public bool IsRest => !a.IsTrigger && !b.IsTrigger && a.Shape.LiesAt(b.Shape);

    /// <summary>Sorts older contacts first, and those of one step by the time of impact, so that the order is deterministic.</summary>
    public int CompareTo(Meeting? other) => _place.CompareTo(other!._place);

    public void TellTouch()
    {
        // The callbacks of an earlier contact may have destroyed or disabled one of the two.
        if (!_first.Own.IsActiveAndEnabled || !_second.Own.IsActiveAndEnabled)
            return;
        var kind = _isTold ? ContactKind.Stay : ContactKind.Begin;
        _isTold = true;
        Tell(kind);
    }

    public void TellEnd()
    {
        if (_isTold)
            Tell(ContactKind.End);
    }

    private void Tell(ContactKind kind)
    {
        _first.Tell(kind);
        _second.Tell(kind);
    }
}
