namespace Engine;

/// <summary>Both sides of a contact.</summary>
internal sealed class Meeting(Collider a, Collider b, int step, float moment) : IComparable<Meeting>
{
    private readonly Contact first = new(a, b);
    private readonly Contact second = new(b, a);
    private readonly (int, float, long, long) place = (step, moment, a.Turn, b.Turn);
    private bool isTold;

    public (long, long) Key => (a.Turn, b.Turn);

    /// <summary>The last step in which the two touched.</summary>
    public int Step { get; set; } = step;

    public Vector3? Point { set => first.Point = second.Point = value; }

    /// <summary>Whether two solid colliders still lie against each other, though the step reported no contact.</summary>
    public bool IsRest => !a.IsTrigger && !b.IsTrigger && a.Shape.LiesAt(b.Shape);

    /// <summary>Older contacts first; within a step by the moment of contact, so that the order is the same in every run.</summary>
    public int CompareTo(Meeting? other) => place.CompareTo(other!.place);

    public void TellTouch()
    {
        // The callbacks of an earlier contact may have destroyed or disabled one of the two.
        if (!first.Own.IsActiveAndEnabled || !second.Own.IsActiveAndEnabled)
            return;
        var kind = isTold ? ContactKind.Stay : ContactKind.Begin;
        isTold = true;
        Tell(kind);
    }

    public void TellEnd()
    {
        if (isTold)
            Tell(ContactKind.End);
    }

    private void Tell(ContactKind kind)
    {
        first.Tell(kind);
        second.Tell(kind);
    }
}
