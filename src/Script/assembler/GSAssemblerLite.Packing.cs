using static as3.loomMVC.gs.Enum_GSCmd;

namespace as3.loomMVC.gs;

/// <summary>Selects the final opcodes, replaces references by indexes and builds the assembled script.</summary>
public partial class GSAssemblerLite
{
    private static readonly Dictionary<string, int> Comparisons = new()
    {
        [">"] = ifgt2,
        ["gt"] = ifgt2,
        [">="] = ifge2,
        ["ge"] = ifge2,
        ["<"] = iflt2,
        ["lt"] = iflt2,
        ["<="] = ifle2,
        ["le"] = ifle2,
        ["=="] = ifeq2,
        ["eq"] = ifeq2,
        ["!="] = ifneq2,
        ["neq"] = ifneq2,
        ["ne"] = ifneq2,
    };

    private Seq<object?> Pack(string text, string? name)
    {
        if (_code[^1].Code is not (ret0 or ret1) || _nextPlaces.Count > 0)
            Append(new(ret0, 0));
        for (var i = 0; i < _code.Count; i++)
            _code[i].Index = i;
        foreach (var statement in _code)
            SelectOpcode(statement);
        foreach (var helper in _code.Where(statement => statement.Serves is not null || statement.Code == inject1))
            SetTarget(helper);

        var script = new Seq<object?>(null, AssembledScript.Length);
        var header = new Seq<object?>(null, AssembledScript.HeaderLength);
        script[AssembledScript.Header] = header;
        header[AssembledScript.LabelTable] = LabelTable();
        header[AssembledScript.MetaRecord] = Meta(text, name);
        header[AssembledScript.Comments] = Comments();
        header[AssembledScript.Names] = NameTables();
        WriteLists(script);
        if (_options.keepQuotePositions)
            AssembledScript.Meta(script)["quotePositions"] = QuotePositions();
        TraceQuotes(script, "");
        if (_options.joinSameArgs)
            JoinSameOperands(script);
        return script;
    }

    private void SelectOpcode(CodeLine statement)
    {
        var operands = statement.Operands ?? [];
        object? First() => operands.Count > 0 ? operands[0].Value : null;
        switch (statement.Code)
        {
            case set1 or set2 when First() is Seq<object?> path:
                var one = statement.Code == set1;
                statement.Code = path.Length == 3 ? one ? recShortSet1 : recShortSet2 : one ? recSet1 : recSet2;
                if (one)
                    statement.Set([.. path]);
                return;
            case get1 when operands[0].Kind == Operand.Variable:
                statement.Code = getv1;
                break;
            case get2 or get3 or getN when operands[0].Kind == Operand.Constant:
                statement.Code = statement.Code == get2 ? getc2 : getcN;
                FlashCore.trace($"GSASM自动纠错：L{statement.Line} get>getc");
                break;
            case getc2 when operands[1].Value is string names && names.Contains('.'):
                statement.Code = getcN;
                statement.Operands = [operands[0], .. names.Split('.').Select(name => ((object?)name, Operand.Constant))];
                break;
            case >= cgf1 and <= cgf8 when operands[0].Kind != Operand.Constant || HasHelper(statement, 0):
                statement.Code += cgfv1 - cgf1;
                break;
            case call1 or callN when First() is not string:
                statement.Code = statement.Code == call1 ? callWideCast1 : callWideCastN;
                break;
            case if3 when operands[1].Value is string comparison && Comparisons.TryGetValue(comparison, out var test):
                statement.Code = test;
                Remove(statement, 1);
                if (First() is "$reg")
                {
                    statement.Code += ifeq1 - ifeq2;
                    Remove(statement, 0);
                }
                break;
            case if3:
                throw new Error($"L{statement.Line}: {TextForm.OrNull(operands[1].Value)}");
        }
        ResolveLabels(statement);
        if (OpcodeFacts.IsSetter(statement.Code) && operands.Count > 0 && operands[0].Kind == Operand.Path)
            throw new Error($"命令{Describe(statement, "")})是一个setter，尚无通用办法用递归变量作为参数[0]，请用setp代替或增加case分支");
        // Only msetN may name its variables by their slots.
        for (var i = 0; i < statement.Count; i++)
            if (OpcodeFacts.IsSlot(statement.Code, i))
                statement.Operands![i] = statement.Operands[i].Kind != Operand.Constant || statement.Code == msetN && statement.Operands[i].Value is int
                    ? (statement.Operands[i].Value, Operand.Constant)
                    : throw new Error($"命令{Describe(statement, "=")}的第一参数必须是变量");
    }

