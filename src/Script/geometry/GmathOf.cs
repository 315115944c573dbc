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
    private static readonly Array SharedPosition = new();
    private static readonly Array SharedSpeeds = new();

    private static readonly T Quarter = Of(90), Half = Of(180), Full = Of(360);

    public static T random() => Of(Math.random());

    public static int randomFNInt() => Math.random() < 0.5 ? -1 : 1;

    public static T randomFNFloat() => random() * Of(2) - T.One;

    public static T randomFloat(T from, T to) => (to - from) * random() + from;

    public static int randomInt(int from, int to) => from + (int)(Math.random() * (to - from + 1));

    public static T getReasonableValue(T value, T min, T max) => value < min ? min : value > max ? max : value;

    public static T abs(T value) => value > T.Zero ? value : -value;

    /// <summary>The signed angle from one heading to another, the shorter way round.</summary>
    public static T dtRot(T from, T to)
    {
        var turn = (to - from) % Full;
        return turn > Half ? turn - Full : turn < -Half ? turn + Full : turn;
    }

    public static T absDtRot(T from, T to) => abs(dtRot(from, to));

    public static T departRot(T from, T to, T rate) => from + dtRot(from, to) * rate;

    public static T departX(T length, T rotation) => Cos(Quarter - rotation) * length;
    public static T departY(T length, T rotation) => -Sin(Quarter - rotation) * length;
    public static T departX_PI(T length, T rotation) => T.Cos(T.Pi / Of(2) - rotation) * length;
    public static T departY_PI(T length, T rotation) => -T.Sin(T.Pi / Of(2) - rotation) * length;

    public static T departTowards(T xSpeed, T ySpeed, T rot_PI) => T.Sin(rot_PI) * xSpeed - T.Cos(rot_PI) * ySpeed;
    public static T departSide(T xSpeed, T ySpeed, T rot_PI) => T.Sin(rot_PI) * ySpeed + T.Cos(rot_PI) * xSpeed;
    public static T repartX(T ahead, T side, T rot_PI) => T.Sin(rot_PI) * ahead + T.Cos(rot_PI) * side;
    public static T repartY(T ahead, T side, T rot_PI) => T.Sin(rot_PI) * side - T.Cos(rot_PI) * ahead;

    /// <summary>Splits a velocity into its forward and sideways components.</summary>
    public static Array sepByRotation(Array speeds)
    {
        var (ahead, side, rotation) = Separate(speeds);
        return new(ahead, side, rotation);
    }

    public static Array sepByRotation_shared(Array speeds) => sepByRotation_flyWeight(speeds, SharedSpeeds);

    public static Array sepByRotation_flyWeight(Array speeds, Array result)
    {
        var (ahead, side, rotation) = Separate(speeds);
        (result[1], result[0], result[2]) = (side, ahead, rotation);
        return result;
    }

    /// <summary>The inverse of <see cref="sepByRotation"/>.</summary>
    public static Array synByRotation(Array speeds) => synByRotation_flyWeight(speeds, new());

    public static Array synByRotation_shared(Array speeds) => synByRotation_flyWeight(speeds, SharedSpeeds);

    public static Array synByRotation_flyWeight(Array speeds, Array result)
    {
        var (ahead, side, rotation) = (At(speeds, 0), At(speeds, 1), At(speeds, 2));
        result[0] = ahead * Sin(rotation) + side * Cos(rotation);
        result[1] = side * Sin(rotation) - ahead * Cos(rotation);
        return result;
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
    public static Array toPoint(object point) => point as Array ?? new(FRef.getProperty(point, "x"), FRef.getProperty(point, "y"));

    public static bool inBox(object first, object second, Array halfSize)
    {
        var (one, two) = (toPoint(first), toPoint(second));
        return abs(At(one, 0) - At(two, 0)) <= At(halfSize, 0) && abs(At(one, 1) - At(two, 1)) <= At(halfSize, 1);
    }

    public static T PtoL(T x, T y, Line line) => Of(Math.abs(line.a * Wide(x) + line.b * Wide(y) + line.c) / line.sqrtA2B2);

    public static T PtoL_O(AS3DynamicObject point, Line line) => PtoL(X(point), Y(point), line);

    /// <summary>Projects a point onto the line; null if it is too far away or beyond the line's ends.</summary>
    public static Array? PhitL(T x, T y, Line line, T maxDistance) =>
        PtoL(x, y, line) < maxDistance ? On(line, line.getHIndex(Wide(x), Wide(y))) : null;

    public static Array? PhitL_O(object point, Line line, T maxDistance) =>
        PtoL(Of(WideCast.ToDouble(FRef.getProperty(point, "x"))), Of(WideCast.ToDouble(FRef.getProperty(point, "y"))), line) < maxDistance
            ? On(line, line.getHIndex_O(point))
            : null;

    /// <summary>Moves a position forward and to the right, relative to its rotation.</summary>
    public static Array relativePos(T srcX, T srcY, T rotation, T front, T right) => Place(srcX, srcY, rotation, front, right, new());

    public static Array relativePos_share(T srcX, T srcY, T rotation, T front, T right) => Place(srcX, srcY, rotation, front, right, SharedPosition);

    public static Array relativePos_A(Array srcPos, T front, T right) =>
        relativePos(At(srcPos, 0), At(srcPos, 1), Of(srcPos.getFloat(2)), front, right);

    public static Array relativePos_A_share(Array srcPos, T front, T right) =>
        Place(srcPos[0], Of(srcPos.getDouble(1)), (int)srcPos.getDouble(2), front, right, SharedPosition);

    public static Array relativePos_O(object origin, T front, T right) => Place(origin, front, right, new());

    public static Array relativePos_O_share(object origin, T front, T right) => Place(origin, front, right, SharedPosition);

    public static void relativeMove(object target, T rotation, T front, T right)
    {
        FRef.selfAdd(target, "x", Sin(rotation) * front + Cos(rotation) * right);
        FRef.selfAdd(target, "y", Sin(rotation) * right - Cos(rotation) * front);
    }

    public static void relativeMove_O(object target, T front, T right) =>
        relativeMove(target, Of(WideCast.ToDouble(FRef.getProperty(target, "rotation"))), front, right);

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

    private static Array Place(T x, T y, T rotation, T front, T right, Array result)
    {
        var angle = Quarter - rotation;
        result[0] = x + Cos(angle) * front + Sin(angle) * right;
        result[1] = y - Sin(angle) * front + Cos(angle) * right;
        return result;
    }

    private static Array Place(object origin, T front, T right, Array result) => Place(
        FRef.getProperty(origin, "x"), Of(WideCast.ToDouble(FRef.getProperty(origin, "y"))),
        WideCast.ToInt(FRef.getProperty(origin, "rotation")), front, right, result);

    // Whole degrees; x may be a text, to which the offsets are appended as text.
    private static Array Place(object? x, T y, int rotation, T front, T right, Array result)
    {
        var angle = Quarter - Of(rotation);
        var sum = WideCast.add(WideCast.add(x, Wide(Cos(angle) * front)), Wide(Sin(angle) * right));
        result[0] = Of(WideCast.ToDouble(sum));
        result[1] = y - Sin(angle) * front + Cos(angle) * right;
        return result;
    }
}
