using System.Text;
using System.Text.RegularExpressions;

namespace Plume;

/// <summary>A text with links: a click runs the action of the link's number, or opens its page.</summary>
public partial class HyperlinkText : Label, IPointerTarget
{
    private const string ColorStartStr = "<color=#A8FF6E>";
    private const string ColorEndStr = "</color>";

    private readonly List<(int Start, int End, string Url)> _links = [];

    public event Action<string>? onHrefClick;

    public bool Takes(PointerKind kind) => kind == PointerKind.Click;

    public void OnPointer(PointerKind kind, PointerState pointer)
    {
        if (Canvas?.ToLocal(Rect, pointer.Position) is not { } point || IndexAt(point) is not { } index)
            return;
        // Following a link may change the text, and with it the links.
        var link = _links.Find(link => index >= link.Start && index < link.End);
        if (link.Url is not null)
            Follow(link.Url);
    }

    private void Follow(string url)
    {
        onHrefClick?.Invoke(url);
        if (Owner.Get<UITxt>() is not { } text)
            return;
        if (text.actions is not { } actions)
            Platform.OpenPage(url);
        else if (int.TryParse(url, out var number) && (uint)number < (uint)actions.Length)
            actions[number]?.Invoke();
    }

    protected override string Convert(string text)
    {
        _links.Clear();
        var result = new StringBuilder();
        var place = 0;
        foreach (Match link in Link().Matches(text))
        {
            result.Append(text, place, link.Index - place).Append(ColorStartStr);
            _links.Add((result.Length, result.Length + link.Groups[2].Length, link.Groups[1].Value));
            result.Append(link.Groups[2].ValueSpan).Append(ColorEndStr);
            place = link.Index + link.Length;
        }
        return result.Append(text, place, text.Length - place).ToString();
    }

    [GeneratedRegex(@"<a href=([^>\n\s]+)>(.*?)(</a>)", RegexOptions.Singleline)]
    private static partial Regex Link();
}