    private string Describe(CodeLine statement, string sign) =>
        $"{statement.Code}(0x{statement.Code:X}{sign}{decode(statement.Code)})#{statement.Index}L{statement.Line}";

    private bool HasHelper(CodeLine statement, int position) => _code.Exists(helper => helper.Serves == (statement, position));

    // Helpers that write the operands after it must use their new positions.
    private void Remove(CodeLine statement, int position)
    {
        statement.Operands!.RemoveAt(position);
        foreach (var helper in _code)
            if (helper.Serves is { } serves && serves.Target == statement && serves.Position > position)
                helper.Serves = (statement, serves.Position - 1);
    }

    private void ResolveLabels(CodeLine statement)
    {
        Range positions = statement.Code switch
        {
            jmp1 or subThread1 or subThread2 or callback1 or callback2 or rjet1 or rjef1 or call1 or callN => 0..1,
            jeq3 or jne3 or jlt3 or jgt3 or jle3 or jge3 => 2..3,
            jet2 or jef2 => 1..2,
            try3 => 1..3,
            try4 => 1..4,
            _ => 0..0,
        };
        for (var i = positions.Start.Value; i < positions.End.Value && i < statement.Count; i++)
            if (statement.Operands![i].Value is string label)
                statement.Operands[i] = (_labels.TryGetValue(label, out var place) ? place : FlashCore.undefined, Operand.Constant);
    }

    private static void SetTarget(CodeLine helper)
    {
        if (helper.Serves is not { } serves)
        {
            // No instruction uses the value that it prepares.
            (helper.Code, helper.Operands) = (nop0, null);
            return;
        }
        var (target, position) = serves;
        var alone = target.Count == 1 && target.Code != intN;
        List<(object?, Operand)> place = alone ? [(target.Index, default)] : [(target.Index, default), (position, default)];
        var more = helper.Code is setToParam2 or inject1 ? [] : helper.Operands!;
        helper.Operands = [.. place, .. more];
        helper.Code = helper.Code switch
        {
            processRecParam3 => alone ? processRecParam2 : processRecParam3,
            calculateParam4 => alone ? calculateParam3 : calculateParam4,
            _ => alone ? setToParam1 : setToParam2,
        };
    }

    private AS3DynamicObject LabelTable()
    {
        var table = FlashCore.createObject();
        foreach (var (label, place) in _labels)
            if (!_temporaryLabels.Contains(label))
                table[label] = place.Resolve(_code.Count);
        return table;
    }

    private AS3DynamicObject Meta(string text, string? name)
    {
        var meta = FlashCore.createObject("version", version, "sourceCRC", 0, "name", name, "usePrivateVarStack", _options.usePrivateStack);
        if (_options.keepSourceCode)
            meta["sourceCode"] = text;
        if (!_options.usePrivateStack)
            meta["stackSize"] = _nextLocalId;
        return meta;
    }

    private AS3DynamicObject? Comments()
    {
        foreach (var (statement, words) in _commented)
            _comments![statement.Index] = words;
        return _comments;
    }

    private Array NameTables()
    {
        var tables = new Array();
        foreach (var (at, value) in _nameTables)
            tables[at.Resolve(_code.Count)] = value;
        return tables;
    }

    private void WriteLists(Seq<object?> script)
    {
        var (codes, lines, counts) = (new Seq<int>(), new Seq<int>(), new Seq<int>());
        var (operands, fills) = (new Seq<object?>(), new Seq<object?>());
        foreach (var statement in _code)
        {
            codes.Add(statement.Code);
            lines.Add(statement.Line);
            counts.Add(statement.Count);
            operands.Add(Stored(statement));
            fills.Add(Fill(statement));
        }
        (script[AssembledScript.Codes], script[AssembledScript.Lines], script[AssembledScript.Counts]) = (codes, lines, counts);
        (script[AssembledScript.Operands], script[AssembledScript.Fills]) = (operands, fills);
    }

