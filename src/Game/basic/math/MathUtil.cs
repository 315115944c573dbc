using Engine;
using KX.Basic;

/// <summary>Mathematics for the presentation: rectangles, alignment and easing. Not for battle logic.</summary>
public static partial class MathUtil
{
    /// <summary>Compares almost exactly: the tolerance is the smallest positive number.</summary>
    public static bool IsEqual(float a, float b) => b - float.Epsilon <= a && a <= b + float.Epsilon;

    public static bool IsZero(float f) => IsEqual(f, 0);

    public static bool CanRect(Vector2 p1, Vector2 p2) => p1.x != p2.x && p1.y != p2.y;

    public static Rect GetRectByTwoPoint(Vector2 p1, Vector2 p2) => Rect.FromCorners(Vector2.Min(p1, p2), Vector2.Max(p1, p2));

    public static Rect GetRectByCenter(float centerX, float centerY, float width, float height) =>
        new(centerX - width / 2, centerY - height / 2, width, height);

    public static Rect GetRectInWorldSpace(RectLayout box)
    {
        var local = box.Local;
        return GetRectByTwoPoint((Vector2)box.Owner.ToWorldPoint(local.Min), (Vector2)box.Owner.ToWorldPoint(local.Max));
    }

    public static Vector3 GetCenterInWorldSpace(RectLayout box) => GetRectInWorldSpace(box).Centre;

    /// <summary>Picks a random item by weight; none if the list is empty. The weights become their running sums.</summary>
    public static T? GetRandomByWeight<T>(Pair<T, int>[] entries)
    {
        var total = 0;
        for (var index = 0; index < entries.Length; index++)
            entries[index].v = total += entries[index].v;
        var roll = KX.Basic.Random.Range(0, total);
        foreach (var entry in entries)
            if (entry.v >= roll)
                return entry.k;
        return default;
    }
}
