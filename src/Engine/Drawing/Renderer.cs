namespace Engine;

/// <summary>Something that stands in the world and is drawn by cameras: higher orders over lower ones.</summary>
public abstract class Renderer : Component
{
    private ShaderValues? values;

    public int SortingOrder { get; set; }

    /// <summary>Switches the picture off without telling the object.</summary>
    public bool IsHidden { get; set; }

    /// <summary>None means the plain 2D shader.</summary>
    public Material? Material { get; set; }

    /// <summary>Values of this renderer alone, over the material's.</summary>
    public ShaderValues Values => values ??= new();

    protected ShaderValues? OwnValues => values is { IsEmpty: false } ? values : null;

    /// <summary>Adds the triangles, in world space, to a list.</summary>
    public abstract void Draw(DrawList list);
}