    // Instructions with the same opcode and the same operands share one list, unless a helper instruction writes into it.
    private void JoinSameOperands(Seq<object?> script)
    {
        var operands = (Seq<object?>)script[AssembledScript.Operands]!;
        var joined = 0;
        var served = _code.Select(helper => helper.Serves?.Target).ToHashSet();
        foreach (var group in _code.Where(statement => statement.Count > 1 && Fill(statement) is null && !served.Contains(statement)).GroupBy(statement => statement.Code))
        {
            var known = new List<Seq<object?>>();
            foreach (var statement in group)
            {
                var own = (Seq<object?>)operands[statement.Index]!;
                if (known.Find(other => other.Count == own.Count && other.Zip(own).All(pair => ReferenceEquals(pair.First, pair.Second))) is not { } same)
                    known.Add(own);
                else
                {
                    operands[statement.Index] = same;
                    joined++;
                }
            }
        }
        if (!_options.echoOn || joined == 0)
            return;
        FlashCore.trace($"GSAssembler::合并了参数{joined}/{_code.Count}行");
        TraceQuotes(script, "(合并参数优化后)");
    }

    private void TraceQuotes(Seq<object?> script, string when)
    {
        if (_options.echoOn && AssembledScript.Meta(script)["quotePositions"] is Array positions)
            FlashCore.trace($"GSAssembler::需要释放引用位置{positions.Values.OfType<Seq<int>>().Sum(pairs => pairs.Length / 2)}个{when}");
    }

    private object? Stored(CodeLine statement)
    {
        if (statement.Count == 0)
            return null;
        var values = statement.Operands!.Select(operand => Resolved(operand.Value)).ToArray();
        return values.Length == 1 && statement.Code != intN ? values[0] : new Seq<object?>(values);
    }

    private object? Resolved(object? value)
    {
        if (value is Place place)
            return place.Resolve(_code.Count);
        if (value is AS3Dictionary cases)
            foreach (var key in cases.Keys.ToList())
                cases[key] = Resolved(cases[key]);
        return value;
    }

    // Which operands are variables, so that a machine fills in only those.
    private static Seq<int>? Fill(CodeLine statement)
    {
        var variables = Enumerable.Range(0, statement.Count).Where(i => statement.Operands![i].Kind == Operand.Variable).ToList();
        if (variables.Count == 0)
            return null;
        if (statement.Count == 1 && statement.Code != intN)
            return [(int)statement.Operands![0].Value!];
        var fill = new Seq<int> { 1 + 2 * variables.Count };
        foreach (var i in variables)
        {
            fill.Add(i);
            fill.Add((int)statement.Operands![i].Value!);
        }
        return fill;
    }

    // For each function, the operands that hold values after it has run.
    private Array QuotePositions()
    {
        var positions = new Array();
        var starts = _labels.Where(label => !_temporaryLabels.Contains(label.Key)).Select(label => label.Value.Resolve(_code.Count)).Order().ToList();
        for (var k = 0; k < starts.Count; k++)
        {
            var pairs = new Seq<int>();
            foreach (var statement in _code.Take(k + 1 < starts.Count ? starts[k + 1] : _code.Count).Skip(starts[k]))
                AddQuotes(pairs, statement);
            if (pairs.Length > 0)
                positions[starts[k]] = pairs;
        }
        return positions;
    }

    private static void AddQuotes(Seq<int> pairs, CodeLine statement)
    {
        void Add(int instruction, int position) => pairs.AddEnumerable([instruction, position]);
        if (OpcodeFacts.IsHelper(statement.Code))
        {
            var alone = statement.Code is setToParam1 or processRecParam2 or calculateParam3;
            Add((int)statement.Operands![0].Value!, alone ? -1 : (int)statement.Operands[1].Value!);
        }
        for (var i = 0; i < statement.Count; i++)
            if (statement.Operands![i].Kind == Operand.Variable && (statement.Count == 1 || !OpcodeFacts.IsSimple(statement.Code)))
                Add(statement.Index, statement.Count == 1 ? -1 : i);
    }
}
