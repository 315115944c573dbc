namespace Engine;

/// <summary>Both sides of a contact.</summary>
internal sealed class ContactPair(Collider a, Collider b, int step, float moment) : IComparable<ContactPair>
{
    private readonly Contact _first = new(a, b);
    private readonly Contact _second = new(b, a);
    private readonly (int, float, long, long) _sortKey = (step, moment, a.EnableOrder, b.EnableOrder);
    private bool _isNotified;

    /// <summary>A collider that is enabled again begins another pair.</summary>
    public (long, long) Key { get; } = (a.EnableOrder, b.EnableOrder);

    /// <summary>The last step in which the two touched.</summary>
    public int Step { get; set; } = step;

    public Vector3? Point { set => _first.Point = _second.Point = value; }

    /// <summary>Whether two solid colliders still touch, although the step reported no contact.</summary>
    public bool IsStillTouching => Key == (a.EnableOrder, b.EnableOrder) && !a.IsTrigger && !b.IsTrigger && a.Shape.Touches(b.Shape);

    /// <summary>Sorts older contacts first, and those of one step by the time of impact, so that the order is deterministic.</summary>
    public int CompareTo(ContactPair? other) => _sortKey.CompareTo(other!._sortKey);

    public void NotifyTouch()
    {
        // The callbacks of an earlier contact may have destroyed or disabled one of the two.
        if (!_first.Own.IsActiveAndEnabled || !_second.Own.IsActiveAndEnabled)
            return;
        var kind = _isNotified ? ContactKind.Stay : ContactKind.Begin;
        _isNotified = true;
        Notify(kind);
    }

    public void NotifyEnd()
    {
        if (_isNotified)
            Notify(ContactKind.End);
    }

    private void Notify(ContactKind kind)
    {
        _first.Notify(kind);
        _second.Notify(kind);
    }
}
