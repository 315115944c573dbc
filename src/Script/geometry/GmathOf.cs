using System.Numerics;
using as3.loomMVC.gmathLab;

namespace as3;

/// <summary>2D math for scripts: x points to the right and y down; 0 degrees is up, and angles grow clockwise.</summary>
public abstract class GmathOf<T> : AirObject where T : struct, IFloatingPointIeee754<T>
{
    public static readonly T TO_RAD = Of(0.017453292519943295);
    public static readonly T TO_DEG = Of(57.29577951308232);
    public static readonly T SQRT3_DEV_2 = Of(0.8660254037844386);
    public static readonly T SQRT3 = Of(1.7320508075688772);
    public static readonly T SIN45 = Of(0.7071067811865476);
    public static readonly T SIN67_5 = Of(0.9238795325112867);

    // Results that the next call of a `_share` or `_shared` operation overwrites.
    private static readonly Array RtArr = new();
    private static readonly Array SharedArr = new();

    private static readonly T Quarter = Of(90), Half = Of(180), Full = Of(360);

    public static T random() => Of(Math.random());

    public static int randomFNInt() => Math.random() < 0.5 ? -1 : 1;

    public static T randomFNFloat() => random() * Of(2) - T.One;

    public static T randomFloat(T from, T to) => (to - from) * random() + from;

    public static int randomInt(int from, int to) => from + (int)(Math.random() * (to - from + 1));

    public static T getReasonableValue(T tryV, T minV, T maxV) => tryV < minV ? minV : tryV > maxV ? maxV : tryV;

    public static T abs(T og) => og > T.Zero ? og : -og;

    /// <summary>The signed angle from one heading to another, the shorter way round.</summary>
    public static T dtRot(T ogRot, T tgRot)
    {
        var turn = (tgRot - ogRot) % Full;
        return turn > Half ? turn - Full : turn < -Half ? turn + Full : turn;
    }

    public static T absDtRot(T ogRot, T tgRot) => abs(dtRot(ogRot, tgRot));

    public static T departRot(T from, T to, T rate) => from + dtRot(from, to) * rate;

    public static T departX(T num, T rotation) => Cos(Quarter - rotation) * num;
    public static T departY(T num, T rotation) => -Sin(Quarter - rotation) * num;
    public static T departX_PI(T og, T rot) => T.Cos(T.Pi / Of(2) - rot) * og;
    public static T departY_PI(T og, T rot) => -T.Sin(T.Pi / Of(2) - rot) * og;

    public static T departTowards(T xSpeed, T ySpeed, T rot_PI) => T.Sin(rot_PI) * xSpeed - T.Cos(rot_PI) * ySpeed;
    public static T departSide(T xSpeed, T ySpeed, T rot_PI) => T.Sin(rot_PI) * ySpeed + T.Cos(rot_PI) * xSpeed;
    public static T repartX(T fs, T ss, T rot_PI) => T.Sin(rot_PI) * fs + T.Cos(rot_PI) * ss;
    public static T repartY(T fs, T ss, T rot_PI) => T.Sin(rot_PI) * ss - T.Cos(rot_PI) * fs;

    /// <summary>Splits a velocity into its forward and sideways components.</summary>
    public static Array sepByRotation(Array speeds)
    {
        var (ahead, side, rotation) = Separate(speeds);
        return new(ahead, side, rotation);
    }

    public static Array sepByRotation_shared(Array speeds) => sepByRotation_flyWeight(speeds, SharedArr);

    public static Array sepByRotation_flyWeight(Array speeds, Array rt)
    {
        var (ahead, side, rotation) = Separate(speeds);
        (rt[1], rt[0], rt[2]) = (ahead, side, rotation);
        return rt;
    }

    /// <summary>The inverse of <see cref="sepByRotation"/>.</summary>
    public static Array synByRotation(Array speeds) => synByRotation_flyWeight(speeds, new());

    public static Array synByRotation_shared(Array speeds) => synByRotation_flyWeight(speeds, SharedArr);

    public static Array synByRotation_flyWeight(Array speeds, Array rt)
    {
        var (ahead, side, rotation) = (At(speeds, 0), At(speeds, 1), At(speeds, 2));
        rt[0] = ahead * Sin(rotation) + side * Cos(rotation);
        rt[1] = side * Sin(rotation) - ahead * Cos(rotation);
        return rt;
    }

    public static T getAngle(T p1x, T p1y, T p2x, T p2y)
    {
        var angle = Of(Math.atan2(Wide(p2y - p1y), Wide(p2x - p1x))) * TO_DEG + Quarter;
        return angle > Half ? angle - Full : angle;
    }

    public static T getAngle_A(Array p1, Array p2) => getAngle(At(p1, 0), At(p1, 1), At(p2, 0), At(p2, 1));

    public static T getAngle_O(AS3DynamicObject p1, AS3DynamicObject p2) => getAngle(X(p1), Y(p1), X(p2), Y(p2));

    public static T distance(T x, T y) => Of(Math.sqrt(Wide(x * x + y * y)));

    public static T PtoP(T x1, T y1, T x2, T y2) => distance(x2 - x1, y2 - y1);

