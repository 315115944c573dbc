using System.Text.RegularExpressions;

namespace as3;

/// <summary>A regular expression as scripts write it, /pattern/gm; only these two flags have an effect.</summary>
public class RegexHandler
{
    private readonly bool _isGlobe;
    private readonly Regex? _reg;

    public RegexHandler()
    {
    }

    public RegexHandler(string pattern) => _reg = new(pattern);

    public RegexHandler(string pattern, string flags) : this(pattern, Options(flags))
    {
    }

    public RegexHandler(string pattern, RegexOptionsEnum options)
    {
        _isGlobe = options.HasFlag(RegexOptionsEnum.Global);
        _reg = new(pattern, options.HasFlag(RegexOptionsEnum.Multiline) ? RegexOptions.Multiline : RegexOptions.None);
    }

    public Array exec(string raw) => Match(raw);

    /// <summary>The texts of all matches with the flag g, otherwise of the first one.</summary>
    public Array Match(string input) => Match(input, 0);

    public Array Match(string input, int start) => _isGlobe ? Texts(Pattern.Matches(input, start)) : First(Pattern.Match(input, start));

    public Array Match(string input, int start, int length) =>
        _isGlobe ? Texts(Pattern.Matches(input)) : First(Pattern.Match(input, start, length));

    public string Replace(string input, string newValue) =>
        _isGlobe ? Pattern.Replace(input, newValue) : Pattern.Replace(input, newValue, 1);

    public string Replace(string input, string oldValue, string newValue) => Replace(input, newValue);

    public int Search(string str) => Pattern.Match(str) is { Success: true } match ? match.Index : -1;

    internal string[] Split(string str) => Pattern.Split(str);

    private Regex Pattern => _reg ?? throw new NullReferenceException();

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
