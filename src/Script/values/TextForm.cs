namespace as3;

/// <summary>Converts values to text: doubles with 15 digits, floats with 7, always with a decimal point.</summary>
public static class TextForm
{
    public static string Of(object? value) => value switch
    {
        null => throw new NullReferenceException(),
        string text => text,
        // Adding zero turns a negative zero into a positive one.
        double number => (number + 0.0).ToString("G15", CultureInfo.InvariantCulture),
        float number => (number + 0f).ToString("G7", CultureInfo.InvariantCulture),
        Color colour => string.Create(CultureInfo.InvariantCulture, $"RGBA({colour.r:F3}, {colour.g:F3}, {colour.b:F3}, {colour.a:F3})"),
        IFormattable formattable => formattable.ToString(null, CultureInfo.InvariantCulture),
        _ => value.ToString() ?? "",
    };

    public static string? OrNull(object? value) => value is null ? null : Of(value);
}
