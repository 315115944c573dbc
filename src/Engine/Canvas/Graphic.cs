namespace Engine;

/// <summary>A visible element of a canvas that the pointer can hit.</summary>
public abstract class Graphic : Component, IHasColor
{
    public Color Color { get; set; } = Color.White;

    /// <summary>None means the plain shader.</summary>
    public Material? Material { get; set; }

    /// <summary>Shader values of this graphic alone, which override the material's.</summary>
    public ShaderValues? Values { get; set; }

    /// <summary>Whether the pointer can hit it, or passes through it.</summary>
    public bool CatchesPointer { get; set; } = true;

    public RectLayout Rect => Owner.Rect ?? Owner.Add<RectLayout>();

    /// <summary>The canvas that shows it, or none.</summary>
    public Canvas? Canvas => Owner.GetAbove<Canvas>();

    protected internal override void OnCreated() => _ = Rect;

    /// <summary>Adds its triangles.</summary>
    protected internal abstract void Paint(CanvasPen pen);

    /// <summary>Whether the pointer hits it at a local point within its rectangle.</summary>
    protected internal virtual bool IsHit(Vector2 point) => true;
}
