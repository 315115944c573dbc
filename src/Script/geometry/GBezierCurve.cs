using as3.flash.geom;

namespace as3.loomMVC.gmathLab;

/// <summary>A Bézier curve with any number of control points.</summary>
public class GBezierCurve : AirObject
{
    /// <summary>The control points as alternating x and y.</summary>
    public Seq<double>? points;

    public GBezierCurve()
    {
    }

    private protected GBezierCurve(params double[] coordinates)
    {
        points = FlashCore.createSeqWithLength<double>(coordinates.Length);
        points.fixed_ = true;
        Store(coordinates);
    }

    /// <summary>The length of the control polygon, which is at least that of the curve.</summary>
    public virtual double Length
    {
        get
        {
            var length = 0.0;
            for (var i = 2; i < points?.Length; i += 2)
                length += Gmath.PtoP(points[i - 2], points[i - 1], points[i], points[i + 1]);
            return length;
        }
    }

    public virtual Point? getPointAtReturnPoint(double t, Point result)
    {
        if (points is null)
            return null;
        var (x, y) = (At(t, 0), At(t, 1));
        (result.x, result.y) = (x, y);
        return result;
    }

    public virtual void setToWithArray(Array coordinates)
    {
        for (var i = 0; i < points?.Length; i++)
            points[i] = coordinates.getDouble(i);
    }

    public virtual double getAngle_MathRAD(double t) => points is null ? double.NaN : throw new Error(Error.Unsupported);

    private protected void Store(params double[] coordinates)
    {
        for (var i = 0; i < coordinates.Length; i++)
            points![i] = coordinates[i];
    }

    // De Casteljau's algorithm.
    private double At(double t, int axis)
    {
        var count = points!.Length / 2;
        Span<double> values = stackalloc double[count];
        for (var i = 0; i < count; i++)
            values[i] = points[2 * i + axis];
        for (; count > 1; count--)
            for (var i = 0; i < count - 1; i++)
                values[i] = (1 - t) * values[i] + t * values[i + 1];
        return values[0];
    }
}

/// <summary>A quadratic Bézier curve.</summary>
public class GBezierCurvePow2(double p0x, double p0y, double p1x, double p1y, double p2x, double p2y)
    : GBezierCurve(p0x, p0y, p1x, p1y, p2x, p2y)
{
    public virtual void setTo(double p0x, double p0y, double p1x, double p1y, double p2x, double p2y) =>
        Store(p0x, p0y, p1x, p1y, p2x, p2y);
}

/// <summary>A cubic Bézier curve.</summary>
public class GBezierCurvePow3(double p0x, double p0y, double p1x, double p1y, double p2x, double p2y, double p3x, double p3y)
    : GBezierCurve(p0x, p0y, p1x, p1y, p2x, p2y, p3x, p3y)
{
    public virtual void setTo(double p0x, double p0y, double p1x, double p1y, double p2x, double p2y, double p3x, double p3y) =>
        Store(p0x, p0y, p1x, p1y, p2x, p2y, p3x, p3y);

    public override double getAngle_MathRAD(double t) => Math.atan2(Slope(t, 1), Slope(t, 0));

    private double Slope(double t, int axis)
    {
        var u = 1 - t;
        return -3 * u * u * points![axis] + 3 * (u * u - 2 * t * u) * points[axis + 2]
            + 3 * (2 * t * u - t * t) * points[axis + 4] + 3 * t * t * points[axis + 6];
    }
}

/// <summary>A quartic Bézier curve.</summary>
public class GBezierCurvePow4(
    double p0x, double p0y, double p1x, double p1y, double p2x, double p2y, double p3x, double p3y, double p4x, double p4y)
    : GBezierCurve(p0x, p0y, p1x, p1y, p2x, p2y, p3x, p3y, p4x, p4y)
{
    public virtual void setTo(
        double p0x, double p0y, double p1x, double p1y, double p2x, double p2y, double p3x, double p3y, double p4x, double p4y) =>
        Store(p0x, p0y, p1x, p1y, p2x, p2y, p3x, p3y, p4x, p4y);
}
