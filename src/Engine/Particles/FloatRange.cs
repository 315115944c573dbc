using System.Globalization;

namespace Engine;

/// <summary>A random number between two limits; as a text "2" or "2 5".</summary>
public readonly record struct FloatRange(float Min, float Max)
{
    public static implicit operator FloatRange(float both) => new(both, both);

    /// <exception cref="FormatException">The text is no range.</exception>
    public static FloatRange Parse(string text)
    {
        var numbers = text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static part => float.Parse(part, CultureInfo.InvariantCulture)).ToArray();
        return numbers.Length is 1 or 2 ? new(numbers[0], numbers[^1]) : throw new FormatException($"'{text}' is no range");
    }

    public float At(float share) => Min + (Max - Min) * share;

    public override string ToString() => Min == Max ? Min.ToString(CultureInfo.InvariantCulture) : FormattableString.Invariant($"{Min} {Max}");
}
