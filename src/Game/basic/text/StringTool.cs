using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

/// <summary>Writes fragments of JSON, checks the format of texts and fills placeholders in descriptions.</summary>
public static partial class StringTool
{
    private static readonly StringBuilder Buffer = new(300);
    private static readonly StringBuilder ReplaceBuffer = new(300);

    public static void AppendJsonKV(StringBuilder builder, string key, string? value, bool andComma)
    {
        builder.Append('"');
        AppendEscaped(builder, key);
        builder.Append("\":\"");
        AppendEscaped(builder, value);
        builder.Append(andComma ? "\"," : "\"");
    }

    public static void AppendJsonKV(StringBuilder builder, string key, int value, bool andComma) => AppendNumber(builder, key, value, andComma);

    public static void AppendJsonKV(StringBuilder builder, string key, long value, bool andComma) => AppendNumber(builder, key, value, andComma);

    public static void AppendJsonKV(StringBuilder builder, string key, double value, bool andComma) => AppendNumber(builder, key, value, andComma);

    /// <summary>Appends a text, escaped for a JSON string. Escapes that it already has stay, since descriptions contain "\n".</summary>
    internal static void AppendEscaped(StringBuilder builder, string? text)
    {
        for (var index = 0; index < text?.Length; index++)
        {
            var letter = text[index];
            if (letter == '\\' && IsEscape(text.AsSpan(index + 1)))
                builder.Append(letter).Append(text[++index]);
            else if (letter is '"' or '\\')
                builder.Append('\\').Append(letter);
            else if (letter is '\n' or '\r')
                builder.Append(letter == '\n' ? "\\n" : "\\r");
            else if (letter < ' ')
                builder.Append(CultureInfo.InvariantCulture, $"\\u{(int)letter:x4}");
            else
                builder.Append(letter);
        }
    }

    /// <summary>A text, escaped for a JSON string as in <see cref="AppendEscaped"/>.</summary>
    internal static string Escaped(string? text)
    {
        var builder = new StringBuilder(text?.Length ?? 0);
        AppendEscaped(builder, text);
        return builder.ToString();
    }

    public static bool IsNumeric(string value) => value != "" && Numeric().IsMatch(value);

    public static bool IsInt(string value) => value != "" && Whole().IsMatch(value);

    public static bool IsUnsign(string value) => value != "" && Unsigned().IsMatch(value);

    public static bool isTel(string value) => value != "" && Telephone().IsMatch(value);

    /// <summary>Replaces each "#r" by the next of the given texts, and a written "\n" by a line break.</summary>
    public static string Repleace(string text, params string[] data) => Fill(Buffer.Clear().Append(text), data);

    public static string Repleace(string text, int capacity, params string[] data) => Fill(new StringBuilder(text, capacity), data);

    public static string[] CombineStringArray(string[] arr1, string[] arr2) => [.. arr1, .. arr2];

    private static void AppendNumber<T>(StringBuilder builder, string key, T value, bool andComma) where T : IFormattable
    {
        builder.Append('"');
        AppendEscaped(builder, key);
        builder.Append("\":").Append(value.ToString(null, CultureInfo.InvariantCulture));
        if (andComma)
            builder.Append(',');
    }

    private static bool IsEscape(ReadOnlySpan<char> rest) =>
        rest is ['"' or '\\' or '/' or 'b' or 'f' or 'n' or 'r' or 't', ..]
        || rest is ['u', _, _, _, _, ..] && rest[1..5].IndexOfAnyExcept("0123456789abcdefABCDEF") < 0;

    private static string Fill(StringBuilder input, string[] data)
    {
        ReplaceBuffer.Clear();
        var used = 0;
        for (var index = 0; index < input.Length; index++)
        {
            var next = index + 1 < input.Length ? input[index + 1] : '\0';
            if (input[index] == '#' && next == 'r' && used < data.Length)
                ReplaceBuffer.Append(data[used++]);
            else if (input[index] == '\\' && next == 'n')
                ReplaceBuffer.Append('\n');
            else
            {
                ReplaceBuffer.Append(input[index]);
                continue;
            }
            index++;
        }
        return ReplaceBuffer.ToString();
    }

    [GeneratedRegex(@"^[+-]?\d*[.]?\d*$")]
    private static partial Regex Numeric();

    [GeneratedRegex(@"^[+-]?\d*$")]
    private static partial Regex Whole();

    [GeneratedRegex(@"^\d*[.]?\d*$")]
    private static partial Regex Unsigned();

    [GeneratedRegex(@"\d{3}-\d{8}|\d{4}-\d{7}")]
    private static partial Regex Telephone();
}
