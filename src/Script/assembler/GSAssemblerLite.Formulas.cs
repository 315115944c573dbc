namespace as3.loomMVC.gs;

/// <summary>Compiles formulas to postfix notation.</summary>
public partial class GSAssemblerLite
{
    private const int Nested = 100;

    private Seq<Seq<object?>> Compile(string formula)
    {
        var steps = new Seq<Seq<object?>>();
        var waiting = new Stack<(int Code, int Priority)>();
        var depth = 0;
        _reader.load(formula);
        for (var i = 0; i < _reader.numAtoms; i++)
        {
            var word = _reader.getWordAt(i);
            if (_reader.getTypeAt(i) != SimpleECMACodeReader.ATOM_TYPE_OPER)
                steps.Add(Value(word, _reader.getTypeAt(i)));
            else if (word == "(")
                depth += Nested;
            else if (word == ")")
                depth -= Nested;
            else
            {
                var (code, priority) = Operator(word);
                while (waiting.Count > 0 && priority + depth <= waiting.Peek().Priority)
                    steps.Add([waiting.Pop().Code]);
                waiting.Push((code, priority + depth));
            }
        }
        while (waiting.Count > 0)
            steps.Add([waiting.Pop().Code]);
        return steps;
    }

    private Seq<object?> Value(string word, int type)
    {
        if (word == "@")
            return [Enum_GSFormularCommand.push1, _source.NextString()];
        if (type == SimpleECMACodeReader.ATOM_TYPE_NUMBER)
            return [Enum_GSFormularCommand.push1, WideCast.ToDouble(word)];
        if (type == SimpleECMACodeReader.ATOM_TYPE_STRING)
            return [Enum_GSFormularCommand.push1, word[1..^1]];
        if (word[0] != '$')
            return [Enum_GSFormularCommand.push1, word];
        if (word == "$reg")
            return [Enum_GSFormularCommand.pushReg0];
        if (Constants.TryGetValue(word, out var constant))
            return [Enum_GSFormularCommand.push1, constant];
        var names = word.Split('.');
        if (names.Length == 1)
            return [Enum_GSFormularCommand.pushv1, SlotOf(word)];
        var path = new Seq<object?> { Enum_GSFormularCommand.pushRec1, names.Length + 2, SlotOf(names[0]) };
        path.AddRange(names.Skip(1));
        return path;
    }

    private (int Code, int Priority) Operator(string word) => word switch
    {
        "+" => (Enum_GSFormularCommand.add0, 1),
        "-" => (Enum_GSFormularCommand.sub0, 1),
        "*" => (Enum_GSFormularCommand.mul0, 2),
        "/" => (Enum_GSFormularCommand.div0, 2),
        "%" => (Enum_GSFormularCommand.mod0, 2),
        _ => throw new Error($"解析第{_line - 1}行公式时出现不能解析的符号{word}"),
    };
}
