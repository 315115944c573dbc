/// <summary>An invisible part of a panel that reacts only inside its outline, such as a country on a map.</summary>
public class PolygonExtention : HitArea
{
    /// <summary>Its corners, relative to its centre.</summary>
    public List<Vector2> polygon => Outline;

    /// <summary>Whether a point on the screen is inside the outline.</summary>
    public bool IsRaycastLocationValid(Vector2 screenPoint) =>
        Owner.GetAbove<Canvas>() is { } canvas && Owner.Rect is { } rect && canvas.ToLocal(rect, screenPoint) is { } point && IsHit(point);
}
