namespace as3.loomMVC.gs;

/// <summary>Splits a text into tokens: words, numbers, strings, operators, whitespace and comments. Stores positions, not copies.</summary>
public class SimpleECMACodeReader : AirObject
{
    public const int CHAR_TYPE_NUMBER = 1;
    public const int CHAR_TYPE_CHAR = 2;
    public const int CHAR_TYPE_MARK = 3;
    public const int CHAR_TYPE_SPACE = 4;
    public const int CHAR_TYPE_ENTER = 5;
    public const int CHAR_TYPE_DOT = 6;
    public const int CHAR_TYPE_STRING = 7;

    public const int ATOM_TYPE_NULL = 0;
    public const int ATOM_TYPE_NUMBER = 1;
    public const int ATOM_TYPE_WORD = 2;
    public const int ATOM_TYPE_OPER = 3;
    public const int ATOM_TYPE_SPACE = 4;
    public const int ATOM_TYPE_ENTER = 5;
    public const int ATOM_TYPE_STRING = 6;
    public const int ATOM_TYPE_MEMO1 = 7;
    public const int ATOM_TYPE_MEMO2 = 8;

    protected readonly List<(int Type, int Start, int Length)> Atoms = [];
    protected readonly List<(int Start, int Length)> Lines = [];
    protected readonly SimpleECMACodeReaderOptions Options;

    protected readonly HashSet<string> Operators = [];
    private int _wordStart;
    private int _lineStart;

    public SimpleECMACodeReader(SimpleECMACodeReaderOptions? options = null)
    {
        Options = options ?? new();
        buildOperTree();
    }

    public string og = "";

    /// <summary>The type of the current token.</summary>
    protected int Context { get; set; }

    public virtual int numAtoms => Atoms.Count;
    public virtual int numSentances => Lines.Count;

    protected virtual void buildOperTree() => Operators.UnionWith(
        ("=> () .. ?. :: .< += -= *= /= %= ++ -- << >> || && |= &= ^= <> >= <= != ~= == /* // "
            + ">>= <<= >>> === !== &&= ||= ...").Split(' '));

    public virtual string getWordAt(int index) => og.Substring(Atoms[index].Start, Atoms[index].Length);

    public virtual int getTypeAt(int index) => Atoms[index].Type;

    public virtual string getSentanceAt(int index) => og.Substring(Lines[index].Start, Lines[index].Length);

    public virtual Array getAtomTextArray() => (Array)Enumerable.Range(0, numAtoms).Select(i => (object?)getWordAt(i)).ToArray();

    /// <summary>The text inside the first pair of brackets after an index.</summary>
    public virtual string? locateCodeBlock(string text, int startIndex)
    {
        var (depth, start) = (0, 0);
        for (var i = startIndex; i < text.Length; i++)
            if ("([{".Contains(text[i]))
            {
                if (depth++ == 0)
                    start = i + 1;
            }
            else if (")]}".Contains(text[i]) && --depth == 0)
                return text[start..i];
        return null;
    }

    /// <summary>Reads a text; an empty one changes nothing.</summary>
    public virtual void load(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return;
        this.og = text;
        Atoms.Clear();
        Lines.Clear();
        (Context, _wordStart, _lineStart) = (ATOM_TYPE_NULL, 0, 0);
        for (var at = 0; at < text.Length;)
            at = Next(at);
        Close(text.Length);
        Lines.Add((_lineStart, text.Length - _lineStart));
        if (Options.ignoreMemo)
            Atoms.RemoveAll(atom => atom.Type is ATOM_TYPE_MEMO1 or ATOM_TYPE_MEMO2);
    }

