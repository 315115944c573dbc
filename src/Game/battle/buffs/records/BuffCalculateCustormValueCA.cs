using System.Globalization;
using System.Text.RegularExpressions;

/// <summary>The record of a formula. Its names are those of the action's values; a prefix asks the holder instead.</summary>
public partial class BuffCalculateCustormValueCA : BuffBaseCA
{
    public string tag = "";
    public string formulaStr = "";
    public string targetPrefix = "";

    /// <summary>Names of values that the action notes down.</summary>
    public List<BuffCalculateCustormValueFVO> customDataList = [];

    /// <summary>The formula with its numbers made exact.</summary>
    internal string Pattern { get; private set; } = "";

    /// <summary>The names in the formula. Longer ones come first, since they may contain others.</summary>
    internal string[] Names { get; private set; } = [];

    public override void Init()
    {
        base.Init();
        Pattern = Numbers().Replace(formulaStr, static match => Exact(match.Value));
        Names = [.. Letters().Matches(formulaStr).Select(static match => match.Value).Distinct().OrderByDescending(static name => name.Length)];
    }

    internal bool IsCustom(string name)
    {
        foreach (var row in customDataList)
            if (row.customTag == name)
                return true;
        return false;
    }

    private static string Exact(string number) =>
        (float.TryParse(number, CultureInfo.InvariantCulture, out var value) ? SafeMath.FloatToSafeNumber(value) : 0).ToString(CultureInfo.InvariantCulture);

    [GeneratedRegex(@"[0-9]+\.[0-9]*|[0-9]+")]
    private static partial Regex Numbers();

    [GeneratedRegex("[a-zA-Z]+")]
    private static partial Regex Letters();
}
