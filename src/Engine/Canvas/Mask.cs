using System.Numerics;

namespace Engine;

/// <summary>Hides what lies below its object and outside its rectangle.</summary>
public sealed class Mask : Component
{
    /// <summary>The picture ends at 1; the rest is less than a pixel.</summary>
    private const float Edge = 0.999f;

    private static readonly (bool IsRight, bool IsTop)[] Corners = [(false, false), (true, false), (true, true), (false, true)];

    private DrawMask? made;
    private Matrix4x4 place;

    /// <summary>The width of the fading edges left, bottom, right and top.</summary>
    public Vector4 Softness { get; set; }

    /// <summary>Whether a place on the screen lies inside.</summary>
    public bool Contains(Canvas canvas, Vector2 screen) =>
        Owner.Rect is not { } rect || canvas.ToLocal(rect, screen) is { } point && rect.Local.Contains(point);

    /// <summary>Whether it leaves the whole screen free: then nobody needs to ask it for every pixel.</summary>
    internal bool SparesAll(in CanvasView view)
    {
        if (Owner.Rect is not { } rect)
            return true;
        var toPicture = Owner.ToWorld * view.ToPicture;
        foreach (var (isRight, isTop) in Corners)
        {
            var x = isRight ? rect.Local.Right - Softness.z : rect.Local.x + Softness.x;
            var y = isTop ? rect.Local.Top - Softness.w : rect.Local.y + Softness.y;
            var seen = System.Numerics.Vector4.Transform(new System.Numerics.Vector4(x, y, 0, 1), toPicture);
            if ((isRight ? seen.X : -seen.X) < Edge * seen.W || (isTop ? seen.Y : -seen.Y) < Edge * seen.W || seen.W <= 0)
                return false;
        }
        return true;
    }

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
