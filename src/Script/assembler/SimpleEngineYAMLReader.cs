namespace as3.loomMVC.gs;

/// <summary>Splits a text of keys, lists and tags into tokens; comments start with "#".</summary>
public class SimpleEngineYAMLReader(SimpleECMACodeReaderOptions? options = null) : SimpleECMACodeReader(options)
{
    protected override void buildOperTree() => Operators.UnionWith(
        ("=> ?. :: .< += -= *= /= %= ++ -- << >> || && |= &= ^= <> >= <= != == !! "
            + "--- >>= <<= >>> === !== &&= ||= ...").Split(' '));

    public override void load(string? text)
    {
        if (Options.ignoreSpaces && text is [' ' or '\t', ..])
            throw new Error(Error.Unsupported);
        base.load(text);
    }

    protected override int Next(int at) => Options.ignoreSpaces && Kind(og[at]) == CHAR_TYPE_SPACE ? at + 1 : base.Next(at);

    protected override int Kind(char c) => c == '.' ? CHAR_TYPE_NUMBER : base.Kind(c);

    protected override int Text(int at)
    {
        Begin(ATOM_TYPE_STRING, at);
        var end = og.IndexOf(og[at], at + 1);
        return end < 0 ? og.Length : end + 1;
    }

    protected override int Operator(int at)
    {
        if (og[at] == '#')
        {
            Begin(ATOM_TYPE_MEMO1, at);
            var end = og.IndexOfAny(['\n', '\r'], at);
            return end < 0 ? og.Length : end;
        }
        var next = base.Operator(at);
        // The space after a colon, a dash or a comma belongs to that token.
        return next == at + 1 && Context == ATOM_TYPE_OPER && og[at] is ',' or '-' or ':' && next < og.Length && og[next] == ' ' ? next + 1 : next;
    }
}
