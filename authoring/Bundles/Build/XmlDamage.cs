using System.Text.RegularExpressions;
using System.Xml;

namespace Authoring.Build;

/// <summary>Says where a damaged XML file must be corrected, which is seldom where its reader stopped.</summary>
internal static partial class XmlDamage
{
    /// <summary>The text starts with the line number.</summary>
    public static string Describe(this XmlException damage)
    {
        if (Unclosed().Match(damage.Message) is { Success: true } open)
            return $"line {open.Groups["line"]}: '{open.Groups["name"]}' isn't closed before '</{open.Groups["end"]}>' in line {damage.LineNumber}";
        var what = damage.Message.StartsWith("'<',", StringComparison.Ordinal) ? "a quote before this '<' isn't closed, or it should be '&lt;'" : Place().Replace(damage.Message, "");
        return $"line {damage.LineNumber}: {what}";
    }

    [GeneratedRegex("^The '(?<name>[^']*)' start tag on line (?<line>\\d+) .*'(?<end>[^']*)'")]
    private static partial Regex Unclosed();

    [GeneratedRegex(@" Line \d+, position \d+\.$")]
    private static partial Regex Place();
}
