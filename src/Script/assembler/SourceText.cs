using System.Text.RegularExpressions;

namespace as3.loomMVC.gs;

/// <summary>Normalises source text: one command per line, a space, then its operands separated by commas.</summary>
internal sealed partial class SourceText
{
    private readonly Queue<string> _strings = [];

    public SourceText(string text)
    {
        text = AnyLineEnd().Replace(text, "\n");
        KeepsComments = text.StartsWith("//[useMeta]", StringComparison.Ordinal);
        text = StringOrComment().Replace(text, Take);
        text = Margins().Replace(text, "$1");
        text = Result().Replace(text, "$1\n.set $2");
        text = AssignedCommand().Replace(text, "$2\n.set $1");
        text = AssignedWord().Replace(text, "set $1 $2");
        text = Assignment().Replace(text, " $1$2 ");
        text = Blanks().Replace(text, ",");
        text = FirstComma().Replace(text, "$1 ");
        Lines = text.Split('\n');
    }

    /// <summary>Whether comments that start with "[" are kept.</summary>
    public bool KeepsComments { get; }

    public string[] Lines { get; }

    /// <summary>The next string literal of the source, where "@" replaces it.</summary>
    public string NextString() => _strings.TryDequeue(out var text) ? text : "@";

    private string Take(Match match)
    {
        if (match.Value[0] == '/')
            return KeepsComments && match.Value.StartsWith("//[", StringComparison.Ordinal) ? match.Value : "";
        _strings.Enqueue(Escape().Replace(match.Value[1..^1], escape => escape.Groups[1].Value switch
        {
            "t" => "\t",
            "r" => "\r",
            "n" => "\n",
            var other => other,
        }));
        return "@";
    }

    [GeneratedRegex(@"\r\n?")]
    private static partial Regex AnyLineEnd();

    [GeneratedRegex("""
        "(?:\\.|[^"\\\n])*"|//.*
        """)]
    private static partial Regex StringOrComment();

    [GeneratedRegex(@"\\(.)")]
    private static partial Regex Escape();

    [GeneratedRegex(@"^[ \t]*(.*?)[; \t]*$", RegexOptions.Multiline)]
    private static partial Regex Margins();

    [GeneratedRegex(@"^(.+?)[ \t]*=>[ \t]*(\$[\w.]+)$", RegexOptions.Multiline)]
    private static partial Regex Result();

    [GeneratedRegex(@"^(\$[\w.]+)[ \t]*=[ \t]*([^\s=]\S*[ \t].+)$", RegexOptions.Multiline)]
    private static partial Regex AssignedCommand();

    [GeneratedRegex(@"^(\$[\w.]+)[ \t]*=[ \t]*([$@.\w-]+)$", RegexOptions.Multiline)]
    private static partial Regex AssignedWord();

    [GeneratedRegex(@"[ \t]*([-+*/%]?)(=|\+\+|--)[ \t]*")]
    private static partial Regex Assignment();

    [GeneratedRegex(@"[ \t]*,[ \t]*|[ \t]+")]
    private static partial Regex Blanks();

    [GeneratedRegex("^([^,\n]+),", RegexOptions.Multiline)]
    private static partial Regex FirstComma();
}
