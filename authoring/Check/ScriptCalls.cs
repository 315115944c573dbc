using System.Text;
using System.Text.RegularExpressions;
using Authoring.Build;

namespace Authoring.Check;

/// <summary>Follows what scripts call in the program, starting at the table CS, and reports missing members. Where an expression's type can't be told from the text, any function of that name will do.</summary>
internal sealed partial class ScriptCalls
{
    private readonly SourceFile _script;
    private readonly Match[] _tokens;

    /// <summary>The results of functions that all scripts can call, by names such as "Home.Manager".</summary>
    private readonly Dictionary<string, ScriptThing> _shared;

    /// <summary>The meanings of the script's own names; none for a name with several meanings.</summary>
    private readonly Dictionary<string, ScriptThing?> _names = [];

    private readonly HashSet<string> _locals = [];

    /// <summary>The places of members whose type is known.</summary>
    private readonly HashSet<int> _followed = [];

    // Set only for the last pass: a missing name is reported once, and the earlier passes report nothing.
    private ProgramNames? _older;
    private Faults? _faults;

    private ScriptCalls(SourceFile script, Dictionary<string, ScriptThing> shared)
    {
        _script = script;
        _shared = shared;
        _tokens = [.. Token().Matches(script.Text).Where(static token => !IsComment(token))];
    }

    /// <param name="older">A program that must have all that scripts call, too.</param>
    public static void Run(ContentFolder content, Faults faults, ProgramNames? older = null)
    {
        var shared = new Dictionary<string, ScriptThing>();
        var scripts = StepCheck.AllLua(content).Select(script => new ScriptCalls(script, shared)).ToArray();
        // A function's result may be defined in a script that is read later.
        for (var known = -1; known < shared.Count;)
        {
            known = shared.Count;
            foreach (var script in scripts)
                script.Learn();
        }
        foreach (var script in scripts)
            script.Check(faults, older);
        // Of other members only the name is known; it may also be one that scripts have made up.
        var ownNames = scripts.SelectMany(static script => script.OwnNames()).ToHashSet();
        foreach (var script in scripts)
            script.CheckWords(ownNames);
    }

    /// <summary>A script without its comments, which may name what is gone; its lines keep their numbers.</summary>
    public static SourceFile WithoutComments(SourceFile script) =>
        new(script.Name, Encoding.UTF8.GetBytes(Token().Replace(script.Text, static token => IsComment(token) ? new('\n', token.Value.Count('\n')) : token.Value)));

    private static bool IsComment(Match token) => token.Value.StartsWith("--", StringComparison.Ordinal);

    private string At(int index) => index >= 0 && index < _tokens.Length ? _tokens[index].Value : "";

    private bool IsName(int index) => At(index) is [var first, ..] && (char.IsLetter(first) || first == '_');

    private void Learn()
    {
        _names.Clear();
        for (var index = 0; index < _tokens.Length; index++)
            if (At(index) == "function")
                LearnFunction(index);
            else if (At(index) is "local" or "for" && At(index + 1) != "function")
                LearnNames(index + 1, At(index) == "local" && At(index + 2) == "=" ? Value(index + 3) : null);
            else if (IsName(index) && At(index + 1) == "=" && At(index - 1) is not ("." or "local" or "for" or ","))
                Know(At(index), null);
    }

    private void LearnFunction(int index)
    {
        var name = DottedName(index + 1, out var open);
        LearnNames(open + 1, null);
        if (name == "")
            return;
        var body = Close(open);
        var gives = At(body) == "return" && Follow(body + 1, out var end) is { Object: { } type } && At(end) == "end" ? new ScriptThing(Gives: type) : null;
        if (At(index - 1) == "local")
            Know(name, gives);
        else if (gives is not null)
            _shared[name] = gives;
    }

    private void LearnNames(int index, ScriptThing? thing)
    {
        for (; IsName(index); index += 2)
        {
            Know(At(index), thing);
            _locals.Add(At(index));
            if (At(index + 1) != ",")
                return;
        }
    }

