using System.Text.RegularExpressions;
using as3;
using as3.loomMVC.gs;
using Authoring.Build;
using Authoring.Config;

namespace Authoring.Check;

/// <summary>Assembles the scripts in "templates/Scripts" as the game does: their commands are known, the records that they run are there, and what begins also ends.</summary>
internal sealed partial class StepCheck(ContentBuild build, RecordReader records)
{
    private const string Folder = "templates/Scripts";

    // Where an assembled script keeps its instructions, and for each of them its operands, those of these that are variables, and its line.
    private const int Codes = 1, Operands = 2, Variables = 3, Lines = 4;

    private readonly LogicCpu cpu = new();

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
        var text = file.Text + FindEnds(file);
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

    /// <returns>The ends that are missing, so that the rest can be read.</returns>
    private string FindEnds(SourceFile file)
    {
        var open = new Stack<(string Word, string End, int Line)>();
        foreach (var (text, index) in file.Text.Split('\n').Select(static (text, index) => (text, index)))
        {
            var word = Word().Match(text).Value;
            if (EndOf(word) is { } end)
                open.Push((word, end, index + 1));
            else if (open.TryPeek(out var last) && last.End.Equals(word, StringComparison.OrdinalIgnoreCase))
                open.Pop();
        }
        foreach (var (word, end, line) in open)
            build.Faults.Add(file.Name, $"line {line}: '{word}' has no '{end}'");
        return string.Concat(open.Select(static one => $"\n{one.End}"));
    }

    private static string? EndOf(string word) => word switch
    {
        "loop" => "endLoop",
        "for" => "endFor",
        "fors" => "endFors",
        "switch" => "endSwitch",
        ['i', 'f', ..] => "endIf",
        _ => null,
    };

    private void CheckCommands(SourceFile file, Seq<object?> script)
    {
        var codes = (Seq<int>)script[Codes]!;
        for (var index = 0; index < codes.Count; index++)
            if (codes[index] == Enum_GSCmd.intN && ((Seq<object?>)script[Operands]!)[index] is Seq<object?> operands
                && Problem(operands, hasVariables: ((Seq<object?>)script[Variables]!)[index] is not null) is { } problem)
                build.Faults.Add(file.Name, $"line {((Seq<int>)script[Lines]!)[index]}: {problem}");
    }

    private string? Problem(Seq<object?> operands, bool hasVariables)
    {
        var command = operands[0]?.ToString() ?? "";
        if (command == "applyProduction" && !hasVariables && operands[1] is int id && !records.Has(id))
            return $"there is no record {id}";
        if (typeof(Enum_GSCmd).GetFields().Any(known => known.Name.TrimEnd('0', '1', '2', '3', '4', '5', '6', '7', '8', '9') == command))
            return $"'{command}' can't have {operands.Count - 1} values";
        try
        {
            // Whatever it says to a command without values, it knows it.
            cpu.exec([command], 1);
        }
        catch (Exception failure) when (LogicScript.IsUnknownCommand(failure))
        {
            return LogicScript.Describe(failure);
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            return null;
        }
        return null;
    }

    private void CheckLabel(WrittenRecord record, SourceFile file)
    {
        var label = (string?)record.Element.Attribute("scriptLabel") is { Length: > 0 } own ? own : "main";
        if (!Regex.IsMatch(file.Text, $@"^\s*{Regex.Escape(label)}:", RegexOptions.Multiline))
            build.Faults.Add(file.Name, $"{record.Factory.alias} {record.Id} '{record.IdCN}' begins at '{label}:', and there is none");
    }

    [GeneratedRegex(@"^L(?<line>\d+)[:：]\s*(?<what>.*)", RegexOptions.Singleline)]
    private static partial Regex Place();

    [GeneratedRegex(@"(?<=^\s*)\w+")]
    private static partial Regex Word();
}
