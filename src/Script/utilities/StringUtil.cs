namespace as3.mx.utils;

/// <summary>String helpers.</summary>
public class StringUtil
{
    public static bool isWhitespace(string? character) => character is " " or "\t" or "\r\n" or "\n" or "\f";

    public static string repeat(string? text, int count) => string.Concat(Enumerable.Repeat(text, System.Math.Max(count, 0)));

    /// <summary>Removes all occurrences of a text.</summary>
    public static string restrict(string text, string restrict) => text.Replace(restrict, "");

    /// <summary>Replaces "{0}", "{1}" and so on by the values; "{0:0.00}" formats a number.</summary>
    public static string substitute(string text, params object?[] rest) => string.Format(new ScriptForm(), text, rest);

    public static string? trim(string? text) => text?.Trim();

    public static string trimArrayElements(string value, string delimiter) => value.Trim();

    private sealed class ScriptForm : IFormatProvider, ICustomFormatter
    {
        public object? GetFormat(Type? formatType) => formatType == typeof(ICustomFormatter) ? this : null;

        public string Format(string? format, object? arg, IFormatProvider? formatProvider) =>
            format is not null && arg is IFormattable value ? value.ToString(format, CultureInfo.InvariantCulture) : TextForm.OrNull(arg) ?? "";
    }
}
