using System.Text;
using System.Text.RegularExpressions;
using as3;
using as3.loomMVC.gs;
using Authoring.Build;
using Authoring.Config;

namespace Authoring.Check;

/// <summary>Assembles the scripts in "templates/Scripts" as the game does, and checks that their commands are known and that every block is closed. <see cref="ScriptCheck"/> looks at their Lua.</summary>
internal sealed partial class StepCheck(ContentBuild build, RecordReader records)
{
    public const string Folder = "templates/Scripts";

    // Where an assembled script keeps its instructions, their operands and their lines.
    private const int Codes = 1, Operands = 2, Lines = 4;

    private readonly LogicCpu _cpu = new();

    /// <summary>All Lua of the content: its scripts, and the lines of Lua in other scripts.</summary>
    public static IEnumerable<SourceFile> AllLua(ContentFolder content) => content.In("lua", ".lua").Concat(content.In(Folder).Select(LuaOf));

    // Each stays on its line.
    private static SourceFile LuaOf(SourceFile script)
    {
        var lines = script.Text.Split('\n').Select(static line => DoString().Match(line) is { Success: true } found ? $"do {Regex.Unescape(found.Groups["lua"].Value)} end" : "");
        return new(script.Name, Encoding.UTF8.GetBytes(string.Join('\n', lines)));
    }

    public void Run()
    {
        foreach (var file in build.Content.In(Folder))
            Check(file);
        foreach (var record in records.All)
            if ((string?)record.Element.Attribute("scriptPath") is { } path && build.Content.Find($"templates/{path}.txt") is { } file)
                CheckLabel(record, file);
    }

    private void Check(SourceFile file)
    {
        foreach (Match open in OpenQuote().Matches(file.Text))
            build.Faults.Add(file.Name, $"line {file.LineAt(open.Index)}: a quote isn't closed");
        foreach (Match label in Called().Matches(file.Text))
            if (!HasLabel(file, label.Value))
                build.Faults.Add(file.Name, $"line {file.LineAt(label.Index)}: there is no label '{label.Value}'");
        foreach (Match equals in Equated().Matches(file.Text))
            build.Faults.Add(file.Name, $"line {file.LineAt(equals.Index)}: a condition can't have '{equals.Value}', but eq, ne, ge or le");
        var text = Equated().Replace(file.Text, "") + FindEnds(file);
        try
        {
            if (new GSAssemblerLite().assemble(text) is { } script)
                CheckCommands(file, script);
        }
        catch (Error failure)
        {
            var place = Place().Match(failure.Message);
            build.Faults.Add(file.Name, place.Success ? $"line {place.Groups["line"]}: {place.Groups["what"]}" : failure.Message);
        }
    }

    /// <returns>The missing end commands; with them added, the rest can be checked.</returns>
    private string FindEnds(SourceFile file)
    {
        var open = new Stack<(string Word, string End, int Line)>();
        foreach (var (text, index) in file.Text.Split('\n').Select(static (text, index) => (text, index)))
        {
            var word = Word().Match(text).Value;
            if (EndOf(word) is { } end)
                open.Push((word, end, index + 1));
            else if (End().IsMatch(word))
                open.TryPop(out _);
        }
        foreach (var (word, end, line) in open)
            build.Faults.Add(file.Name, $"line {line}: '{word}' has no '{end}'");
        return string.Concat(open.Select(static one => $"\n{one.End}"));
    }

    private static string? EndOf(string word) => word.ToLowerInvariant() switch
    {
        "judge" or "judgenot" or ['i', 'f', ..] => "endIf",
        "loop" => "endLoop",
        "fors" or "synfors" or "foreach" => "endFors",
        "for" or "fori" or "synfor" or "synfori" => "endFor",
        "switch" => "endSwitch",
        _ => null,
    };

    private void CheckCommands(SourceFile file, Seq<object?> script)
    {
        var codes = (Seq<int>)script[Codes]!;
        for (var index = 0; index < codes.Count; index++)
            if (codes[index] == Enum_GSCmd.intN && Problem((Seq<object?>)((Seq<object?>)script[Operands]!)[index]!) is { } problem)
                build.Faults.Add(file.Name, $"line {((Seq<int>)script[Lines]!)[index]}: {problem}");
    }

    private string? Problem(Seq<object?> operands)
    {
        var command = operands[0]?.ToString() ?? "";
        if (typeof(Enum_GSCmd).GetFields().Any(known => known.Name.TrimEnd('0', '1', '2', '3', '4', '5', '6', '7', '8', '9') == command))
            return $"'{command}' can't have {operands.Count - 1} values";
        try
        {
            _cpu.exec([command], 1);
        }
        catch (UnknownCommandError failure)
        {
            return LogicScript.Describe(failure);
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            // The command is known, but lacks its operands here.
        }
        return null;
    }

    private void CheckLabel(WrittenRecord record, SourceFile file)
    {
        var label = (string?)record.Element.Attribute("scriptLabel") is { Length: > 0 } given ? given : "main";
        if (!HasLabel(file, label))
            build.Faults.Add(file.Name, $"{record.Factory.alias} {record.Id} '{record.IdCN}' begins at '{label}:', and there is none");
    }

    private static bool HasLabel(SourceFile file, string label) => Regex.IsMatch(file.Text, $@"^\s*{Regex.Escape(label)}:", RegexOptions.Multiline);

    [GeneratedRegex("""^\s*doString\s+"(?<lua>(?:\\.|[^"\\])*)""")]
    private static partial Regex DoString();

    // Past all closed texts, comments and other letters of a line there is one more quote.
    [GeneratedRegex("""^(?>(?:"(?:\\.|[^"\\\n])*"|//.*|[^"\n])*)".*""", RegexOptions.Multiline)]
    private static partial Regex OpenQuote();

    [GeneratedRegex(@"(?<=^\s*(?:\$\w+\s*=\s*)?call\s+)[^\s,;$""]+", RegexOptions.Multiline)]
    private static partial Regex Called();

    // The assembler would take such a condition for a command of the game, and then blame the end of its block.
    [GeneratedRegex(@"(?<=^\s*(?:else)?if\s[^""/\n]*)[<>!~=]*=", RegexOptions.Multiline)]
    private static partial Regex Equated();

    [GeneratedRegex(@"^L(?<line>\d+)[:：]\s*(?<what>.*)", RegexOptions.Singleline)]
    private static partial Regex Place();

    [GeneratedRegex(@"(?<=^\s*)\w+")]
    private static partial Regex Word();

    [GeneratedRegex("^end.|.end$", RegexOptions.IgnoreCase)]
    private static partial Regex End();
}
