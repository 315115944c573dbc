using System.Globalization;

namespace Engine;

/// <summary>A colour that changes over time; as a text "0 #ffffff00, 0.2 #ffffff, 1 #ffcf7300".</summary>
public sealed class Gradient(params ReadOnlySpan<(float Time, Color Color)> keys)
{
    private readonly Keys<Color> _keys = new(keys.ToArray().OrderBy(static key => key.Time).Select(static key => (key.Time, key.Color, KeyEase.Line)).ToArray());

    /// <exception cref="FormatException">The text is no gradient.</exception>
    public static Gradient Parse(string text) => new(text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(static key =>
        key.Split(' ') is [var time, var color] && Color.TryParse(color, out var found)
            ? (float.Parse(time, CultureInfo.InvariantCulture), found)
            : throw new FormatException($"'{key}' is no time and colour")).ToArray());

    public Color At(float time) => _keys.At(time);

    public override string ToString()
    {
        var parts = new string[_keys.Times.Length];
        for (var index = 0; index < parts.Length; index++)
            parts[index] = FormattableString.Invariant($"{_keys.Times[index]} {_keys.Values[index]}");
        return string.Join(", ", parts);
    }
}
