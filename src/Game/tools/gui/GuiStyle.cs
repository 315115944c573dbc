/// <summary>Distances to the left, right, top and bottom.</summary>
public record struct GuiOffset(float Left, float Right, float Top, float Bottom)
{
    public readonly Vector2 Size => new(Left + Right, Top + Bottom);
}

/// <summary>How one kind of widget looks.</summary>
public sealed class GuiStyle(string name)
{
    public string Name => name;

    public int FontSize { get; set; } = 22;

    public TextAlign Align { get; set; } = TextAlign.Left;

    /// <summary>What lies behind; clear for nothing.</summary>
    public Color Ground { get; set; } = Color.Clear;

    /// <summary>Room around the widget.</summary>
    public GuiOffset Margin { get; set; } = new(4, 4, 4, 4);

    /// <summary>Room between its edge and what is in it.</summary>
    public GuiOffset Padding { get; set; }

    /// <summary>How far it is drawn beyond its edge.</summary>
    public GuiOffset Overflow { get; set; }
}

/// <summary>The styles of all widgets; panels may have more of their own.</summary>
public sealed class GuiSkin
{
    private readonly Dictionary<string, GuiStyle> _styles = new(StringComparer.OrdinalIgnoreCase);

    public GuiStyle Label => Find("Label");

    public GuiStyle Button => Find("Button");

    public GuiStyle Toggle => Find("Toggle");

    public GuiStyle TextField => Find("TextField");

    /// <summary>A style by its name, made when there is none.</summary>
    public GuiStyle Find(string name) => _styles.TryGetValue(name, out var style) ? style : _styles[name] = Make(name);

    private static GuiStyle Make(string name) => name switch
    {
        "Button" or "Toggle" => new(name) { Align = TextAlign.Middle, Padding = new(24, 24, 12, 12) },
        "TextField" => new(name) { Padding = new(18, 18, 12, 12) },
        "AS TextArea" => new(name) { Ground = Color.FromBits(0x0d1230c0), Padding = new(8, 8, 8, 8) },
        _ => new(name),
    };
}
