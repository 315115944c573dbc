namespace as3.mx.utils;

/// <summary>String helpers.</summary>
public class StringUtil
{
    public static bool isWhitespace(string? character) => character is " " or "\t" or "\r\n" or "\n" or "\f";

    public static string repeat(string? str, int n) => string.Concat(Enumerable.Repeat(str, System.Math.Max(n, 0)));

    /// <summary>Removes all occurrences of a text.</summary>
    public static string restrict(string str, string restrict) => str.Replace(restrict, "");

    /// <summary>Replaces "{0}", "{1}" and so on by the values; "{0:0.00}" formats a number.</summary>
    public static string substitute(string str, params object?[] rest) => string.Format(new ScriptForm(), str, rest);

    public static string? trim(string? str) => str?.Trim();

    public static string trimArrayElements(string value, string delimiter) => value.Trim();

    private sealed class ScriptForm : IFormatProvider, ICustomFormatter
    {
        public object? GetFormat(Type? formatType) => formatType == typeof(ICustomFormatter) ? this : null;

        public string Format(string? format, object? arg, IFormatProvider? formatProvider) =>
            format is not null && arg is IFormattable value ? value.ToString(format, CultureInfo.InvariantCulture) : TextForm.OrNull(arg) ?? "";
    }
}
