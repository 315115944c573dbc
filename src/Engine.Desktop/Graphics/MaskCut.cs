using System.Numerics;

namespace Engine.Desktop;

/// <summary>The effect of masks on the viewport. Only pixels in their soft edges need a test in the shader.</summary>
/// <param name="Seen">The area outside of which everything is clipped.</param>
/// <param name="Clear">The area inside of which nothing is clipped or faded.</param>
internal readonly record struct MaskCut(PixelArea Seen, PixelArea Clear)
{
    private const float Nearly = 0.01f;

    /// <param name="toPicture">Transforms the masks' world space to clip space.</param>
    /// <param name="view">The viewport.</param>
    public static MaskCut Of(DrawMask mask, in Matrix4x4 toPicture, PixelArea view)
    {
        var cut = new MaskCut(view, view);
        for (var next = mask; next is not null; next = next.Outer)
        {
            var single = OfOne(next, toPicture, view);
            cut = new(cut.Seen.Within(single.Seen), cut.Clear.Within(single.Clear));
        }
        return cut;
    }

    /// <summary>The four rectangles around the clear area; some may be empty.</summary>
    public void FadingSides(Span<PixelArea> sides)
    {
        if (Clear.IsEmpty)
        {
            sides.Clear();
            sides[0] = Seen;
            return;
        }
        sides[0] = Seen with { Right = Clear.Left };
        sides[1] = Seen with { Left = Clear.Right };
        sides[2] = new(Clear.Left, Seen.Bottom, Clear.Right, Clear.Bottom);
        sides[3] = new(Clear.Left, Clear.Top, Clear.Right, Seen.Top);
    }

    private static MaskCut OfOne(DrawMask mask, in Matrix4x4 toPicture, PixelArea view)
    {
        if (!Matrix4x4.Invert(mask.ToMask, out var toWorld))
            return new(view, default);
        toWorld *= toPicture;
        var (area, soft) = (mask.Area, mask.Softness);
        var lowerLeft = Find(area.x, area.y, toWorld, view);
        var upperLeft = Find(area.x, area.Top, toWorld, view);
        var upperRight = Find(area.Right, area.Top, toWorld, view);
        var lowerRight = Find(area.Right, area.y, toWorld, view);
        var isUpright = Math.Abs(lowerLeft.x - upperLeft.x) + Math.Abs(lowerRight.x - upperRight.x) + Math.Abs(lowerLeft.y - lowerRight.y) + Math.Abs(upperLeft.y - upperRight.y) < Nearly
            && lowerLeft.x <= upperRight.x && lowerLeft.y <= upperRight.y;
        if (!isUpright)
            return new(view, default);
        return new(PixelArea.Between(lowerLeft, upperRight), PixelArea.Between(Find(area.x + soft.x, area.y + soft.y, toWorld, view), Find(area.Right - soft.z, area.Top - soft.w, toWorld, view)));
    }

    // A point behind the camera has no position on the screen; with NaN, the mask doesn't count as axis-aligned.
    private static Vector2 Find(float x, float y, in Matrix4x4 toPicture, PixelArea view)
    {
        var seen = System.Numerics.Vector4.Transform(new System.Numerics.Vector4(x, y, 0, 1), toPicture);
        return seen.W <= 0 ? new(float.NaN, float.NaN)
            : new(view.Left + (seen.X / seen.W + 1) / 2 * (view.Right - view.Left), view.Bottom + (seen.Y / seen.W + 1) / 2 * (view.Top - view.Bottom));
    }
}
