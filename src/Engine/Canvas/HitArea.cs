namespace Engine;

/// <summary>Shows nothing and catches the pointer: everywhere in its rectangle, or only inside an outline.</summary>
public class HitArea : Graphic
{
    /// <summary>The outline's vertices in local space; an empty list means the whole rectangle.</summary>
    public List<Vector2> Outline { get; set; } = [];

    protected internal override void Paint(CanvasPen pen) { }

    // Ray casting: a line from an inner point to the right crosses the outline an odd number of times.
    protected internal override bool IsHit(Vector2 point)
    {
        var isInside = Outline.Count == 0;
        for (var index = 0; index < Outline.Count; index++)
        {
            var (a, b) = (Outline[index], Outline[(index + 1) % Outline.Count]);
            if (a.y > point.y != b.y > point.y && point.x < a.x + (b.x - a.x) * (point.y - a.y) / (b.y - a.y))
                isInside = !isInside;
        }
        return isInside;
    }
}
