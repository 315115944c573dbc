namespace Engine;

/// <summary>A text that is typed letter by letter. Tags are inserted as a whole, and those that are still open are closed.</summary>
internal sealed class TypedText
{
    private readonly string _text;
    private readonly List<(int End, string Closing)> _letters = [(0, "")];

    public TypedText(string text)
    {
        _text = text;
        var open = new Stack<string>();
        var closing = "";
        for (var index = 0; index < text.Length;)
        {
            var end = text[index] == '<' ? text.IndexOf('>', index) : -1;
            if (end > index + 1 && (char.IsAsciiLetter(text[index + 1]) || text[index + 1] == '/'))
            {
                var tag = text.AsSpan(index + 1, end - index - 1);
                index = end + 1;
                if (tag[0] == '/' && open.Count > 0)
                    open.Pop();
                else if (tag[0] != '/' && !StandsAlone(tag))
                    open.Push($"</{tag[..(tag.IndexOfAny('=', ' ') is var cut and > 0 ? cut : tag.Length)]}>");
                else if (tag[0] != '/')
                    _letters.Add((index, closing));
                closing = string.Concat(open);
                continue;
            }
            index += char.IsSurrogatePair(text, index) ? 2 : 1;
            _letters.Add((index, closing));
        }
    }

    /// <summary>The number of letters and icons.</summary>
    public int Length => _letters.Count - 1;

    public string Start(int count) => count >= Length ? _text : _text[.._letters[count].End] + _letters[count].Closing;

    // Icons have no end tag.
    private static bool StandsAlone(ReadOnlySpan<char> tag) => tag.StartsWith("sprite") || tag.StartsWith("quad") || tag.EndsWith("/");
}
