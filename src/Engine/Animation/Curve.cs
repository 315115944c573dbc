using System.Globalization;

namespace Engine;

/// <summary>A number that changes over time: interpolated between its keys, and constant outside them.</summary>
/// <remarks>
/// As a text: keys set apart by commas, each "time value", "time value slope" or "time value slopeIn slopeOut"; between keys
/// without slopes the interpolation is linear.
/// </remarks>
public sealed class Curve
{
    private readonly CurveKey[] _keys;

    public Curve(params ReadOnlySpan<CurveKey> keys)
    {
        _keys = keys.ToArray();
        Array.Sort(_keys, static (a, b) => a.Time.CompareTo(b.Time));
    }

    public ReadOnlySpan<CurveKey> Keys => _keys;

    /// <summary>A straight line from one value at 0 to another at 1.</summary>
    public static Curve Line(float from, float to) => new(new CurveKey(0, from, to - from, to - from), new CurveKey(1, to, to - from, to - from));

    /// <exception cref="FormatException">The text is no curve.</exception>
    public static Curve Parse(string text)
    {
        var rows = text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(static row =>
        {
            var numbers = row.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static part => float.Parse(part, CultureInfo.InvariantCulture)).ToArray();
            return numbers.Length is >= 2 and <= 4 ? numbers : throw new FormatException($"'{row}' is no key of a curve");
        }).OrderBy(static row => row[0]).ToArray();
        var keys = new CurveKey[rows.Length];
        for (var index = 0; index < rows.Length; index++)
        {
            var row = rows[index];
            keys[index] = row.Length == 2
                ? new(row[0], row[1], Slope(rows, index - 1), Slope(rows, index))
                : new(row[0], row[1], row[2], row[^1]);
        }
        return new(keys);
    }

    public float At(float time)
    {
        if (_keys.Length == 0)
            return 0;
        if (!(time > _keys[0].Time))
            return _keys[0].Value;
        if (time >= _keys[^1].Time)
            return _keys[^1].Value;
        var next = 1;
        while (_keys[next].Time <= time)
            next++;
        ref readonly var from = ref _keys[next - 1];
        ref readonly var to = ref _keys[next];
        var length = to.Time - from.Time;
        // An endless slope holds the value until the next key.
        if (float.IsInfinity(from.OutSlope) || float.IsInfinity(to.InSlope))
            return from.Value;
        var u = (time - from.Time) / length;
        var v = 1 - u;
        return from.Value * v * v * (1 + 2 * u) + to.Value * u * u * (3 - 2 * u) + length * u * v * (from.OutSlope * v - to.InSlope * u);
    }

    public override string ToString() =>
        string.Join(", ", _keys.Select(static key => FormattableString.Invariant($"{key.Time} {key.Value} {key.InSlope} {key.OutSlope}")));

    private static float Slope(float[][] rows, int index) =>
        index < 0 || index + 1 >= rows.Length || rows[index + 1][0] == rows[index][0] ? 0 : (rows[index + 1][1] - rows[index][1]) / (rows[index + 1][0] - rows[index][0]);
}
