using System.Text.RegularExpressions;

namespace Plume;

/// <summary>Cuts a Lua text into its words and signs. Comments are left out, and a text in quotes is one piece.</summary>
internal static partial class LuaTokens
{
    public static List<Match> Read(string text) => [.. Piece().Matches(text).Where(static piece => !piece.Groups["comment"].Success)];

    /// <summary>How much deeper the text lies behind this piece than before it.</summary>
    public static int Depth(string piece) => piece switch
    {
        "{" or "(" or "[" or "function" or "if" or "do" or "repeat" => 1,
        "}" or ")" or "]" or "end" or "until" => -1,
        _ => 0,
    };

    [GeneratedRegex("""
        (?<comment>--\[(?<a>=*)\[[\s\S]*?\]\k<a>\]|--[^\n]*)|\[(?<b>=*)\[[\s\S]*?\]\k<b>\]|"(?:\\[\s\S]|[^"\\\n])*"|'(?:\\[\s\S]|[^'\\\n])*'|\w+|\S
        """)]
    private static partial Regex Piece();
}
