/// <summary>A part of a panel that shows nothing and is touched only inside its outline, such as a country on a map.</summary>
public class PolygonExtention : HitArea
{
    /// <summary>Its corners, seen from its own middle.</summary>
    public List<Vector2> polygon => Outline;

    /// <summary>Whether a place on the screen lies inside; the canvas knows through which camera.</summary>
    public bool IsRaycastLocationValid(Vector2 sp) =>
        Owner.GetAbove<Canvas>() is { } canvas && Owner.Rect is { } rect && canvas.ToLocal(rect, sp) is { } point && IsHit(point);
}
