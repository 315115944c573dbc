using System.Text.RegularExpressions;

namespace as3;

/// <summary>A regular expression as scripts write it, /pattern/gm; only these two flags have an effect.</summary>
public class RegexHandler
{
    private readonly bool _isGlobal;
    private readonly Regex? _regex;

    public RegexHandler()
    {
    }

    public RegexHandler(string pattern) => _regex = new(pattern);

    public RegexHandler(string pattern, string flags) : this(pattern, Options(flags))
    {
    }

    public RegexHandler(string pattern, RegexOptionsEnum options)
    {
        _isGlobal = options.HasFlag(RegexOptionsEnum.Global);
        _regex = new(pattern, options.HasFlag(RegexOptionsEnum.Multiline) ? RegexOptions.Multiline : RegexOptions.None);
    }

    public Array exec(string input) => Match(input);

    /// <summary>The texts of all matches with the flag g, otherwise of the first one.</summary>
    public Array Match(string input) => Match(input, 0);

    public Array Match(string input, int start) => _isGlobal ? Texts(Pattern.Matches(input, start)) : First(Pattern.Match(input, start));

    public Array Match(string input, int start, int length) =>
        _isGlobal ? Texts(Pattern.Matches(input)) : First(Pattern.Match(input, start, length));

    public string Replace(string input, string newValue) =>
        _isGlobal ? Pattern.Replace(input, newValue) : Pattern.Replace(input, newValue, 1);

    public string Replace(string input, string oldValue, string newValue) => Replace(input, newValue);

    public int Search(string input) => Pattern.Match(input) is { Success: true } match ? match.Index : -1;

    internal string[] Split(string input) => Pattern.Split(input);

    private Regex Pattern => _regex ?? throw new NullReferenceException();

    private static Array Texts(MatchCollection matches) => (Array)matches.Select(match => (object?)match.Value).ToArray();

    private static Array First(Match match) => match.Success ? new Array(match.Value) : new Array();

    private static RegexOptionsEnum Options(string flags) => flags.Aggregate(RegexOptionsEnum.None, (options, flag) => options | flag switch
    {
        'g' => RegexOptionsEnum.Global,
        'm' => RegexOptionsEnum.Multiline,
        'i' => RegexOptionsEnum.IgnoreCase,
        'x' => RegexOptionsEnum.IgnorePatternWhitespace,
        _ => RegexOptionsEnum.None,
    });
}
