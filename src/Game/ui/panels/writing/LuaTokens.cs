using System.Text.RegularExpressions;

namespace Plume;

/// <summary>Splits Lua code into tokens and omits comments. A string literal is one token.</summary>
internal static partial class LuaTokens
{
    public static List<Match> Read(string text) => [.. Piece().Matches(text).Where(static piece => !piece.Groups["comment"].Success)];

    /// <summary>By how much a token changes the nesting depth.</summary>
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
