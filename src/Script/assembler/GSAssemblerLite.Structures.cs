using static as3.loomMVC.gs.Enum_GSCmd;

namespace as3.loomMVC.gs;

/// <summary>Branches, loops and switches: resolves the targets of jumps.</summary>
public partial class GSAssemblerLite
{
    private static readonly int[] Tests =
    [
        judge0, judgeNot0, if1, judgeNot1, if3, ifeq2, ifneq2, ifgt2, ifge2, iflt2, ifle2, ifeq1, ifneq1, ifgt1, ifge1, iflt1, ifle1,
    ];

    private static readonly Dictionary<int, int> NextTests = new()
    {
        [elseif1] = if1,
        [elseif3] = if3,
        [elseifeq2] = ifeq2,
        [elseifneq2] = ifneq2,
        [elseifgt2] = ifgt2,
        [elseifge2] = ifge2,
        [elseiflt2] = iflt2,
        [elseifle2] = ifle2,
        [elseifeq1] = ifeq1,
        [elseifneq1] = ifneq1,
        [elseifgt1] = ifgt1,
        [elseifge1] = ifge1,
        [elseiflt1] = iflt1,
        [elseifle1] = ifle1,
    };

    private static readonly int[] Openings = [loop0, loop1, for3, synfor3, fors1, synfors1, switch0, switch1];

    private static readonly int[] Exits =
    [
        break0, continue0, judgeForBreak0, judgeNotForBreak0, ltForBreak1, leForBreak1, gtForBreak1, geForBreak1, eqForBreak1,
        neqForBreak1, ltForBreak2, leForBreak2, gtForBreak2, geForBreak2, eqForBreak2, neqForBreak2,
    ];

    // For each open if-else chain: its last condition, and the jumps to its end.
    private readonly Stack<(CodeLine? Test, List<CodeLine> Jumps)> _branches = [];
    private readonly Stack<Structure> _structures = [];

    private void TrackStructure(CodeLine added, int start)
    {
        if (Tests.Contains(added.Code))
            _branches.Push((added, []));
        else if (NextTests.TryGetValue(added.Code, out var test))
            NextBranch(added, test, start);
        else if (added.Code == else0)
            LastBranch(added);
        else if (Openings.Contains(added.Code))
            Open(added);
        else if (added.Code is endLoop0 or endFor0 or endFors0)
            EndLoop(added);
        else if (Exits.Contains(added.Code))
            Leave(added);
    }

    // The previous branch ends with a jump to the end; its failed condition jumps here, to the helpers of the next condition.
    private void NextBranch(CodeLine added, int test, int start)
    {
        if (_branches.Count == 0)
            throw new Error("elseif找不到对应的if数量不匹配");
        var (before, jumps) = _branches.Pop();
        before?.Add(new Place { Line = _code[start] });
        added.Code = test;
        _branches.Push((added, [.. jumps, _code[start - 1]]));
    }

    private void LastBranch(CodeLine added)
    {
        if (_branches.Count == 0)
            throw new Error("else找不到对应的if数量不匹配");
        var (before, jumps) = _branches.Pop();
        // After a second "else" there is no condition that could jump here.
        before?.Add(Here());
        _branches.Push((null, [.. jumps, added]));
    }

    // The end is only a jump target, not an instruction.
    private void EndBranches()
    {
        if (_branches.Count == 0)
            throw new Error($"L{_line}:if和endIf数量不匹配，endIf数量较多");
        var (last, jumps) = _branches.Pop();
        var end = Here();
        last?.Add(end);
        foreach (var jump in jumps)
            jump.Set(end);
    }

    private void Open(CodeLine added)
    {
        var structure = new Structure(added);
        _structures.Push(structure);
        if (added.Code is loop1 or fors1 or synfors1)
            added.Add(HiddenSlot("$__loop"));
        if (added.Code is switch0 or switch1)
            added.Add(structure.Cases = new());
    }

    private void Leave(CodeLine added)
    {
        if (added.Code == continue0)
            _structures.FirstOrDefault(structure => structure.Cases is null)?.Continues.Add(added);
        else if (_structures.TryPeek(out var structure))
            structure.Breaks.Add(added);
    }

    private void EndLoop(CodeLine added)
    {
        if (!_structures.TryPop(out var loop) || loop.Cases is not null)
            throw new Error($"L{_code.Count}发现循环的头尾数量不一致！尾部数量较多");
        var opening = loop.Opening;
        var body = new Place { Line = opening, Offset = 1 };
        var first = added;
        switch (opening.Code)
        {
            case loop0:
                added.Code = jmp1;
                added.Set(body);
                break;
            case loop1:
                added.Code = endLoop0;
                added.Operands = [(opening.Operands![^1].Value, Operand.Variable), (body, Operand.Constant)];
                break;
            case for3 or synfor3:
                added.Code = endFor0;
                added.Operands = [opening.Operands![0], opening.Operands[2], (body, Operand.Constant)];
                if (_code[^2].Serves == (added, 1))
                    first = _code[^2];
                break;
            default:
                added.Code = endFors0;
                added.Set(body, opening.Operands![^1].Value);
                break;
        }
        var end = Here();
        if (opening.Code != loop0)
            opening.Add(end);
        foreach (var exit in loop.Breaks)
            exit.Add(end);
        // `continue` jumps to the instruction before its target.
        foreach (var exit in loop.Continues)
            exit.Add(new Place { Line = first, Offset = 1 });
    }

    // A computed limit is computed again at the end of each iteration.
    private void RepeatLimit(CodeLine end)
    {
        if (_structures.TryPeek(out var loop) && loop.Opening.Code is for3 or synfor3
            && _code.Find(helper => helper.Serves == (loop.Opening, 2)) is { } limit)
            Append(new(limit.Code, limit.Line) { Operands = limit.Operands, Serves = (end, 1) });
    }

    private void ApplyDirective(int mark, List<string> operands)
    {
        if (mark == Enum_GSPreCmd.lab1)
        {
            _temporaryLabels.Add(operands[0]);
            _labels[operands[0]] = Here();
            return;
        }
        if (!_structures.TryPeek(out var choice) || choice.Cases is null)
            throw new Error("switchEnd的数量超过了switch的数量");
        switch (mark)
        {
            case Enum_GSPreCmd.case1:
                var value = new CodeLine(0, _line);
                Encode(value, "case", operands[0]);
                if (value.Operands![0].Kind != Operand.Constant || _code.Count > 0 && _code[^1].Serves?.Target == value)
                    throw new Error("case的参数必须是常量，如果这是从as3翻译来的静态变量，必须常量化");
                choice.Cases[value.Operands[0].Value!] = Here();
                break;
            case Enum_GSPreCmd.default0:
                if (choice.HasDefault)
                    throw new Error("一个switch中出现多个default");
                choice.HasDefault = true;
                choice.Opening.Add(Here());
                break;
            default:
                _structures.Pop();
                var end = Here();
                if (!choice.HasDefault)
                    choice.Opening.Add(end);
                foreach (var exit in choice.Breaks)
                    exit.Add(end);
                break;
        }
    }
}
