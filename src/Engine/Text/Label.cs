namespace Engine;

/// <summary>Shows a text, with tags and icons.</summary>
public partial class Label : Graphic, IHasPreferredSize
{
    private readonly TextLayout layout = new();
    private (string Text, TextStyle Style, float Height) laidOut = ("", default, 0);
    private readonly Func<string, Sprite?> findIcon;
    private string text = "";
    private string? whole;
    private (string Text, string? Whole) converted = ("", null);
    private string shown = "";
    private int end;

    public Label() => findIcon = IconOf;

    /// <summary>Finds the picture of an icon that a text names.</summary>
    public static Func<string, Sprite?> FindIcon { get; set; } = static _ => null;

    public string Text
    {
        get => text;
        set
        {
            text = value ?? "";
            whole = null;
        }
    }

    /// <summary>Writes a text letter by letter. Each letter appears where it stays, while <see cref="Text"/> still grows.</summary>
    public Tween Type(string typed, float seconds)
    {
        (text, whole) = ("", typed);
        return Tweens.Type(typed, seconds, part => (text, whole) = (part, typed), this);
    }

    /// <summary>The text that is laid out for a written one; a subclass may change it.</summary>
    protected virtual string Convert(string written) => written;

    private string Shown
    {
        get
        {
            if (converted == (text, whole))
                return shown;
            converted = (text, whole);
            var part = Convert(text);
            shown = whole is null ? part : Convert(whole);
            end = part.AsSpan().CommonPrefixLength(shown);
            return shown;
        }
    }

    /// <summary>The picture of an icon in this text.</summary>
    protected virtual Sprite? IconOf(string name) => FindIcon(name);

    /// <summary>The type size.</summary>
    public float Size { get; set; } = 25;

    /// <summary>The text may become this small to fit its rectangle; 0 keeps its size.</summary>
    public float SmallestSize { get; set; }

    public bool IsBold { get; set; }

    /// <summary>Whether tags count.</summary>
    public bool IsRich { get; set; } = true;

    /// <summary>Whether lines end at the rectangle's side.</summary>
    public bool Wraps { get; set; } = true;

    public TextAlign Align { get; set; }

    public float LineSpacing { get; set; } = 1;

    /// <summary>The line around the letters, in units of the canvas.</summary>
    public float OutlineWidth { get; set; }

    public Color OutlineColor { get; set; } = Color.FromBits(0x0b0f26ff);

    /// <summary>How far the letters' shadow lies from them, to the right and up; zero for none.</summary>
    public Vector2 ShadowOffset { get; set; }

    public Color ShadowColor { get; set; } = Color.FromBits(0x05081873);

    /// <summary>Where every letter stands, with the present text and rectangle.</summary>
    public TextLayout Layout
    {
        get
        {
            var wanted = (Shown, StyleOf(Size), SmallestSize > 0 ? Rect.Height : 0);
            if (wanted == laidOut)
                return layout;
            laidOut = wanted;
            var size = Size;
            layout.Set(wanted.Item1, wanted.Item2, findIcon);
            while (SmallestSize > 0 && size > SmallestSize && !Fits())
                layout.Set(wanted.Item1, StyleOf(size = MathF.Max(SmallestSize, size - 1)), findIcon);
            return layout;
        }
    }

    public Vector2 PreferredSize => Layout.Size;

    /// <summary>The size of the text when only its own line breaks count.</summary>
    public Vector2 UnwrappedSize
    {
        get
        {
            var free = new TextLayout();
            free.Set(Shown, StyleOf(Size) with { Width = float.PositiveInfinity }, findIcon);
            return free.Size;
        }
    }

    /// <summary>The index in the shown text of the letter at a point, in the text's own space; or none.</summary>
    public int? IndexAt(Vector2 point)
    {
        var top = Start.y;
        foreach (var line in Layout.Lines)
        {
            top -= line.Height;
            if (point.y < top)
                continue;
            var x = point.x - LineStart(line.Width);
            foreach (var letter in layout.Letters.Slice(line.First, line.Count))
                if (x >= letter.X && x < letter.X + letter.Width)
                    return letter.Index;
            return null;
        }
        return null;
    }

    private TextStyle StyleOf(float size) => new(size, IsBold, IsRich, LineSpacing, Wraps ? Rect.Width : float.PositiveInfinity);

    private bool Fits() => layout.Size.x <= Rect.Width + 0.5f && layout.Size.y <= Rect.Height + 0.5f;
}
