using System.Numerics;

namespace Engine;

/// <summary>Clips everything below its object to its rectangle.</summary>
public sealed class Mask : Component
{
    private DrawMask? _made;
    private Matrix4x4 _place;

    /// <summary>The widths of the soft edges left, bottom, right and top.</summary>
    public Vector4 Softness { get; set; }

    /// <summary>Whether a screen position is inside.</summary>
    public bool Contains(Canvas canvas, Vector2 screen) =>
        Owner.Rect is not { } rect || canvas.ToLocal(rect, screen) is { } point && rect.Local.Contains(point);

    /// <summary>Whether it clips nothing on the screen, so that pixels needn't be tested against it.</summary>
    internal bool SparesAll(in CanvasView view) => Owner.Rect is not { Local: var area }
        || view.IsFilledBy(Owner, new(area.x + Softness.x, area.y + Softness.y, area.width - Softness.x - Softness.z, area.height - Softness.y - Softness.w));

    // Returns the same object while nothing moves, so that neighbours can be batched.
    internal DrawMask? Within(DrawMask? outer)
    {
        if (Owner.Rect is not { } rect)
            return outer;
        var world = Owner.ToWorld;
        if (_made is not null && _made.Outer == outer && _made.Area == rect.Local && _made.Softness == Softness && _place == world)
            return _made;
        _place = world;
        if (world.M33 == 0)
            world.M33 = 1;
        if (!Matrix4x4.Invert(world, out var toMask))
            toMask = default;
        return _made = new(toMask, rect.Local, Softness, outer);
    }
}
