using System.Text.RegularExpressions;

namespace Plume;

// A line of a Chinese text must not begin with closing punctuation, so the character before that also moves to the next line.
public partial class UITxt
{
    private const char NonBreakingSpace = '\u00a0';
    private const int MostBreaks = 5;

    private static string Unescape(string text) => text.Replace("\\n", "\n");

    private string Filter(string text)
    {
        var fits = Txt!.Size == 0 ? 0 : (int)_text!.Rect.Width / (int)_text.Size;
        return !_text!.Wraps || text.Length < fits || Placeholder().IsMatch(text) ? text : CheckPunctuationAtLineStart(Unescape(text));
    }

    private string CheckPunctuationAtLineStart(string content)
    {
        var layout = new TextLayout();
        for (var count = 0; count < MostBreaks; count++)
        {
            layout.Set(content, new(_text!.Size, _text.IsBold, _text.IsRich, _text.LineSpacing, _text.Rect.Width), Label.FindIcon);
            if (BreakBefore(content, layout) is not { } place)
                break;
            content = content.Insert(place, "\n");
        }
        return content;
    }

    /// <summary>Where to insert a line break to correct the first line that begins with punctuation, or null.</summary>
    private static int? BreakBefore(string content, TextLayout layout)
    {
        var shown = new bool[content.Length];
        foreach (var letter in layout.Letters)
            shown[letter.Index] = letter.Width > 0;
        for (var line = 1; line < layout.Lines.Count; line++)
        {
            var start = layout.Lines[line].FirstIndex;
            if (start >= content.Length)
                return null;
            if (!Punctuation().IsMatch(content.AsSpan(start, 1)))
                continue;
            var place = start - 1;
            while (place >= 0 && content[place] != '\n' && (!shown[place] || Punctuation().IsMatch(content.AsSpan(place, 1))))
                place--;
            if (place >= 0 && content[place] != '\n')
                return place;
        }
        return null;
    }

    [GeneratedRegex("[_―(^)>!！?？:：•·、。，；,.;/}）’”…〉》」』】]")]
    private static partial Regex Punctuation();

    [GeneratedRegex("{.+?}")]
    private static partial Regex Placeholder();

    [GeneratedRegex("<.+?>", RegexOptions.Singleline)]
    private static partial Regex Tag();
}
