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

    /// <summary>Whether two that push each other lie side by side, though the step found nothing to push.</summary>
    public bool IsRest => !a.IsTrigger && !b.IsTrigger && a.Shape.LiesAt(b.Shape);

    /// <summary>The older first; among those of one step what was met first on the way, so that every run tells the same.</summary>
    public int CompareTo(Meeting? other) => place.CompareTo(other!.place);

    public void TellTouch()
    {
        // What an earlier one has just ended or hidden no longer touches anything.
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
