using System.Globalization;
using as3;
using as3.loomMVC.gs;

/// <summary>Evaluates expressions such as "$a.hp >= 10 &amp;&amp; $param0".</summary>
public partial class LogicContext
{
    private const string Call = "【Call】";
    private const string Member = ".";

    /// <summary>The context that evaluated the latest expression; the target of calls without an object.</summary>
    public static LogicContext? current;

    private static readonly SimpleECMACodeReader Reader = new(new() { splitDot = true, ignoreSpaces = true, ignoreMemo = true });

    // A smaller number binds tighter.
    private static readonly Dictionary<string, int> OperatorPriorities = Priorities(
        [Call, "【Property】", Member, "()", "(", "[", "{"], ["++", "--"], ["~", "!"], ["*", "/", "%"], ["..", "+", "-"], [">>", "<<", ">>>"],
        ["<", ">", ">=", "<=", "as", "in", "is"], ["~=", "==", "!=", "===", "!=="], ["&"], ["^"], ["|"], ["&&"], ["||"], [":"], ["?"],
        ["*=", "/=", "+=", "-=", "%=", ">>=", "<<=", ">>>=", "&&=", "||=", "&=", "^=", "|=", "=>"], [","]);

    private readonly record struct Operator(string Text);

    public object? Eval(object? expression, string? returnType)
    {
        if (expression is null)
            return null;
        var text = expression as string ?? TextForm.Of(expression);
        if (text == "")
            return "";
        current = this;
        Reader.load(text);
        // The reader splits some numbers, such as -5 and 1E-05.
        var value = Reader.numAtoms == 1 ? EvaluateSingle(text)
            : double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number
            : Calculate(text, ToPostfix(text));
        return Convert(value, returnType, text);
    }

    private static Exception Fault(string text, string why) => new InvalidOperationException($"计算公式{text}发生错误，{why}");

    private static Dictionary<string, int> Priorities(params string[][] groups) =>
        groups.SelectMany((group, i) => group.Select(word => (word, i))).ToDictionary(row => row.word, row => row.i + 1);

    private object? EvaluateSingle(string text) => Reader.getTypeAt(0) switch
    {
        SimpleECMACodeReader.ATOM_TYPE_NUMBER => double.Parse(text, CultureInfo.InvariantCulture),
        SimpleECMACodeReader.ATOM_TYPE_STRING => text[1..^1],
        SimpleECMACodeReader.ATOM_TYPE_WORD => text switch
        {
            "$true" => true,
            "$false" => false,
            "$null" => null,
            ['$', ..] => Variable(text),
            _ => text,
        },
        SimpleECMACodeReader.ATOM_TYPE_OPER => text,
        _ => throw Fault(text, "请检查表达式"),
    };

    private object? Variable(string name) => name switch
    {
        "$reg" => reg,
        "$this" => this,
        _ when name.StartsWith("$param", StringComparison.Ordinal) => paramArr[int.Parse(name["$param".Length..], CultureInfo.InvariantCulture)],
        _ when Memory is { } vm => !vm.running && _stored.TryGetValue(name, out var value) ? value : vm.getMem(name),
        _ => _variables!.getObject(name),
    };

    // Converts the expression to postfix notation, with a stack of waiting operators.
    private Queue<object?> ToPostfix(string text)
    {
        var queue = new Queue<object?>();
        var waiting = new Stack<string>();
        void Move() => queue.Enqueue(new Operator(waiting.Pop()));
        void MoveUntil(Predicate<string> stop, string missing)
        {
            while (waiting.Count == 0 || !stop(waiting.Peek()))
            {
                if (waiting.Count == 0)
                    throw Fault(text, missing);
                Move();
            }
        }
        for (var i = 0; i < Reader.numAtoms; i++)
        {
            var word = Reader.getWordAt(i);
            var type = Reader.getTypeAt(i);
            if (type is SimpleECMACodeReader.ATOM_TYPE_NUMBER)
                queue.Enqueue(word.Contains('.') ? double.Parse(word, CultureInfo.InvariantCulture) : int.Parse(word, CultureInfo.InvariantCulture) as object);
            else if (type is SimpleECMACodeReader.ATOM_TYPE_STRING)
                queue.Enqueue(word[1..^1]);
            else if (type is SimpleECMACodeReader.ATOM_TYPE_WORD && word is not ("is" or "in"))
                queue.Enqueue(word switch
                {
                    "true" => true,
                    "false" => false,
                    "null" => null,
                    ['$', ..] => Variable(word),
                    _ => word,
                });
            else if (type is not (SimpleECMACodeReader.ATOM_TYPE_OPER or SimpleECMACodeReader.ATOM_TYPE_WORD))
                throw Fault(text, "请检查表达式");
            else if (word is "(" or "[")
            {
                while (waiting.TryPeek(out var top) && top == Member)
                    Move();
                var isCall = word == "(" && i > 0 && Reader.getTypeAt(i - 1) == SimpleECMACodeReader.ATOM_TYPE_WORD && Reader.getWordAt(i - 1) is not ("is" or "in");
                waiting.Push(isCall ? Call : word);
            }
            else if (word == ")")
            {
                MoveUntil(top => top is "(" or Call, "括号不对称");
                if (waiting.Peek() == Call)
                    Move();
                else
                    waiting.Pop();
            }
            else if (word == "]")
            {
                MoveUntil(top => top == "[", "中括号不对称");
                waiting.Pop();
                queue.Enqueue(new Operator(Member));
            }
            else
            {
                var priority = OperatorPriorities.TryGetValue(word, out var known) ? known : throw Fault(text, $"尚未支持运算符号\"{word}\"");
                // A "!" stands before its operand, which an operator before it still waits for.
                while (word != "!" && waiting.TryPeek(out var top) && top is not ("(" or "[" or Call) && priority >= OperatorPriorities[top])
                    Move();
                waiting.Push(word);
            }
        }
        while (waiting.Count > 0)
            Move();
        return queue;
    }

    private static object? Calculate(string text, Queue<object?> queue)
    {
        var values = new Stack<object?>();
        foreach (var entry in queue)
            if (entry is not Operator { Text: var name })
                values.Push(entry);
            else if (OperatorActions.TryGetValue(name, out var operation))
                operation(values);
            else
                throw Fault(text, name.EndsWith('=')
                    ? "不支持赋值符号，请使用逻辑工厂的[赋值属性]模型，或调用函数"
                    : $"尚未支持运算符号\"{name}\"，如这是一个必须符号，可对程序员提出需求");
        return values.Count == 1 ? values.Pop() : throw Fault(text, $"堆栈深度{values.Count}，请检查表达式");
    }

    private static object? Convert(object? value, string? type, string text)
    {
        var culture = CultureInfo.InvariantCulture;
        return type switch
        {
            null or "" or "object" => value,
            "int" => System.Convert.ToInt32(value, culture),
            "float" => value is null ? float.NaN : System.Convert.ToSingle(value, culture),
            "double" => value is null ? double.NaN : System.Convert.ToDouble(value, culture),
            "string" => TextForm.OrNull(value) ?? "null",
            "bool" => System.Convert.ToBoolean(value, culture),
            _ => throw Fault(text, "配置错误，无效的返回值类型：" + type),
        };
    }
}
