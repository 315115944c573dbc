using as3.flash.geom;

namespace as3.loomMVC.gmathLab;

/// <summary>A line through two points, also as y = k·x + dt and a·x + b·y + c = 0.</summary>
public class Line : AirObject
{
    public double p1x, p1y, p2x, p2y;
    public double k, dt;
    public double a, b, c;
    public double sqrtA2B2;
    public double Length;

    public Line(double p1x, double p1y, double p2x, double p2y)
    {
        b = 1;
        Through(p1x, p1y, p2x, p2y, 268435453);
    }

    public virtual Point p1 => new(p1x, p1y);
    public virtual Point p2 => new(p2x, p2y);

    public virtual void reinit(double x0, double y0, double x1, double y1) => Through(x0, y0, x1, y1, 99999999);

    /// <summary>Whether the other line, extended infinitely, crosses this one between its points.</summary>
    public virtual bool hitLine(Line next) => getHIndex_O(getIntersection(next, null)) is > 0 and < 1;

    public virtual Point getIntersection(Line target, Point? result)
    {
        result ??= new(0, 0);
        var (dx, dy) = (target.p1x - target.p2x, target.p1y - target.p2y);
        var u = ((p1x - target.p1x) * dy - (p1y - target.p1y) * dx) / ((p1x - p2x) * dy - (p1y - p2y) * dx);
        result.x = p1x + (p2x - p1x) * u;
        result.y = p1y + u * (p2y - p1y);
        return result;
    }

    public virtual double getYByX(double x) => k * x + dt;

    public virtual double getXByY(double y) => (y - dt) / k;

    public virtual Array getPointByIndex(double index) =>
        new((1 - index) * p1x + p2x * index, (1 - index) * p1y + p2y * index);

    public virtual double checkIndexByX(double x) => Math.abs(p2x - p1x) < 0.01 ? 999 : (x - p1x) / (p2x - p1x);

    public virtual double checkIndexByY(double y) => Math.abs(p2y - p1y) < 0.01 ? 999 : (y - p1y) / (p2y - p1y);

    /// <summary>Where a point projects onto the line: 0 at the first point, 1 at the second.</summary>
    public virtual double getHIndex(double x, double y) =>
        System.Math.Clamp(((x - p1x) * (p2x - p1x) + (y - p1y) * (p2y - p1y)) / Length / Length, -1, 2);

    public virtual double getHIndex_O(object point) =>
        getHIndex(WideCast.ToDouble(FRef.getProperty(point, "x")), WideCast.ToDouble(FRef.getProperty(point, "y")));

    public override string ToString() => $"a={TextForm.Of(a)};b={TextForm.Of(b)};c={TextForm.Of(c)}";

    private void Through(double x0, double y0, double x1, double y1, double upright)
    {
        p1x = x0;
        p1y = y0;
        p2x = x1;
        p2y = y1;
        k = x0 == x1 ? upright : (y1 - y0) / (x1 - x0);
        if (Math.abs(k) < 0.0001)
            k = k > 0 ? 0.0001 : -0.0001;
        dt = y0 - k * x0;
        a = -k;
        c = -dt;
        Length = Gmath.PtoP(x0, y0, x1, y1);
        sqrtA2B2 = Gmath.distance(a, b);
    }
}