    public static T PtoP_A(Array p1, Array p2) => PtoP(At(p1, 0), At(p1, 1), At(p2, 0), At(p2, 1));

    public static T PtoP_O(AS3DynamicObject p1, AS3DynamicObject p2) => PtoP(X(p1), Y(p1), X(p2), Y(p2));

    /// <summary>[x, y] of anything that has an x and a y.</summary>
    public static Array toPoint(object P1s) => P1s as Array ?? new(FRef.getProperty(P1s, "x"), FRef.getProperty(P1s, "y"));

    public static bool inBox(object P1s, object P2s, Array box)
    {
        var (one, two) = (toPoint(P1s), toPoint(P2s));
        return abs(At(one, 0) - At(two, 0)) <= At(box, 0) && abs(At(one, 1) - At(two, 1)) <= At(box, 1);
    }

    public static T PtoL(T x, T y, Line l) => Of(Math.abs(l.a * Wide(x) + l.b * Wide(y) + l.c) / l.sqrtA2B2);

    public static T PtoL_O(AS3DynamicObject p, Line l) => PtoL(X(p), Y(p), l);

    /// <summary>Projects a point onto the line; null if it is too far away or beyond the line's ends.</summary>
    public static Array? PhitL(T x, T y, Line l, T maxDis) => PtoL(x, y, l) < maxDis ? On(l, l.getHIndex(Wide(x), Wide(y))) : null;

    public static Array? PhitL_O(object p, Line l, T maxDis) =>
        PtoL(Of(WideCast.ToDouble(FRef.getProperty(p, "x"))), Of(WideCast.ToDouble(FRef.getProperty(p, "y"))), l) < maxDis
            ? On(l, l.getHIndex_O(p))
            : null;

    /// <summary>Moves a position forward and to the right, relative to its rotation.</summary>
    public static Array relativePos(T srcX, T srcY, T rotation, T front, T right) => Place(srcX, srcY, rotation, front, right, new());

    public static Array relativePos_share(T srcX, T srcY, T rotation, T front, T right) => Place(srcX, srcY, rotation, front, right, RtArr);

    public static Array relativePos_A(Array srcPos, T front, T right) =>
        relativePos(At(srcPos, 0), At(srcPos, 1), Of(srcPos.getFloat(2)), front, right);

    public static Array relativePos_A_share(Array srcPos, T front, T right) =>
        Place(srcPos[0], Of(srcPos.getDouble(1)), (int)srcPos.getDouble(2), front, right, RtArr);

    public static Array relativePos_O(object mc, T front, T right) => Place(mc, front, right, new());

    public static Array relativePos_O_share(object mc, T front, T right) => Place(mc, front, right, RtArr);

    public static void relativeMove(object mc, T rot, T front, T right)
    {
        FRef.selfAdd(mc, "x", Sin(rot) * front + Cos(rot) * right);
        FRef.selfAdd(mc, "y", Sin(rot) * right - Cos(rot) * front);
    }

    public static void relativeMove_O(object mc, T front, T right) =>
        relativeMove(mc, Of(WideCast.ToDouble(FRef.getProperty(mc, "rotation"))), front, right);

    private static T Of(double value) => T.CreateTruncating(value);

    private static double Wide(T value) => double.CreateTruncating(value);

    private static T Sin(T degrees) => T.Sin(degrees * TO_RAD);

    private static T Cos(T degrees) => T.Cos(degrees * TO_RAD);

    private static T At(Array values, int index) => Of(values.getDouble(index));

    private static T X(AS3DynamicObject point) => Of(WideCast.ToDouble(point["x"]));

    private static T Y(AS3DynamicObject point) => Of(WideCast.ToDouble(point["y"]));

    private static Array? On(Line line, double index) => index is > 0 and < 1 ? line.getPointByIndex(index) : null;

    private static (T Ahead, T Side, T Rotation) Separate(Array speeds)
    {
        var (x, y, rotation) = (At(speeds, 0), At(speeds, 1), At(speeds, 2));
        return (-(y * Sin(rotation + Quarter)) - x * Cos(rotation + Quarter), y * Sin(rotation) + x * Cos(rotation), rotation);
    }

    private static Array Place(T x, T y, T rotation, T front, T right, Array rt)
    {
        var angle = Quarter - rotation;
        rt[0] = x + Cos(angle) * front + Sin(angle) * right;
        rt[1] = y - Sin(angle) * front + Cos(angle) * right;
        return rt;
    }

    private static Array Place(object mc, T front, T right, Array rt) => Place(
        FRef.getProperty(mc, "x"), Of(WideCast.ToDouble(FRef.getProperty(mc, "y"))), WideCast.ToInt(FRef.getProperty(mc, "rotation")), front, right, rt);

    // Whole degrees; x may be a text, to which the offsets are appended as text.
    private static Array Place(object? x, T y, int rotation, T front, T right, Array rt)
    {
        var angle = Quarter - Of(rotation);
        var sum = WideCast.add(WideCast.add(x, Wide(Cos(angle) * front)), Wide(Sin(angle) * right));
        rt[0] = Of(WideCast.ToDouble(sum));
        rt[1] = y - Sin(angle) * front + Cos(angle) * right;
        return rt;
    }
}
