using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A text that is broken into lines, with the position of every letter. The result is the same with and without a window.</summary>
public sealed class TextLayout
{
    /// <summary>The height of capital letters, for a font size of 1.</summary>
    public const float CapitalHeight = 0.714f;

    /// <summary>The height of an icon, for a font size of 1.</summary>
    public const float IconHeight = 1.2f;

    private const float LineHeight = 1.35f;

    // Characters that must not start a line, and those that must not end one.
    private const string Closing = "，。、；：？！）》」』】〉〕”’…⋯—·～%,.;:?!)]}";
    private const string Opening = "（《「『【〈〔“‘([{";

    // Characters that end a clause, the maximum number of letters of a last line that is too short, and the minimum width of the line above it.
    private const string ClauseEnds = "，。；：？！";
    private const int MaxShortLine = 4;
    private const float MinRemainingWidth = 0.5f;

    private readonly List<TextLetter> _letters = [];
    private readonly List<TextLine> _lines = [];

    public IReadOnlyList<TextLine> Lines => _lines;

    /// <summary>Letters and icons in order. Line breaks are included, with a width of 0; tags aren't.</summary>
    public ReadOnlySpan<TextLetter> Letters => CollectionsMarshal.AsSpan(_letters);

    /// <summary>The same lines, without allocation, for code that reads them every frame.</summary>
    internal ReadOnlySpan<TextLine> LineSpan => CollectionsMarshal.AsSpan(_lines);

    /// <summary>The width of the widest line, and the total height.</summary>
    public Vector2 Size { get; private set; }

    public void Set(string text, TextStyle style, Func<string, Sprite?> findIcon)
    {
        _letters.Clear();
        _lines.Clear();
        Size = default;
        new RichText(text, style, findIcon).Read(_letters);
        for (var first = 0; first < _letters.Count;)
            first = AddLine(first, style);
        if (_letters.Count == 0 || _letters[^1].Letter.Value == '\n')
            Close(_letters.Count, _letters.Count, text.Length, style);
    }

    /// <summary>Lays out one line and returns the index of the letter after it. Lines can be broken after a space, and beside a Chinese character or an icon.</summary>
    private int AddLine(int first, TextStyle style)
    {
        var all = CollectionsMarshal.AsSpan(_letters);
        var (x, lastBreak) = (0f, 0);
        for (var index = first; index < all.Length; index++)
        {
            ref var letter = ref all[index];
            var value = letter.Letter.Value;
            if (value == '\n')
                return Close(first, index + 1, letter.Index, style);
            var isSpace = value == ' ' && letter.Icon is null;
            if (index > first && CanBreak(all[index - 1], letter))
                lastBreak = index;
            if (!isSpace && index > first && x + letter.Width > style.Width + 0.01f)
                return Close(first, lastBreak > first ? AvoidShortLastLine(first, lastBreak, style) : index, letter.Index, style);
            letter.X = x;
            x += letter.Width;
            if (isSpace)
                lastBreak = index + 1;
        }
        return Close(first, all.Length, 0, style);
    }

    /// <summary>Prevents a Chinese text from ending with a few letters on a line of their own: moves the whole clause to the last line, or a second letter to a single one.</summary>
    private int AvoidShortLastLine(int first, int last, TextStyle style)
    {
        var all = CollectionsMarshal.AsSpan(_letters);
        var (count, width, isChinese) = (0, 0f, false);
        for (var index = last; index < all.Length && all[index].Letter.Value != '\n'; index++)
        {
            if (all[index].Letter.Value != ' ' && !Is(all[index], Closing) && ++count > MaxShortLine)
                return last;
            isChinese |= all[index].IsWide;
            width += all[index].Width;
        }
        if (!isChinese)
            return last;
        var lineBreak = last;
        for (var index = last - 1; index > first && (width += all[index].Width) <= style.Width; index--)
        {
            if (!CanBreak(all[index - 1], all[index]))
                continue;
            if (Is(all[index - 1], ClauseEnds))
                return all[index].X > style.Width * MinRemainingWidth ? index : lineBreak;
            if (count == 1 && lineBreak == last)
                lineBreak = index;
        }
        return lineBreak;
    }

    private static bool CanBreak(in TextLetter before, in TextLetter after) =>
        (after.IsWide || after.Icon is not null || before.IsWide) && !Is(after, Closing) && !Is(before, Opening);

    private static bool Is(in TextLetter letter, string signs) => letter.Icon is null && letter.Letter.IsBmp && signs.Contains((char)letter.Letter.Value);

    private int Close(int first, int end, int emptyIndex, TextStyle style)
    {
        var (width, size) = (0f, 0f);
        for (var index = first; index < end; index++)
        {
            var letter = _letters[index];
            size = MathF.Max(size, letter.Size);
            // Trailing spaces don't count towards the width.
            if (letter.Letter.Value > ' ' || letter.Icon is not null)
                width = letter.X + letter.Width;
        }
        if (size == 0)
            size = style.Size;
        var height = size * LineHeight * style.LineSpacing;
        _lines.Add(new(first < end ? _letters[first].Index : emptyIndex, first, end - first, width, height, Size.y + (height + size * CapitalHeight) / 2));
        Size = new(MathF.Max(Size.x, width), Size.y + height);
        return end;
    }
}