    private void Know(string name, ScriptThing? thing) => _names[name] = _names.ContainsKey(name) ? null : thing;

    private void Check(Faults faults, ProgramNames? older)
    {
        (_faults, _older) = (faults, older);
        for (var index = 0; index < _tokens.Length; index++)
            if (IsName(index) && At(index - 1) is not ("." or ":" or "function"))
                Follow(index, out _);
    }

    private IEnumerable<string> OwnNames()
    {
        for (var index = 0; index < _tokens.Length; index++)
            if (At(index) == "function" && DottedName(index + 1, out var open) != "")
                yield return At(open - 1);
            else if (At(index + 1) == "=" && !_followed.Contains(index))
                yield return At(index);
    }

    private void CheckWords(HashSet<string> ownNames)
    {
        for (var index = 0; index < _tokens.Length; index++)
            if (At(index - 1) is "." or ":" && !_followed.Contains(index) && !ownNames.Contains(At(index)) && (Unknown(index) ?? _older?.FaultOf(At(index))) is { } fault)
                _faults!.Add(_script.Name, $"line {_script.LineAt(_tokens[index].Index)}: {fault}");
    }

    // Lua's own functions are in lower case, and LuaGlobals knows what global tables hold.
    private string? Unknown(int index) =>
        char.IsUpper(At(index)[0]) && At(index + 1) is ['(' or '{' or '"' or '\'', ..] && !ScriptTypes.Names.Contains(At(index)) && !IsGlobal(index - 2) ? $"nothing has a function '{At(index)}'" : null;

    private bool IsGlobal(int index) => IsName(index) && At(index - 1) is not ("." or ":") && !_locals.Contains(At(index));

    private ScriptThing? Value(int index) => Follow(index, out var next) is { } thing && (IsName(next) && At(next) is not ("and" or "or") || At(next) == "") ? thing : null;

    /// <summary>Resolves the expression that starts at an index, and gives the index after it.</summary>
    private ScriptThing? Follow(int index, out int next)
    {
        var thing = Begin(index, out next);
        while (thing is not null)
            if (At(next) is "." or ":")
            {
                _followed.Add(next + 1);
                thing = ScriptTypes.Member(thing, At(next + 1), _older, out var fault);
                if (fault is not null)
                    _faults?.Add(_script.Name, $"line {_script.LineAt(_tokens[next].Index)}: {fault}");
                next += 2;
            }
            else if (At(next) is ['(' or '{' or '"' or '\'', ..])
            {
                var argument = At(next) == "(" ? At(next + 1) : At(next);
                thing = ScriptTypes.Call(thing, argument.Trim('"', '\''));
                next = At(next) is "(" or "{" ? Close(next) : next + 1;
            }
            else
                return At(next) == "[" ? null : thing;
        return null;
    }

    private ScriptThing? Begin(int index, out int next)
    {
        next = index + 1;
        if (At(index) == "CS")
            return new(Space: "");
        return _names.TryGetValue(At(index), out var thing) ? thing : _shared.GetValueOrDefault(DottedName(index, out next));
    }

    private string DottedName(int index, out int next)
    {
        next = index;
        if (!IsName(index))
            return "";
        var name = At(index);
        for (next++; At(next) is "." or ":" && IsName(next + 1); next += 2)
            name += $".{At(next + 1)}";
        return name;
    }

    // The index after the matching closing bracket.
    private int Close(int open)
    {
        var depth = 0;
        for (var index = open; index < _tokens.Length; index++)
        {
            depth += At(index) switch { "(" or "{" or "[" => 1, ")" or "}" or "]" => -1, _ => 0 };
            if (depth == 0)
                return index + 1;
        }
        return _tokens.Length;
    }

    [GeneratedRegex("""--\[\[.*?\]\]|--[^\n]*|\[\[.*?\]\]|"(?:\\.|[^"\\\n])*"|'(?:\\.|[^'\\\n])*'|[A-Za-z_]\w*|\d[\w.]*|\.\.\.?|[=~<>]=|\S""", RegexOptions.Singleline)]
    private static partial Regex Token();
}
