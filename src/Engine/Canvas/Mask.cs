using System.Numerics;

namespace Engine;

/// <summary>Hides what lies below its object and outside its rectangle.</summary>
public sealed class Mask : Component
{
    private DrawMask? made;
    private Matrix4x4 place;

    /// <summary>The width of the fading edges left, bottom, right and top.</summary>
    public Vector4 Softness { get; set; }

    /// <summary>Whether a place on the screen lies inside.</summary>
    public bool Contains(Canvas canvas, Vector2 screen) =>
        Owner.Rect is not { } rect || canvas.ToLocal(rect, screen) is { } point && rect.Local.Contains(point);

    /// <summary>Whether it hides no part of the screen, so that pixels needn't be tested against it.</summary>
    internal bool SparesAll(in CanvasView view) => Owner.Rect is not { Local: var area }
        || view.IsFilledBy(Owner, new(area.x + Softness.x, area.y + Softness.y, area.width - Softness.x - Softness.z, area.height - Softness.y - Softness.w));

    // The same object as long as nothing moves, so that neighbours are drawn together.
    internal DrawMask? Within(DrawMask? outer)
    {
        if (Owner.Rect is not { } rect)
            return outer;
        var world = Owner.ToWorld;
        if (made is not null && made.Outer == outer && made.Area == rect.Local && made.Softness == Softness && place == world)
            return made;
        place = world;
        if (world.M33 == 0)
            world.M33 = 1;
        if (!Matrix4x4.Invert(world, out var toMask))
            toMask = default;
        return made = new(toMask, rect.Local, Softness, outer);
    }
}
