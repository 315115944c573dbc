namespace Engine;

/// <summary>How a text lies and what it is drawn with.</summary>
internal readonly record struct TextLook()
{
    /// <summary>The rectangle in which the text lies, in its own units.</summary>
    public Rect Area { get; init; }

    public TextAlign Align { get; init; }

    /// <summary>Letters from this place in the text on can't be seen yet.</summary>
    public int End { get; init; } = int.MaxValue;

    public Color Color { get; init; }

    /// <summary>Multiplies the colours that come from tags, and all others.</summary>
    public Color Tint { get; init; }

    /// <summary>What is added to the picture, see <see cref="Vertex.Dark"/>.</summary>
    public uint Dark { get; init; }

    /// <summary>The width of the line around the letters; 0 for none.</summary>
    public float Outline { get; init; }

    public Color OutlineColor { get; init; }

    /// <summary>How far the shadow lies from the letters, to the right and up; zero for none.</summary>
    public Vector2 Shadow { get; init; }

    public Color ShadowColor { get; init; }

    public Material? Material { get; init; }

    public ShaderValues? Values { get; init; }

    public DrawMask? Mask { get; init; }

    /// <summary>Where the upper side of a text of this height lies.</summary>
    public float Top(float height) => Area.Top - (Area.height - height) * ((int)Align / 3 / 2f);

    /// <summary>Where a line of this width begins.</summary>
    public float LineStart(float width) => Area.x + (Area.width - width) * ((int)Align % 3 / 2f);
}
