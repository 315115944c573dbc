using System.Text.RegularExpressions;
using System.Xml;

namespace Authoring.Build;

/// <summary>Says where a damaged XML file must be corrected, which is seldom where its reader stopped.</summary>
internal static partial class XmlDamage
{
    /// <summary>The text starts with the line number.</summary>
    public static string Describe(this XmlException damage) => Unclosed().Match(damage.Message) is { Success: true } open
        ? $"line {open.Groups["line"]}: '{open.Groups["name"]}' isn't closed"
        : $"line {damage.LineNumber}: {Place().Replace(damage.Message, "")}";

    [GeneratedRegex("^The '(?<name>[^']*)' start tag on line (?<line>\\d+)")]
    private static partial Regex Unclosed();

    [GeneratedRegex(@" Line \d+, position \d+\.$")]
    private static partial Regex Place();
}
