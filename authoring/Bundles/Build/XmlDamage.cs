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
        return $"line {damage.LineNumber}: {Advice(Place().Replace(damage.Message, ""))}";
    }

    // The runtime has its messages in English only, whatever the system's language.
    private static string Advice(string message) =>
        message.Contains("'<'") ? "a quote or a '>' is missing before this '<', or it should be '&lt;'"
        : message.EndsWith("EntityName.", StringComparison.Ordinal) || message.EndsWith("';'.", StringComparison.Ordinal) ? "'&' should be '&amp;'"
        : message.Replace("an unexpected token. Expecting whitespace.", "unexpected: a quote before it isn't closed, or a space is missing");

    [GeneratedRegex("^The '(?<name>[^']*)' start tag on line (?<line>\\d+) .*'(?<end>[^']*)'")]
    private static partial Regex Unclosed();

    [GeneratedRegex(@" Line \d+, position \d+\.$")]
    private static partial Regex Place();
}
