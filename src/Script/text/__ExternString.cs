using System.Text.RegularExpressions;

namespace as3;

/// <summary>The string methods that scripts know.</summary>
public static partial class __ExternString
{
    private static readonly StringBuilder StringBuilder = new();

    public static Array split(string str, string? delimiter) =>
        string.IsNullOrEmpty(delimiter) ? Pieces([str]) : Pieces(str.Split(delimiter));

    public static Array split(string str, char[]? delimiter) => Pieces(str.Split(delimiter));

    /// <summary>Splits at every character of the delimiter; option 1 drops empty pieces.</summary>
    public static Array split(string str, string delimiter, int option) =>
        Pieces(str.Split(delimiter.ToCharArray(), (StringSplitOptions)option));

    public static Array split(string str, RegexHandler delimiter) => Pieces(delimiter.Split(str));

    public static int indexOf(string str, string val, int startIndex = 0) => str.IndexOf(val, startIndex, StringComparison.CurrentCulture);

    public static int lastIndexOf(string self, string val, int startIndex = int.MaxValue) =>
        startIndex == int.MaxValue
            ? self.LastIndexOf(val, StringComparison.CurrentCulture)
            : self.LastIndexOf(val, startIndex, StringComparison.CurrentCulture);

    /// <summary>Searches for a text literally; only a <see cref="RegexHandler"/> is a pattern.</summary>
    public static int search(string str, object? repl) => repl is RegexHandler pattern ? pattern.Search(str) : indexOf(str, (string)repl!);

    public static Array match(string str, RegexHandler repl) => repl.Match(str);

    public static Array match(string str, string pattern) => new RegexHandler(pattern).Match(str);

    public static string replace(string str, string oldValue, string? newValue) => str.Replace(oldValue, newValue);

    public static string replace(string str, RegexHandler repl, string newValue) => repl.Replace(str, newValue);

    public static string substr(string? str, int startIndex) => substr(str, startIndex, int.MaxValue);

    public static string substr(string? str, int startIndex, int len) =>
        string.IsNullOrEmpty(str) || startIndex >= str.Length || len <= 0
            ? ""
            : str.Substring(startIndex, System.Math.Min(len, str.Length - startIndex));

    public static string substring(string str, int startIndex) => str[startIndex..];

    public static string substring(string str, int startIndex, int endIndex) => str[startIndex..endIndex];

    public static string slice(string str, int startIndex, int endIndex) => str[startIndex..endIndex];

    public static string charAt(string str, int index) => index < str.Length ? str[index].ToString() : "";

    public static int charCodeAt(string str, int idx) => str[idx];

    public static string toLowerCase(string str) => str.ToLower(CultureInfo.CurrentCulture);

    public static string toUpperCase(string str) => str.ToUpper(CultureInfo.CurrentCulture);

    public static string? ToFirstUpperString(string? str) => string.IsNullOrEmpty(str) ? str : toUpperCase(str[..1]) + toLowerCase(str[1..]);

    /// <summary>Counts the occurrences of a text, including overlapping ones.</summary>
    public static int CountSubString(string str, string sub)
    {
        if (sub == "")
            throw new ArgumentException("There is no end to empty texts.", nameof(sub));
        var count = 0;
        for (var at = indexOf(str, sub); at >= 0; at = at + 1 <= str.Length ? indexOf(str, sub, at + 1) : -1)
            count++;
        return count;
    }

    public static bool beginWith(string str, int start, string match) => start <= str.Length && str.AsSpan(start).StartsWith(match);

    public static Seq<string> Debine(string str, string split) =>
        Seq<string>.Parse(split.Length == 0 ? [str] : str.Split(split));

    public static string? TryConvertToString(string? str, string? defaultValue) => str;

    public static int TryConvertToInt(string? str, int defaultValue) =>
        int.TryParse(str, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    public static long TryConvertToLong(string? str, long defaultValue) =>
        long.TryParse(str, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    public static bool TryConvertToBool(string? str, bool defaultValue) => bool.TryParse(str, out var value) ? value : defaultValue;

    public static float TryConvertToFloat(string? str, float defaultValue) =>
        float.TryParse(str, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    public static int GetStringLastNumber(string? str) =>
        LastNumber().Match(str ?? "") is { Success: true } match ? int.Parse(match.Groups[2].Value, CultureInfo.InvariantCulture) : 0;

    /// <summary>"item009" becomes "item010"; a text without a number gets the given number of zeros.</summary>
    public static string IncLastNumber(string? str, int defaultZero)
    {
        StringBuilder.Clear();
        if (LastNumber().Match(str ?? "") is { Success: true } match)
        {
            var digits = match.Groups[2].Value;
            var next = checked(int.Parse(digits, CultureInfo.InvariantCulture) + 1);
            return StringBuilder.Append(match.Groups[1].Value)
                .Append(next.ToString(CultureInfo.InvariantCulture).PadLeft(digits.Length, '0')).ToString();
        }
        return defaultZero < 1 ? str! : StringBuilder.Append(str).Append('0', defaultZero).ToString();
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
