namespace Engine;

/// <summary>The alignment, colours and effects of a text.</summary>
internal readonly record struct TextLook()
{
    /// <summary>The rectangle that contains the text, in local units.</summary>
    public Rect Area { get; init; }

    public TextAlign Align { get; init; }

    /// <summary>Letters from this index on are still invisible.</summary>
    public int End { get; init; } = int.MaxValue;

    public Color Color { get; init; }

    /// <summary>Multiplies all colours, including those from tags.</summary>
    public Color Tint { get; init; }

    /// <summary>A colour that is added, see <see cref="Vertex.Dark"/>.</summary>
    public uint Dark { get; init; }

    /// <summary>The width of the outline; 0 for none.</summary>
    public float Outline { get; init; }

    public Color OutlineColor { get; init; }

    /// <summary>The shadow's offset, to the right and up; zero for none.</summary>
    public Vector2 Shadow { get; init; }

    public Color ShadowColor { get; init; }

    public Material? Material { get; init; }

    public ShaderValues? Values { get; init; }

    public DrawMask? Mask { get; init; }

    /// <summary>The position of the upper side of a text with this height.</summary>
    public float Top(float height) => Area.Top - (Area.height - height) * ((int)Align / 3 / 2f);

    /// <summary>The horizontal position of a line with this width.</summary>
    public float LineStart(float width) => Area.x + (Area.width - width) * ((int)Align % 3 / 2f);
}
