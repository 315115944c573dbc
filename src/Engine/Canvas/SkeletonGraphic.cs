using System.Numerics;

namespace Engine;

/// <summary>Shows a figure on a canvas.</summary>
public sealed class SkeletonGraphic : Graphic
{
    private readonly Figure _figure = new();

    /// <summary>The character's data; setting it creates a new skeleton.</summary>
    public SkeletonData? Data { get => _figure.Data; set => _figure.Data = value; }

    /// <summary>The animation that every new skeleton starts with.</summary>
    public string StartAnimation { get => _figure.StartAnimation; set => _figure.StartAnimation = value; }

    /// <summary>A colour that is blended over the figure; its alpha is the strength.</summary>
    public Color Fill { get; set; } = Color.Clear;

    /// <summary>Whether it is animated in every frame; otherwise only <see cref="Engine.Skeleton.Advance"/> advances it.</summary>
    public bool IsAutomatic { get; set; } = true;

    /// <summary>Canvas units per unit of the skeleton.</summary>
    public float Scale { get; set; } = 0.75f;

    /// <summary>None without data.</summary>
    public Skeleton? Skeleton => _figure.Skeleton;

    protected internal override void OnFrame()
    {
        if (IsAutomatic)
            Skeleton?.Advance(Clock.Delta);
    }

    protected internal override void Paint(CanvasPen pen)
    {
        var rest = 1 - Fill.a;
        var color = new Color(Color.r * rest, Color.g * rest, Color.b * rest, Color.a * pen.Alpha);
        var added = Vertex.Pack(new Color(Fill.r * Fill.a, Fill.g * Fill.a, Fill.b * Fill.a, 0));
        _figure.Shown?.Draw(pen.List, Matrix4x4.CreateScale(Scale, Scale, 1) * pen.Place, color, added, Material, Values, pen.Mask);
    }
}
