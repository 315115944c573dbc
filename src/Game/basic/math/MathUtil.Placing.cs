using Engine;

public static partial class MathUtil
{
    /// <summary>A corner of a square; none when no corner is the nearest.</summary>
    public enum CornerType
    {
        none = 0,
        leftTop = 1,
        rightTop = 2,
        rightBottom = 3,
        leftBottom = 4,
    }

    // Corners in the order of RectLayout.WorldCorners: lower left, upper left, upper right, lower right.
    private static readonly int[] TriedCorners = [1, 2, 3, 0];
    private static readonly Vector2[] CornerRate = [new(-1, -1), new(-1, 1), new(1, 1), new(1, -1)];
    private static readonly Vector2[] CornerPivot = [new(1, 1), new(1, 0), new(0, 0), new(0, 1)];

    /// <summary>Centres a box on another.</summary>
    public static void CenterCtrl(RectLayout targetBox, RectLayout moveBox, Vector2 offsetFromCenter) =>
        MoveTo(moveBox, GetRectInWorldSpace(targetBox).Centre + offsetFromCenter * Scale(moveBox));

    /// <summary>Places a box next to the inner one, opposite to the outer one's nearest side.</summary>
    public static void AlignCtrl(RectLayout outerBox, RectLayout innerBox, RectLayout moveBox, Vector2 padding, bool allowRotate)
    {
        var outer = GetRectInWorldSpace(outerBox);
        var inner = GetRectInWorldSpace(innerBox);
        var size = GetRectInWorldSpace(moveBox).Size;
        var pivot = moveBox.Pivot;
        var centre = inner.Centre;
        var gap = padding * Scale(moveBox);

        var left = inner.x - outer.x;
        var top = outer.Top - inner.Top;
        var right = outer.Right - inner.Right;
        var bottom = inner.y - outer.y;
        var least = MathF.Min(MathF.Min(left, top), MathF.Min(right, bottom));
        var (place, angle) =
            least == left ? (new Vector2(inner.Right + size.x * pivot.x + gap.x, centre.y), 90f)
            : least == top ? (new Vector2(centre.x, inner.y - size.y * (1 - pivot.y) - gap.y), 0f)
            : least == right ? (new Vector2(inner.x - size.x * (1 - pivot.x) - gap.x, centre.y), -90f)
            : (new Vector2(centre.x, inner.Top + size.y * pivot.y + gap.y), 180f);
        MoveTo(moveBox, place);
        if (allowRotate)
            Turn(moveBox, angle);
    }

    /// <summary>Places a box at a corner of the square inside the inner one, opposite to the outer one's nearest corner.</summary>
    public static CornerType AlignCtrlToCornerOfSquare(RectLayout outerBox, RectLayout innerBox, RectLayout moveBox, Vector2 padding, bool allowRotate)
    {
        var outer = GetRectInWorldSpace(outerBox);
        var inner = GetRectInWorldSpace(innerBox);
        var centre = inner.Centre;
        var half = MathF.Min(inner.width, inner.height) * 0.5f;
        var turned = new Vector2(padding.y, padding.x);

        var result = (Corner: CornerType.none, Direction: Vector2.Zero, Pad: Vector2.Zero, Angle: 0f);
        var nearest = float.MaxValue;
        Offer(new(outer.Right, outer.y), CornerType.leftTop, new(-1, 1), padding, 0);
        Offer(new(outer.Right, outer.Top), CornerType.leftBottom, new(-1, -1), turned, 90);
        Offer(new(outer.x, outer.Top), CornerType.rightBottom, new(1, -1), padding, 180);
        Offer(new(outer.x, outer.y), CornerType.rightTop, new(1, 1), turned, 270);

        MoveTo(moveBox, centre + result.Direction * half + Scale(moveBox) * result.Direction * result.Pad);
        if (allowRotate)
            Turn(moveBox, result.Angle);
        return result.Corner;

        void Offer(Vector2 corner, CornerType away, Vector2 direction, Vector2 pad, float angle)
        {
            var distance = (corner - centre).LengthSquared;
            if (distance >= nearest)
                return;
            nearest = distance;
            result = (away, direction, pad, angle);
        }
    }

    /// <summary>Attaches a box to the first corner of the inner one where it fits into the outer one.</summary>
    public static void CalcAlignPos(RectLayout outerBox, RectLayout innerBox, RectLayout moveBox, Vector2 padding)
    {
        Span<Vector3> outer = stackalloc Vector3[4];
        Span<Vector3> inner = stackalloc Vector3[4];
        Span<Vector3> moved = stackalloc Vector3[4];
        outerBox.WorldCorners(outer);
        innerBox.WorldCorners(inner);
        moveBox.WorldCorners(moved);
        var outerRect = Between(outer[0], outer[2]);
        var size = Between(moved[0], moved[2]).Size;

        var chosen = TriedCorners[0];
        foreach (var corner in TriedCorners)
        {
            var room = Between(inner[corner], outer[corner]).Size;
            if (!outerRect.Contains((Vector2)inner[corner]) || size.x > room.x || size.y > room.y)
                continue;
            chosen = corner;
            break;
        }
        moveBox.Pivot = CornerPivot[chosen];
        var place = (Vector2)inner[chosen] + Scale(moveBox) * padding * CornerRate[chosen];
        moveBox.Owner.Position = new(place.x, place.y, moved[0].z);
    }

    /// <summary>Marks the corners of a rectangle with four children, for debugging a layout.</summary>
    public static void TestWorldCorners(RectLayout box)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        box.WorldCorners(corners);
        for (var index = 0; index < corners.Length; index++)
        {
            var mark = new SceneObject(index.ToString(), box.Owner);
            mark.Add<RectLayout>();
            mark.Position = corners[index];
        }
    }

    private static Rect Between(Vector3 a, Vector3 b) => GetRectByTwoPoint((Vector2)a, (Vector2)b);

    private static Vector2 Scale(RectLayout box) => (Vector2)box.Owner.LossyScale;

    private static void MoveTo(RectLayout box, Vector2 place) => box.Owner.Position = new(place.x, place.y, box.Owner.Position.z);

    private static void Turn(RectLayout box, float angle) => box.Owner.LocalRotation = Quaternion.Euler(0, 0, angle);
}
