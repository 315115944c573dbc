/// <summary>Distances to the left, right, top and bottom.</summary>
public record struct GuiOffset(float Left, float Right, float Top, float Bottom)
{
    public readonly Vector2 Size => new(Left + Right, Top + Bottom);
}

/// <summary>The style of one kind of widget.</summary>
public sealed class GuiStyle(string name)
{
    public string Name => name;

    public int FontSize { get; set; } = 22;

    public TextAlign Align { get; set; } = TextAlign.Left;

    /// <summary>The background colour.</summary>
    public Color Ground { get; set; } = Color.Clear;

    /// <summary>The space around the widget.</summary>
    public GuiOffset Margin { get; set; } = new(4, 4, 4, 4);

    /// <summary>The space between the widget's edge and its content.</summary>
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

    /// <summary>Returns a style by its name, and creates it if it is missing.</summary>
    public GuiStyle Find(string name) => _styles.TryGetValue(name, out var style) ? style : _styles[name] = Make(name);

    private static GuiStyle Make(string name) => name switch
    {
        "Button" or "Toggle" => new(name) { Align = TextAlign.Middle, Padding = new(24, 24, 12, 12) },
        "TextField" => new(name) { Padding = new(18, 18, 12, 12) },
        "AS TextArea" => new(name) { Ground = Color.FromBits(0x0d1230c0), Padding = new(8, 8, 8, 8) },
        _ => new(name),
    };
}
