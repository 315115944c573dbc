using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// <summary>
/// Reads the tags of a text: &lt;b&gt;, &lt;i&gt;, &lt;color=#ffcf73&gt; and &lt;size=30&gt;, each with its end, and &lt;sprite=name&gt; for an icon.
/// The tags of links are left out. Anything else in angle brackets is text.
/// </summary>
internal ref struct RichText(string text, TextStyle style, Func<string, Sprite?> findIcon)
{
    // Static, since texts are parsed one after another: a text that changes in every frame then allocates no memory.
    private static readonly Stack<Color> Colors = new();
    private static readonly Stack<float> Sizes = new();

    private int _bold = style.IsBold ? 1 : 0;
    private int _italic;

    public void Read(List<TextLetter> letters)
    {
        Colors.Clear();
        Sizes.Clear();
        for (var index = 0; index < text.Length;)
        {
            if (style.IsRich && text[index] == '<' && ReadTag(index, letters) is > 0 and var length)
            {
                index += length;
                continue;
            }
            if (!Rune.TryGetRuneAt(text, index, out var letter))
                letter = Rune.ReplacementChar;
            if (letter.Value != '\r')
            {
                letters.Add(Letter(index, IsChineseEllipsis(index) ? new('⋯') : letter));
                Kern(letters);
            }
            index += letter.Utf16SequenceLength;
        }
    }

    /// <summary>The Chinese ellipsis consists of two characters, and is centred vertically instead of being on the baseline.</summary>
    private readonly bool IsChineseEllipsis(int index) =>
        text[index] == '…' && (index + 1 < text.Length && text[index + 1] == '…' || index > 0 && text[index - 1] == '…');

    /// <summary>Adds the kerning of the last two letters.</summary>
    private static void Kern(List<TextLetter> letters)
    {
        if (letters.Count < 2)
            return;
        var pair = CollectionsMarshal.AsSpan(letters)[^2..];
        ref var first = ref pair[0];
        ref readonly var second = ref pair[1];
        if (first.Icon is null && first.Letter.Value > ' ' && second.Letter.Value > ' ' && !first.IsWide && !second.IsWide
            && first.IsBold == second.IsBold && first.Size == second.Size)
            first.Width += Fonts.Kern(first.Letter, second.Letter, first.IsBold) * first.Size;
    }

    private readonly TextLetter Letter(int index, Rune letter)
    {
        var size = Sizes.Count > 0 ? Sizes.Peek() : style.Size;
        return new()
        {
            Index = index,
            Letter = letter,
            Size = size,
            IsBold = _bold > 0,
            IsItalic = _italic > 0,
            Color = Colors.Count > 0 ? Colors.Peek() : null,
            Width = letter.Value < ' ' ? 0 : Fonts.Width(letter, _bold > 0) * size,
        };
    }

    /// <summary>The length of the tag, or 0 when it isn't a valid one.</summary>
    private int ReadTag(int start, List<TextLetter> letters)
    {
        var end = text.IndexOf('>', start);
        if (end < 0)
            return 0;
        var tag = text.AsSpan(start + 1, end - start - 1);
        var split = tag.IndexOf('=');
        var value = split < 0 ? default : tag[(split + 1)..].Trim('"');
        switch (split < 0 ? tag : tag[..split])
        {
            case "b":
                _bold++;
                break;
            case "/b":
                _bold--;
                break;
            case "i":
                _italic++;
                break;
            case "/i":
                _italic--;
                break;
            case "color" when Color.TryParse(value.ToString(), out var color):
                Colors.Push(color);
                break;
            case "/color":
                Colors.TryPop(out _);
                break;
            case "size" when float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out var size):
                Sizes.Push(size);
                break;
            case "/size":
                Sizes.TryPop(out _);
                break;
            case "a href" or "/a":
                break;
            case "sprite" when findIcon(value.ToString()) is { } icon:
                letters.Add(Icon(start, icon));
                break;
            default:
                return 0;
        }
        return end - start + 1;
    }

    private readonly TextLetter Icon(int index, Sprite icon)
    {
        var letter = Letter(index, new Rune(' '));
        letter.Icon = icon;
        letter.Width = letter.Size * TextLayout.IconHeight * icon.Size.x / icon.Size.y;
        return letter;
    }
}
