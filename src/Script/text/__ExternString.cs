using System.Text.RegularExpressions;

namespace as3;

/// <summary>The string methods that scripts know.</summary>
public static partial class __ExternString
{
    private static readonly StringBuilder StringBuilder = new();

    public static Array split(string text, string? delimiter) =>
        string.IsNullOrEmpty(delimiter) ? Pieces([text]) : Pieces(text.Split(delimiter));

    public static Array split(string text, char[]? delimiter) => Pieces(text.Split(delimiter));

    /// <summary>Splits at every character of the delimiter; option 1 drops empty pieces.</summary>
    public static Array split(string text, string delimiter, int option) =>
        Pieces(text.Split(delimiter.ToCharArray(), (StringSplitOptions)option));

    public static Array split(string text, RegexHandler delimiter) => Pieces(delimiter.Split(text));

    public static int indexOf(string text, string value, int startIndex = 0) => text.IndexOf(value, startIndex, StringComparison.CurrentCulture);

    public static int lastIndexOf(string self, string value, int startIndex = int.MaxValue) =>
        startIndex == int.MaxValue
            ? self.LastIndexOf(value, StringComparison.CurrentCulture)
            : self.LastIndexOf(value, startIndex, StringComparison.CurrentCulture);

    /// <summary>Searches for a text literally; only a <see cref="RegexHandler"/> is a pattern.</summary>
    public static int search(string text, object? value) => value is RegexHandler pattern ? pattern.Search(text) : indexOf(text, (string)value!);

    public static Array match(string text, RegexHandler pattern) => pattern.Match(text);

    public static Array match(string text, string pattern) => new RegexHandler(pattern).Match(text);

    public static string replace(string text, string oldValue, string? newValue) => text.Replace(oldValue, newValue);

    public static string replace(string text, RegexHandler pattern, string newValue) => pattern.Replace(text, newValue);

    public static string substr(string? text, int startIndex) => substr(text, startIndex, int.MaxValue);

    public static string substr(string? text, int startIndex, int length) =>
        string.IsNullOrEmpty(text) || startIndex >= text.Length || length <= 0
            ? ""
            : text.Substring(startIndex, System.Math.Min(length, text.Length - startIndex));

    public static string substring(string text, int startIndex) => text[startIndex..];

    public static string substring(string text, int startIndex, int endIndex) => text[startIndex..endIndex];

    public static string slice(string text, int startIndex, int endIndex) => text[startIndex..endIndex];

    public static string charAt(string text, int index) => index < text.Length ? text[index].ToString() : "";

    public static int charCodeAt(string text, int index) => text[index];

    public static string toLowerCase(string text) => text.ToLower(CultureInfo.CurrentCulture);

    public static string toUpperCase(string text) => text.ToUpper(CultureInfo.CurrentCulture);

    public static string? ToFirstUpperString(string? text) => string.IsNullOrEmpty(text) ? text : toUpperCase(text[..1]) + toLowerCase(text[1..]);

    /// <summary>Counts the occurrences of a text, including overlapping ones.</summary>
    public static int CountSubString(string text, string sub)
    {
        if (sub == "")
            throw new ArgumentException("There is no end to empty texts.", nameof(sub));
        var count = 0;
        for (var at = indexOf(text, sub); at >= 0; at = at + 1 <= text.Length ? indexOf(text, sub, at + 1) : -1)
            count++;
        return count;
    }

    public static bool beginWith(string text, int start, string match) => start <= text.Length && text.AsSpan(start).StartsWith(match);

    public static Seq<string> Debine(string text, string split) =>
        Seq<string>.Parse(split.Length == 0 ? [text] : text.Split(split));

    public static string? TryConvertToString(string? text, string? defaultValue) => text;

    public static int TryConvertToInt(string? text, int defaultValue) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    public static long TryConvertToLong(string? text, long defaultValue) =>
        long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    public static bool TryConvertToBool(string? text, bool defaultValue) => bool.TryParse(text, out var value) ? value : defaultValue;

    public static float TryConvertToFloat(string? text, float defaultValue) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    public static int GetStringLastNumber(string? text) =>
        LastNumber().Match(text ?? "") is { Success: true } match ? int.Parse(match.Groups[2].Value, CultureInfo.InvariantCulture) : 0;

    /// <summary>"item009" becomes "item010"; a text without a number gets the given number of zeros.</summary>
    public static string IncLastNumber(string? text, int defaultZero)
    {
        StringBuilder.Clear();
        if (LastNumber().Match(text ?? "") is { Success: true } match)
        {
            var digits = match.Groups[2].Value;
            var next = checked(int.Parse(digits, CultureInfo.InvariantCulture) + 1);
            return StringBuilder.Append(match.Groups[1].Value)
                .Append(next.ToString(CultureInfo.InvariantCulture).PadLeft(digits.Length, '0')).Append(text, match.Length, text!.Length - match.Length).ToString();
        }
        return defaultZero < 1 ? text! : StringBuilder.Append(text).Append('0', defaultZero).ToString();
    }

    /// <summary>Replaces several texts in one pass; doesn't search the replacements.</summary>
    public static string BatchReplace(string origin, Seq<string> from, Seq<string> to) => BatchReplaceWithCallBack(origin, from, to, null);

    /// <summary>The same, with a callback for each replaced text and the index of its replacement.</summary>
    public static string BatchReplaceWithCallBack(string origin, Seq<string> from, Seq<string> to, Action<string, int>? WhenReplace)
    {
        StringBuilder.Clear();
        for (var i = 0; i < origin.Length;)
        {
            var found = -1;
            for (var k = 0; k < from.Count && k < to.Count && found < 0; k++)
                if (from[k] != "" && beginWith(origin, i, from[k]))
                    found = k;
            if (found < 0)
            {
                StringBuilder.Append(origin[i++]);
                continue;
            }
            var start = StringBuilder.Length;
            StringBuilder.Append(to[found]);
            WhenReplace?.Invoke(from[found], start);
            i += from[found].Length;
        }
        return StringBuilder.ToString();
    }

    public static void ClearStringBuilder() => StringBuilder.Clear();

    public static string fromCharCode(string self, params object?[] charCodes) => FlashCore.fromCharCode(charCodes);

    private static Array Pieces(string[] pieces) => (Array)(object?[])pieces;

    [GeneratedRegex(@"(^.+?)(\d+$)")]
    private static partial Regex LastNumber();
}
