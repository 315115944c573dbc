using System.Text.RegularExpressions;
using static as3.loomMVC.gs.Enum_GSCmd;

namespace as3.loomMVC.gs;

/// <summary>Assembles the instructions of a source line.</summary>
public partial class GSAssemblerLite
{
    private AS3DynamicObject? _comments;
    private readonly List<(CodeLine Line, Array Words)> _commented = [];

    private void AssembleLine(string text)
    {
        var parts = text.Split("//");
        var words = parts[0].Split(' ');
        var command = words[0];
        if (command is "" or ",")
            return;
        var operands = words.Length > 1 ? words[1].TrimEnd(',').Split(',') : [];
        if (command.Contains(':'))
        {
            StartLabel(command, operands);
            return;
        }
        var before = _code.Count;
        Assemble(command, [.. operands]);
        if (_comments is not null && parts.Length > 1 && _code.Count > before)
            _commented.Add((_code[^1], __ExternString.split(parts[1], " ")));
    }

    private void Assemble(string command, List<string> operands)
    {
        // For these commands, the members of a path are separate operands.
        if ((command.StartsWith("self", StringComparison.Ordinal) || command is "inc" or "dec") && IsPath(operands.FirstOrDefault()))
            operands.InsertRange(0, TakeFirst(operands).Split('.'));
        Rewrite(ref command, operands);
        var known = Mnemonics.Find(command, operands.Count);
        var number = known ?? intN;
        if (number < 0)
        {
            ApplyDirective(number, operands);
            return;
        }
        if (number == endIf0)
        {
            EndBranches();
            return;
        }
        // The end of the branch before. Appended before the helpers of this condition, so that blocks ending here jump to it.
        if (NextTests.ContainsKey(number))
            Append(new(jmp1, _line));
        var statement = new CodeLine(number, _line);
        // A host command's name is always a text, even if it looks like a variable.
        if (known is null)
            statement.Add(command == "@" ? _source.NextString() : command);
        var start = _code.Count;
        for (var i = 0; i < operands.Count; i++)
            Encode(statement, command, operands[i]);
        if (number is endLoop0 or endFor0 or endFors0)
            RepeatLimit(statement);
        Append(statement);
        if (number == inject1)
            _injections[(int)statement.Operands![0].Value!] = statement;
        TrackStructure(statement, start);
    }

    private static bool IsPath(string? operand) => operand is ['$', ..] && operand.Contains('.') && !IsFormula(operand);

    private static string TakeFirst(List<string> operands)
    {
        var first = operands[0];
        operands.RemoveAt(0);
        return first;
    }

    // Replaces general forms by more specific instructions.
    private void Rewrite(ref string command, List<string> operands)
    {
        switch (command)
        {
            case "set" when operands is ["$reg", _]:
                command = "get";
                operands.RemoveAt(0);
                break;
            case "set" when operands is [_, "$reg"]:
                operands.RemoveAt(1);
                break;
            case "ret" when operands is ["$reg"]:
                operands.Clear();
                break;
            case "get" when IsPath(operands.FirstOrDefault()):
                operands.InsertRange(0, TakeFirst(operands).Split('.'));
                break;
            case "cgf" when IsPath(operands.FirstOrDefault()) && operands[0].Count(c => c == '.') == 1:
                command = "callWith";
                operands.InsertRange(0, TakeFirst(operands).Split('.'));
                break;
            // The end of the loop needs the limit, too, but the register may have changed by then.
            case "for" or "fori" or "synfor" or "synfori" or "synFor" or "synFori" when operands is [_, _, "$reg"]:
                var limit = new CodeLine(set1, _line);
                limit.Add(HiddenSlot("$__limit"), Operand.Variable);
                Append(limit);
                operands[2] = "$__limit" + (_nextLocalId - 1).ToString(CultureInfo.InvariantCulture);
                break;
        }
    }

    private static bool IsFormula(string operand) =>
        Sign().IsMatch(operand) && !double.TryParse(operand, NumberStyles.Float, CultureInfo.InvariantCulture, out _);

    private void Encode(CodeLine statement, string command, string operand)
    {
        var position = statement.Count;
        if (IsFormula(operand))
        {
            var formula = Compile(operand);
            AddHelper(statement, position, calculateParam4, formula.Length, formula);
        }
        else if (operand == "")
            statement.Add("");
        else if (operand[0] == '@')
            statement.Add(_source.NextString());
        else if (operand[0] == '$')
            EncodeVariable(statement, command, operand, position);
        else if (operand[0] is '-' or '.' || char.IsAsciiDigit(operand[0]))
            statement.Add(operand.Contains('.') || operand[0] == '-' ? (object)WideCast.ToDouble(operand) : WideCast.ToInt(operand));
        else
            statement.Add(operand);
    }

    private void EncodeVariable(CodeLine statement, string command, string operand, int position)
    {
        if (operand == "$reg")
            AddHelper(statement, position, setToParam2);
        else if (Constants.TryGetValue(operand, out var constant))
            statement.Add(constant);
        else if (operand.Contains('.'))
            EncodePath(statement, command, operand.Split('.'), position);
        // A second `inject` for the same variable replaces the first.
        else if (statement.Code != inject1 && _injections.TryGetValue(SlotOf(operand), out var injection))
        {
            // Only the last use receives the value.
            injection.Serves = (statement, position);
            statement.Add(0);
        }
        else
            statement.Add(SlotOf(operand), Operand.Variable);
    }

    private void EncodePath(CodeLine statement, string command, string[] names, int position)
    {
        var path = new Seq<object?> { names.Length + 1, SlotOf(names[0]) };
        path.AddRange(names.Skip(1));
        if (position > 0 || command is not ("set" or "delete") && !OpcodeFacts.IsSetter(statement.Code))
        {
            AddHelper(statement, position, processRecParam3, path);
            return;
        }
        // For writing, the path's first element is the index of its last one; otherwise it is the number of elements.
        if (command != "delete")
            path[0] = names.Length;
        statement.Add(path, Operand.Path);
    }

    // Adds a helper instruction before the statement, which writes one of its operands at run time.
    private void AddHelper(CodeLine statement, int position, int code, params object?[] operands)
    {
        statement.Add(code == setToParam2 ? 0 : null);
        var helper = new CodeLine(code, _line) { Serves = (statement, position) };
        helper.Set(operands);
        Append(helper);
    }

    [GeneratedRegex("[-+*/%][^=]")]
    private static partial Regex Sign();
}