    protected virtual int Next(int at)
    {
        switch (Kind(og[at]))
        {
            case CHAR_TYPE_NUMBER:
                return Context is ATOM_TYPE_NUMBER or ATOM_TYPE_WORD ? at + 1 : Begin(ATOM_TYPE_NUMBER, at);
            case CHAR_TYPE_CHAR:
                return Context == ATOM_TYPE_WORD ? at + 1 : Begin(ATOM_TYPE_WORD, at);
            case CHAR_TYPE_SPACE:
                return Context == ATOM_TYPE_SPACE ? at + 1 : Begin(ATOM_TYPE_SPACE, at);
            case CHAR_TYPE_ENTER:
                return LineEnd(at);
            case CHAR_TYPE_DOT when Context == ATOM_TYPE_NUMBER || Context == ATOM_TYPE_WORD && !Options.splitDot:
                return at + 1;
            case CHAR_TYPE_STRING:
                return Text(at);
            default:
                return Operator(at);
        }
    }

    protected virtual int Kind(char c) => c switch
    {
        '\n' or '\r' => CHAR_TYPE_ENTER,
        ' ' or '\t' => CHAR_TYPE_SPACE,
        '"' or '\'' => CHAR_TYPE_STRING,
        '.' => CHAR_TYPE_DOT,
        '@' or '_' or '$' or >= (char)127 => CHAR_TYPE_CHAR,
        _ when char.IsAsciiDigit(c) => CHAR_TYPE_NUMBER,
        _ when char.IsAsciiLetter(c) => CHAR_TYPE_CHAR,
        _ => CHAR_TYPE_MARK,
    };

    protected int Begin(int type, int at)
    {
        Close(at);
        (Context, _wordStart) = (type, at);
        return at + 1;
    }

    protected void Close(int end)
    {
        if (Context != ATOM_TYPE_NULL && (Context != ATOM_TYPE_SPACE || !Options.ignoreSpaces))
            Atoms.Add((Context, _wordStart, end - _wordStart));
        Context = ATOM_TYPE_NULL;
    }

    private int LineEnd(int at)
    {
        if (Context != ATOM_TYPE_ENTER)
        {
            Close(at);
            Lines.Add((_lineStart, at - _lineStart));
            (Context, _wordStart) = (ATOM_TYPE_ENTER, at);
        }
        _lineStart = at + 1;
        return at + 1;
    }

    // A slash escapes the character after it, even a quote.
    protected virtual int Text(int at)
    {
        Begin(ATOM_TYPE_STRING, at);
        var end = at + 1;
        while (end < og.Length && og[end] != og[at])
            end += og[end] == '/' ? 2 : 1;
        end = System.Math.Min(end + 1, og.Length);
        Close(end);
        return end;
    }

    protected virtual int Operator(int at)
    {
        if (og[at] == '-' && at + 1 < og.Length && char.IsAsciiDigit(og[at + 1]) && !Operators.Contains(Cut(at, 2)) && AfterOperator(at))
            return Begin(ATOM_TYPE_NUMBER, at);
        Begin(ATOM_TYPE_OPER, at);
        if (Operators.Contains(Cut(at, 3)))
            return at + 3;
        return Cut(at, 2) switch
        {
            "//" when Operators.Contains("//") => Comment(ATOM_TYPE_MEMO1, og.IndexOfAny(['\n', '\r'], at)),
            "/*" when Operators.Contains("/*") => Comment(ATOM_TYPE_MEMO2, og.IndexOf("*/", at + 2, StringComparison.Ordinal)),
            var two when Operators.Contains(two) => at + 2,
            _ => at + 1,
        };
    }

    // A closed block comment produces no token.
    private int Comment(int type, int end)
    {
        Context = type;
        if (end < 0)
            return og.Length;
        if (type == ATOM_TYPE_MEMO1)
            return end;
        Context = ATOM_TYPE_NULL;
        return end + 2;
    }

    // A minus sign belongs to the number if it follows an operator, unless that ends with a closing bracket, as "()" does.
    protected bool AfterOperator(int at)
    {
        Close(at);
        var before = Atoms.FindLastIndex(atom => atom.Type is not (ATOM_TYPE_SPACE or ATOM_TYPE_ENTER or ATOM_TYPE_MEMO1 or ATOM_TYPE_MEMO2));
        return before >= 0 && Atoms[before].Type == ATOM_TYPE_OPER && !")]}".Contains(getWordAt(before)[^1]);
    }

    protected string Cut(int at, int length) => at + length <= og.Length ? og.Substring(at, length) : "";
}
