namespace Engine;

/// <summary>Something that a canvas shows and that the pointer can meet.</summary>
public abstract class Graphic : Component, IHasColor
{
    public Color Color { get; set; } = Color.White;

    /// <summary>How it is drawn; none means the plain way.</summary>
    public Material? Material { get; set; }

    /// <summary>Its own values for the material's shader.</summary>
    public ShaderValues? Values { get; set; }

    /// <summary>Whether the pointer meets it, or goes through it.</summary>
    public bool CatchesPointer { get; set; } = true;

    public RectLayout Rect => Owner.Rect ?? Owner.Add<RectLayout>();

    /// <summary>The canvas that shows it, or none.</summary>
    public Canvas? Canvas => Owner.GetAbove<Canvas>();

    protected internal override void OnCreated() => _ = Rect;

    /// <summary>Adds its triangles.</summary>
    protected internal abstract void Paint(CanvasPen pen);

    /// <summary>Whether it can be touched at a point of its own space that lies in its rectangle.</summary>
    protected internal virtual bool IsHit(Vector2 point) => true;
}
