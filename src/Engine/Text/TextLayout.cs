using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// <summary>A text that is broken into lines, with the position of every letter. The result is the same with and without a window.</summary>
public sealed class TextLayout
{
    /// <summary>The height of capital letters, for a font size of 1.</summary>
    public const float CapitalHeight = 0.714f;

    /// <summary>The height of an icon, for a font size of 1.</summary>
    public const float IconHeight = 1.2f;

    /// <summary>The height of a line, for a font size of 1.</summary>
    public const float LineHeight = 1.35f;

    // Characters that must not start a line, and those that must not end one.
    private const string Closing = "，。、；：？！）》」』】〉〕”’…⋯—·～%,.;:?!)]}";
    private const string Opening = "（《「『【〈〔“‘([{";

    // Closing punctuation whose right half is empty: at the end of a line only the left half counts.
    private const string HalfEmpty = "，。、；：？！）》」』】〉〕";

    // What a line should rather end with, the best first.
    private static readonly string[] GoodEnds = ["。？！.?!", "，；：,;:", "、 的了"];

    // Only the last lines of a text end early, and not before this share of the width.
    private const int MaxEarlyLines = 4;
    private const float MinLineWidth = 0.4f;

    private readonly List<TextLetter> _letters = [];
    private readonly List<TextLine> _lines = [];

    public IReadOnlyList<TextLine> Lines => _lines;

    /// <summary>Letters and icons in order. Line breaks are included, with a width of 0; tags aren't.</summary>
    public ReadOnlySpan<TextLetter> Letters => CollectionsMarshal.AsSpan(_letters);

    /// <summary>The same lines, without allocation, for code that reads them every frame.</summary>
    internal ReadOnlySpan<TextLine> LineSpan => CollectionsMarshal.AsSpan(_lines);

    /// <summary>The width of the widest line, and the total height.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>Whether a word was too long for a line, and continues on the next one.</summary>
    internal bool HasBrokenWord { get; private set; }

    public void Set(string text, TextStyle style, Func<string, Sprite?> findIcon)
    {
        _letters.Clear();
        _lines.Clear();
        Size = default;
        HasBrokenWord = false;
        new RichText(text, style, findIcon).Read(_letters);
        for (var first = 0; first < _letters.Count;)
            first = AddLine(first, style);
        if (_letters.Count == 0 || _letters[^1].Letter.Value == '\n')
            Close(_letters.Count, _letters.Count, style, text.Length);
    }

    /// <summary>Lays out one line and returns the index of the letter after it.</summary>
    private int AddLine(int first, TextStyle style)
    {
        var end = Wrap(first, style.Width);
        if (end < _letters.Count && _letters[end - 1].Letter.Value != '\n')
        {
            HasBrokenWord |= !CanBreak(end);
            end = EndAtPhrase(first, end, style);
        }
        var x = 0f;
        foreach (ref var letter in CollectionsMarshal.AsSpan(_letters)[first..end])
        {
            letter.X = x;
            x += letter.Width;
        }
        return Close(first, end, style);
    }

    /// <summary>The index after the last letter that fits on a line.</summary>
    private int Wrap(int first, float width)
    {
        var (x, lastBreak) = (0f, first);
        var all = Letters;
        for (var index = first; index < all.Length; index++)
        {
            ref readonly var letter = ref all[index];
            if (letter.Letter.Value == '\n')
                return index + 1;
            if (index > first && CanBreak(index))
                lastBreak = index;
            if (!IsSpace(letter) && index > first && x + WidthAtEnd(letter) > width + 0.01f)
                return lastBreak > first ? lastBreak : index;
            x += letter.Width;
        }
        return _letters.Count;
    }

    /// <summary>Ends a line with a clause, or else a phrase, where there is room for the lines that follow. Texts without Chinese do so only if the style asks for it.</summary>
    private int EndAtPhrase(int first, int end, TextStyle style)
    {
        if (style.Lines == 0 && _letters.FindIndex(first, end - first, static letter => letter.IsWide) < 0)
            return end;
        var room = CountLines(end, style.Width);
        if (room > MaxEarlyLines)
            return end;
        if (style.Lines > 0 && _letters.FindIndex(end, static letter => letter.Letter.Value == '\n') < 0)
            room = Math.Max(room, style.Lines - _lines.Count - 1);
        var x = 0f;
        for (var index = first; index < end; index++)
            x += _letters[index].Width;
        var (best, leastFault) = (end, Fault(end));
        for (var index = end - 1; index > first && (x -= _letters[index].Width) > style.Width * MinLineWidth; index--)
        {
            if (!CanBreak(index) || Fault(index) >= leastFault)
                continue;
            if (CountLines(index, style.Width) > room)
                break;
            (best, leastFault) = (index, Fault(index));
        }
        return best;
    }

    private int CountLines(int first, float width)
    {
        var count = 0;
        while (first < _letters.Count && count <= MaxEarlyLines && (count == 0 || _letters[first - 1].Letter.Value != '\n'))
        {
            first = Wrap(first, width);
            count++;
        }
        return count;
    }

    /// <summary>How badly a line ends before a letter: worst if a single character would be left.</summary>
    private int Fault(int index)
    {
        if (IsLastCharacter(index))
            return GoodEnds.Length + 1;
        var last = IsSpace(_letters[index - 1]) && index > 1 ? index - 2 : index - 1;
        var fault = 0;
        while (fault < GoodEnds.Length && !Is(_letters[last], GoodEnds[fault]) && !Is(_letters[index - 1], GoodEnds[fault]))
            fault++;
        return fault;
    }

    /// <summary>Whether nothing but punctuation follows a Chinese character.</summary>
    private bool IsLastCharacter(int index)
    {
        if (!_letters[index].IsWide)
            return false;
        do
            index++;
        while (index < _letters.Count && Is(_letters[index], Closing));
        return index == _letters.Count || _letters[index].Letter.Value == '\n';
    }

    /// <summary>Lines can be broken after a space, and beside a Chinese character or an icon, but not between a number and its unit.</summary>
    private bool CanBreak(int index)
    {
        var all = Letters;
        ref readonly var before = ref all[index - 1];
        ref readonly var after = ref all[index];
        if (IsSpace(before))
            return !after.IsWide || index < 2 || !Rune.IsDigit(all[index - 2].Letter);
        return !IsSpace(after) && (after.IsWide || after.Icon is not null || before.IsWide || before.Icon is not null) && !Is(after, Closing) && !Is(before, Opening);
    }

    private static bool IsSpace(in TextLetter letter) => letter.Letter.Value == ' ' && letter.Icon is null;

    private static float WidthAtEnd(in TextLetter letter) => Is(letter, HalfEmpty) ? letter.Width / 2 : letter.Width;

    private static bool Is(in TextLetter letter, string signs) => letter.Icon is null && letter.Letter.IsBmp && signs.Contains((char)letter.Letter.Value);

    private int Close(int first, int end, TextStyle style, int emptyIndex = 0)
    {
        var (width, size) = (0f, 0f);
        for (var index = first; index < end; index++)
        {
            var letter = _letters[index];
            size = MathF.Max(size, letter.Size);
            // Trailing spaces don't count towards the width.
            if (letter.Letter.Value > ' ' || letter.Icon is not null)
                width = letter.X + WidthAtEnd(letter);
        }
        if (size == 0)
            size = style.Size;
        var height = size * LineHeight * style.LineSpacing;
        _lines.Add(new(first < end ? _letters[first].Index : emptyIndex, first, end - first, width, height, Size.y + (height + size * CapitalHeight) / 2));
        Size = new(MathF.Max(Size.x, width), Size.y + height);
        return end;
    }
}
