using System.Text.RegularExpressions;

/// <summary>
/// Parses a paragraph from a text file: "[剧本]" and "[/剧本]" enclose it, "--文本" begins a step, "name = value" sets a property of it, and
/// "Wren::glad::Good morning." is a line of dialogue. Scripts create the parser and get the steps as tables.
/// </summary>
public class ParseParagraphScript
{
    private static PlotFactory Plots => Partner.Factory<PlotFactory>();

    private const string PrefixID = "206";
    private const int IdLength = 8;
    private const int BaseCaID = 20601979;
    private const string DefaultPattern = "剧本";
    private const string Comment = "//";
    private const string Step = "--";
    private const string Speech = "::";
    private const string MissingText = " 缺少(--文本) ";

    /// <summary>The steps, from index 1 on.</summary>
    public class PlotData
    {
        public List<ScriptTable?> plotBaseCAs = [null];
    }

    internal sealed class ScriptFault(string message) : Exception(message);

    /// <summary>
    /// Gets every fault with its place in the text. Looks that no record has and words before the first step count as well: the game only leaves them out.
    /// Without it, the first fault ends the reading.
    /// </summary>
    internal Action<int, string>? OnFault { get; init; }

    /// <returns>Null if the text has an error, which is logged.</returns>
    public PlotData? Parse(string path, string pattern)
    {
        try
        {
            var text = Partner.ManagerOrNone<ResManager>()?.GetRes<TextAsset>(path)?.Text ?? throw new ScriptFault($"找不到剧情脚本文件[{path}]");
            var steps = new PlotData();
            foreach (var step in Read(text, path, pattern))
                steps.plotBaseCAs.Add(step.GenerateLuaTableNotCache());
            return steps;
        }
        catch (ScriptFault fault)
        {
            Log.Error($"<color=white>文案看下剧情配置==>    </color>{fault.Message}<color=white>    <<==</color>");
            return null;
        }
    }

    internal List<PlotBaseCA> Read(string text, string path, string pattern)
    {
        var label = string.IsNullOrEmpty(pattern) ? DefaultPattern : pattern;
        var place = $"剧情脚本[{path}]/[{label}]";
        var (start, end) = Section(text, path, label);
        var steps = new List<PlotBaseCA>();
        PlotBaseCA? step = null;
        var hasBegun = false;
        foreach (Match row in Regex.Matches(text[start..end], "[^\r\n]+"))
            try
            {
                var line = row.Value.Split(Comment)[0].Trim();
                if (line.IndexOf(Step, StringComparison.Ordinal) is >= 0 and var mark)
                {
                    // What follows a step that can't be read belongs to none.
                    (step, hasBegun) = (null, true);
                    steps.Add(step = Copy(line[(mark + Step.Length)..].Trim(), place));
                }
                else if (step is not null && line != "")
                    Apply(step, line);
                else if (!hasBegun && OnFault is not null && line.Contains(Speech))
                    throw new ScriptFault(line + MissingText);
            }
            catch (ScriptFault fault) when (OnFault is not null)
            {
                OnFault(start + row.Index, fault.Message);
            }
        return steps;
    }

    private static (int Start, int End) Section(string text, string path, string label)
    {
        var (open, close) = ($"[{label}]", $"[/{label}]");
        var start = text.IndexOf(open, StringComparison.Ordinal);
        var end = start < 0 ? -1 : text.IndexOf(close, start, StringComparison.Ordinal);
        return end < 0 ? throw new ScriptFault($"解析剧本[{path}]出现错误，标签[{label}]的剧本不存在或为空") : (start + open.Length, end);
    }

    private static string CompleteId(string id) => id.Length < IdLength ? PrefixID + id.PadLeft(IdLength - PrefixID.Length, '0') : id;

    private static string[] Words(string line, string mark) => line.Split(mark, StringSplitOptions.TrimEntries);

    private PlotBaseCA Copy(string name, string place)
    {
        PlotBaseCA? record;
        if (name == "文本")
            record = Find(BaseCaID);
        else if (name.All(char.IsAsciiDigit))
            record = (int.TryParse(CompleteId(name), out var id) ? Find(id) : null) ?? throw new ScriptFault($"{place}尝试调用不存在的剧情::{CompleteId(name)}");
        else
            record = Find(name);
        return (PlotBaseCA)Plots.CloneCA(record ?? throw new ScriptFault(name), true);
    }

    private void Apply(PlotBaseCA step, string line)
    {
        var parts = Words(line, Speech);
        if (parts.Length == 1)
            SetProperty(step, line);
        else if (step is not PlotTextCA text)
            throw new ScriptFault(line + MissingText);
        else if (parts.Length > 3)
            throw new ScriptFault(line + " 引号(::)过多 ");
        else
            text.contextList.Add(new() { speakerName = parts[0], content = parts[^1], faceID = parts.Length == 2 ? -1 : FaceOf(parts[0], parts[1]) });
    }

    private int FaceOf(string speaker, string face)
    {
        var name = $"头像/{speaker}/{face}";
        return face == "关闭" ? 0 : Find(name)?.id ?? (OnFault is not null && face != "" ? throw new ScriptFault(name) : -1);
    }

    private void SetProperty(PlotBaseCA step, string line)
    {
        var mark = line.IndexOf('=');
        if (mark < 0)
            throw new ScriptFault(line);
        var (key, value) = (line[..mark].Trim(), line[(mark + 1)..].Trim());
        value = value == "this" ? Partner.ManagerOrNone<PlotManager>()?.currentParagraph?.ca.id.ToString() ?? "" : Find(value)?.id.ToString() ?? value;
        try
        {
            step.SetValueCompatible(Plots.GetPropertyKeyByDes(key, step.modVO!), value);
        }
        catch (Exception failure) when (failure is ArgumentException or FormatException or OverflowException)
        {
            throw new ScriptFault($"{line}：{failure.Message}");
        }
    }

    private PlotBaseCA? Find(int id) => Plots.HasRecord(id) ? Plots.GetCA(id, false) as PlotBaseCA : null;

    private PlotBaseCA? Find(string idCN) => Plots.GetFactoryData().idCN2IdDic.TryGetValue(idCN, out var id) ? Find(id) : null;
}
