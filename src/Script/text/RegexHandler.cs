using System.Text.RegularExpressions;

namespace as3;

/// <summary>A pattern as scripts write it, /pattern/gm; of its flags only these two count.</summary>
public class RegexHandler
{
    private readonly bool isGlobe;
    private readonly Regex? reg;

    public RegexHandler()
    {
    }

    public RegexHandler(string pattern) => reg = new(pattern);

    public RegexHandler(string pattern, string flags) : this(pattern, Options(flags))
    {
    }

    public RegexHandler(string pattern, RegexOptionsEnum options)
    {
        isGlobe = options.HasFlag(RegexOptionsEnum.Global);
        reg = new(pattern, options.HasFlag(RegexOptionsEnum.Multiline) ? RegexOptions.Multiline : RegexOptions.None);
    }

    public Array exec(string raw) => Match(raw);

    /// <summary>The texts of all matches, or of the first one.</summary>
    public Array Match(string input) => Match(input, 0);

    public Array Match(string input, int startat) => isGlobe ? Texts(Pattern.Matches(input, startat)) : First(Pattern.Match(input, startat));

    public Array Match(string input, int startat, int length) =>
        isGlobe ? Texts(Pattern.Matches(input)) : First(Pattern.Match(input, startat, length));

    public string Replace(string input, string newValue) =>
        isGlobe ? Pattern.Replace(input, newValue) : Pattern.Replace(input, newValue, 1);

    public string Replace(string input, string oldValue, string newValue) => Replace(input, newValue);

    public int Search(string str) => Pattern.Match(str) is { Success: true } match ? match.Index : -1;

    internal string[] Split(string str) => Pattern.Split(str);

    private Regex Pattern => reg ?? throw new NullReferenceException();

    private static Array Texts(MatchCollection matches) => (Array)matches.Select(match => (object?)match.Value).ToArray();

    private static Array First(Match match) => match.Success ? new Array(match.Value as object) : new Array();

    private static RegexOptionsEnum Options(string flags) => flags.Aggregate(RegexOptionsEnum.None, (options, flag) => options | flag switch
    {
        'g' => RegexOptionsEnum.Global,
        'm' => RegexOptionsEnum.Multiline,
        'i' => RegexOptionsEnum.IgnoreCase,
        'x' => RegexOptionsEnum.IgnorePatternWhitespace,
        _ => RegexOptionsEnum.None,
    });
}
