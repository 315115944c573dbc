namespace Engine;

/// <summary>Shows a text, which can contain tags and icons.</summary>
public partial class Label : Graphic
{
    private readonly TextLayout _layout = new();
    private (string Text, TextStyle Style, float Height) _laidOut = ("", default, 0);
    private readonly Func<string, Sprite?> _findIcon;
    private string _text = "";
    private string? _typedText;
    private (string Text, string? Whole) _converted = ("", null);
    private string _shown = "";
    private int _visibleEnd;

    public Label() => _findIcon = IconOf;

    /// <summary>Finds the sprite of an icon by its name in a text.</summary>
    public static Func<string, Sprite?> FindIcon { get; set; } = static _ => null;

    public string Text
    {
        get => _text;
        set
        {
            _text = value ?? "";
            _typedText = null;
        }
    }

    /// <summary>Types a text letter by letter. The layout is that of the whole text from the start, although <see cref="Text"/> still grows.</summary>
    public Tween Type(string typed, float seconds)
    {
        (_text, _typedText) = ("", typed);
        // If another text is set meanwhile, that one stays.
        return Tweens.Type(typed, seconds, part => _text = _typedText == typed ? part : _text, this);
    }

    /// <summary>Converts the text before it is laid out; can be overridden by subclasses.</summary>
    protected virtual string Convert(string written) => written;

    private string Shown
    {
        get
        {
            if (_converted == (_text, _typedText))
                return _shown;
            _converted = (_text, _typedText);
            var part = Convert(_text);
            _shown = _typedText is null ? part : Convert(_typedText);
            _visibleEnd = part.AsSpan().CommonPrefixLength(_shown);
            return _shown;
        }
    }

    /// <summary>The sprite of an icon in this text.</summary>
    protected virtual Sprite? IconOf(string name) => FindIcon(name);

    /// <summary>The font size.</summary>
    public float Size { get; set; } = 25;

    /// <summary>The minimum font size when the text is shrunk to fit its rectangle; 0 doesn't shrink it.</summary>
    public float SmallestSize { get; set; }

    public bool IsBold { get; set; }

    /// <summary>Whether tags are interpreted.</summary>
    public bool IsRich { get; set; } = true;

    /// <summary>Whether lines are wrapped at the rectangle's side.</summary>
    public bool Wraps { get; set; } = true;

    public TextAlign Align { get; set; }

    public float LineSpacing { get; set; } = 1;

    /// <summary>The width of the outline, in canvas units.</summary>
    public float OutlineWidth { get; set; }

    public Color OutlineColor { get; set; } = Color.FromBits(0x0b0f26ff);

    /// <summary>The shadow's offset, to the right and up; zero for none.</summary>
    public Vector2 ShadowOffset { get; set; }

    public Color ShadowColor { get; set; } = Color.FromBits(0x05081873);

    /// <summary>The layout of the current text in the current rectangle.</summary>
    public TextLayout Layout
    {
        get
        {
            var wanted = (Shown, StyleOf(Size), SmallestSize > 0 ? Rect.Height : 0);
            if (wanted == _laidOut)
                return _layout;
            _laidOut = wanted;
            var size = Size;
            _layout.Set(wanted.Item1, wanted.Item2, _findIcon);
            while (SmallestSize > 0 && size > SmallestSize && !Fits())
                _layout.Set(wanted.Item1, StyleOf(size = MathF.Max(SmallestSize, size - 1)), _findIcon);
            return _layout;
        }
    }

    public Vector2 PreferredSize => Layout.Size;

    /// <summary>The size of the text without wrapping.</summary>
    public Vector2 UnwrappedSize
    {
        get
        {
            var free = new TextLayout();
            free.Set(Shown, StyleOf(Size) with { Width = float.PositiveInfinity }, _findIcon);
            return free.Size;
        }
    }

    /// <summary>The index of the character at a point in local space, or none.</summary>
    public int? IndexAt(Vector2 point)
    {
        var top = Start.y;
        foreach (var line in Layout.Lines)
        {
            top -= line.Height;
            if (point.y < top)
                continue;
            var x = point.x - LineStart(line.Width);
            foreach (var letter in _layout.Letters.Slice(line.First, line.Count))
                if (x >= letter.X && x < letter.X + letter.Width)
                    return letter.Index;
            return null;
        }
        return null;
    }

    private TextStyle StyleOf(float size) => new(size, IsBold, IsRich, LineSpacing, Wraps ? Rect.Width : float.PositiveInfinity, RoomFor(size));

    /// <summary>Centred texts look better with lines that end with clauses, as long as these fit.</summary>
    private int RoomFor(float size) => SmallestSize > 0 && (int)Align % 3 == 1 ? (int)(Rect.Height / (size * LineSpacing * TextLayout.LineHeight)) : 0;

    private bool Fits() => !_layout.HasBrokenWord && _layout.Size.x <= Rect.Width + 0.5f && _layout.Size.y <= Rect.Height + 0.5f;
}
