namespace Engine;

/// <summary>A smooth curve through points. Positions on it are distances from its start in world units.</summary>
public sealed class Spline : Component
{
    /// <summary>The number of straight segments between two points: enough to look smooth.</summary>
    private const int SegmentsPerPoint = 32;

    private Vector3[] _places = [];
    private float[] _distances = [];
    private int _moves;

    /// <summary>The points of the curve in local space.</summary>
    public List<Vector3> Points { get; set; } = [];

    public float Length
    {
        get
        {
            Prepare();
            return _distances.Length == 0 ? 0 : _distances[^1];
        }
    }

    /// <summary>Recalculates the curve after its points have changed.</summary>
    public void Refresh()
    {
        var count = Math.Max(0, Points.Count - 1) * SegmentsPerPoint + 1;
        (_places, _distances) = (new Vector3[count], new float[count]);
        for (var index = 0; index < count; index++)
            _places[index] = Owner.ToWorldPoint(Points.Count == 0 ? default : Between(index / SegmentsPerPoint, index % SegmentsPerPoint / (float)SegmentsPerPoint));
        for (var index = 1; index < count; index++)
            _distances[index] = _distances[index - 1] + Vector3.Distance(_places[index - 1], _places[index]);
        _moves = Owner.MoveVersion;
    }

    /// <summary>The position at a distance from the start; clamped to the ends.</summary>
    public Vector3 PointAt(float distance)
    {
        var (piece, share) = Find(distance);
        return _places.Length == 1 ? _places[0] : Vector3.Lerp(_places[piece], _places[piece + 1], share);
    }

    /// <summary>The direction of the curve there, from start to end.</summary>
    public Vector3 DirectionAt(float distance)
    {
        var (piece, share) = Find(distance);
        return _places.Length == 1 ? Vector3.Forward : Vector3.Lerp(DirectionOf(piece), DirectionOf(piece + 1), share).Normalized;
    }

    private void Prepare()
    {
        if (_places.Length == 0 || _moves != Owner.MoveVersion)
            Refresh();
    }

    private (int Piece, float Share) Find(float distance)
    {
        Prepare();
        distance = Math.Clamp(distance, 0, _distances[^1]);
        var found = Array.BinarySearch(_distances, distance);
        var piece = Math.Clamp(found < 0 ? ~found - 1 : found, 0, Math.Max(0, _distances.Length - 2));
        var length = _distances.Length == 1 ? 0 : _distances[piece + 1] - _distances[piece];
        return (piece, length == 0 ? 0 : (distance - _distances[piece]) / length);
    }

    // Between two segments, the average of their directions.
    private Vector3 DirectionOf(int place) => (_places[Math.Min(place + 1, _places.Length - 1)] - _places[Math.Max(place - 1, 0)]).Normalized;

    /// <summary>A position on the curve between two points, whose tangents depend on the neighbouring points.</summary>
    private Vector3 Between(int point, float share)
    {
        if (share == 0)
            return Points[point];
        var (from, to) = (Points[point], Points[point + 1]);
        Vector3? start = point > 0 ? Slope(Points[point - 1], from, to) * Interval(from, to) : null;
        Vector3? end = point + 2 < Points.Count ? Slope(from, to, Points[point + 2]) * Interval(from, to) : null;
        // The first and the last segment are quadratic, so that the bend stays constant up to the end.
        start ??= end is null ? to - from : (to - from) * 2 - end;
        end ??= (to - from) * 2 - start;
        var rest = 1 - share;
        return from * (rest * rest * (1 + 2 * share)) + to * (share * share * (3 - 2 * share)) + (start.Value * rest - end.Value * share) * (share * rest);
    }

    private static Vector3 Slope(Vector3 before, Vector3 at, Vector3 after)
    {
        var (first, second) = (Interval(before, at), Interval(at, after));
        return (at - before) / first - (after - before) / (first + second) + (after - at) / second;
    }

    // The square root of the distance prevents loops between close points.
    private static float Interval(Vector3 a, Vector3 b) => MathF.Max(1e-3f, MathF.Sqrt(Vector3.Distance(a, b)));
}
