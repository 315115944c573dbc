using System.Collections;

namespace as3.flash.geom;

/// <summary>A 2D point.</summary>
public class Point(double x, double y) : IEnumerable
{
    public double x = x;
    public double y = y;

    public Point(Vector3 v) : this(v.x, v.y)
    {
    }

    public double length => distance(new(0, 0), this);

    public Point add(Point v) => new(x + v.x, y + v.y);

    public Point clone() => new(x, y);

    public bool equals(Point toCompare) => x == toCompare.x && y == toCompare.y;

    public static double distance(Point pt1, Point pt2)
    {
        var (dx, dy) = ((float)pt1.x - (float)pt2.x, (float)pt1.y - (float)pt2.y);
        return MathF.Sqrt(dx * dx + dy * dy);
    }

    public IEnumerator GetEnumerator() => new[] { x, y }.GetEnumerator();
}
