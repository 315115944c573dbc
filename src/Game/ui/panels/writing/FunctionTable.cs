using System.Text.RegularExpressions;

namespace Plume;

/// <summary>Generates the module with the functions that a panel's widgets call, and updates it without losing code written by hand.</summary>
internal static class FunctionTable
{
    private const string NewLine = "\r\n";
    private const string Unused = "之前版本保留的，并且目前无用的";
    private const string UnusedLine = $"--------------{Unused}----------------{NewLine}";

    private static readonly (string[] Ends, string Arguments)[] Kinds =
    [
        (["SetGrid", "SetPage", "SetPageNew"], "element, elementIndex"),
        (["Tab", "PageDragComplete", "PageNewDragComplete"], "index"),
        (["PageDrag", "PageNewDrag", "_PageDragBegin", "PageNewDragBegin"], "dragOffsetPos"),
        (["Drag"], "direction, dragPos"),
        (["Slider"], "slider, value"),
        (["SliderDown", "SliderUp"], "slider"),
        (["Toggle"], "toggle, value"),
    ];

    private readonly record struct Entry(string Text, string? Function);

    /// <summary>A new module with an empty function for each name.</summary>
    public static string Write(string script, IEnumerable<string> names) =>
        $"local View = require(\"{script}/{script}View\"){NewLine}local DataModel = require(\"{script}/{script}DataModel\"){NewLine}"
        + $"local ViewFunction = {{{NewLine}{Stubs(names)}}}{NewLine}return ViewFunction{NewLine}";

    /// <summary>Adds missing functions to a module, and moves unused ones to its end. Returns null if the text isn't such a module.</summary>
    /// <param name="prefix">The prefix of the names of the panel's functions.</param>
    public static string? Merge(string text, string prefix, IReadOnlyCollection<string> names)
    {
        text = text.ReplaceLineEndings("\n");
        var pieces = LuaTokens.Read(text);
        var start = Enumerable.Range(0, Math.Max(0, pieces.Count - 3)).FirstOrDefault(index =>
            pieces[index].Value == "local" && pieces[index + 1].Value == "ViewFunction" && pieces[index + 2].Value == "=" && pieces[index + 3].Value == "{", -1);
        if (start < 0 || ReadEntries(text, pieces, start + 4) is not var (entries, end))
            return null;
        var unused = entries.Where(entry => entry.Function?.Contains(prefix, StringComparison.Ordinal) == true && !names.Contains(entry.Function)).ToArray();
        var merged = text[..LineEnd(text, pieces[start + 3])]
            + WholeLines(string.Concat(entries.Where(entry => !unused.Contains(entry)).Select(entry => entry.Text)))
            + Stubs(names.Except(entries.Select(entry => entry.Function!)))
            + (unused.Length == 0 ? "" : UnusedLine + string.Concat(unused.Select(entry => WholeLines(entry.Text))))
            + "}\n" + text[end..].Trim();
        return merged.ReplaceLineEndings(NewLine);
    }

    private static string WholeLines(string text) => text == "" || text.EndsWith('\n') ? text : text + "\n";

    private static string Stubs(IEnumerable<string> names) =>
        string.Concat(names.Select(name => $"    {name} = function({ArgumentsOf(name)}){NewLine}    end,{NewLine}"));

    private static string ArgumentsOf(string name) =>
        Kinds.FirstOrDefault(kind => kind.Ends.Any(end => name.CustomEndsWith(end)), ([], "btn, str")).Arguments;

    /// <summary>All entries of the table, and the index after its end; null if the table isn't closed.</summary>
    private static (List<Entry> Entries, int End)? ReadEntries(string text, List<Match> pieces, int first)
    {
        var entries = new List<Entry>();
        var from = LineEnd(text, pieces[first - 1]);
        var depth = 0;
        for (var index = first; index < pieces.Count; index++)
        {
            var piece = pieces[index];
            if (depth == 0 && piece.Value is "," or ";")
            {
                entries.Add(ReadEntry(text[from..(from = LineEnd(text, piece))]));
                continue;
            }
            depth += LuaTokens.Depth(piece.Value);
            if (depth >= 0)
                continue;
            // The last entry may lack a comma, but needs one when others follow.
            var last = pieces[index - 1];
            if (last.Index >= from)
                entries.Add(ReadEntry(text[from..(last.Index + last.Length)] + "," + text[(last.Index + last.Length)..piece.Index].TrimEnd(' ')));
            else if (piece.Index > from && text[from..piece.Index].Trim() != "")
                entries.Add(ReadEntry(text[from..piece.Index].TrimEnd(' ')));
            return (entries, piece.Index + 1);
        }
        return null;
    }

    private static Entry ReadEntry(string text)
    {
        if (text.Contains(Unused))
            text = string.Concat(text.Split('\n').Where(line => !line.Contains(Unused)).Select(line => line + "\n"))[..^1];
        return new(text, LuaTokens.Read(text) switch
        {
            [var name, { Value: "=" }, { Value: "function" }, ..] => name.Value,
            [{ Value: "[" }, var name, { Value: "]" }, { Value: "=" }, { Value: "function" }, ..] => name.Value.Trim('"', '\''),
            _ => null,
        });
    }

    // The rest of a token's line belongs to it, unless that contains the next entry.
    private static int LineEnd(string text, Match piece)
    {
        var end = piece.Index + piece.Length;
        var line = text.IndexOf('\n', end);
        return line >= 0 && LuaTokens.Read(text[end..line]).Count == 0 ? line + 1 : end;
    }
}
