using System.Numerics;

namespace Engine;

/// <summary>Shows a figure on a canvas.</summary>
public sealed class SkeletonGraphic : Graphic
{
    private readonly Figure figure = new();

    /// <summary>What the figure is made from; a write starts a new figure.</summary>
    public SkeletonData? Data { get => figure.Data; set => figure.Data = value; }

    /// <summary>The animation that every new figure begins with.</summary>
    public string StartAnimation { get => figure.StartAnimation; set => figure.StartAnimation = value; }

    /// <summary>A colour over the figure; its alpha says how much.</summary>
    public Color Fill { get; set; } = Color.Clear;

    /// <summary>Whether time passes with the frames; otherwise only <see cref="Engine.Skeleton.Advance"/> moves the figure on.</summary>
    public bool IsAutomatic { get; set; } = true;

    /// <summary>Units of the canvas for one of the figure's.</summary>
    public float Scale { get; set; } = 0.75f;

    /// <summary>The figure, or none without data.</summary>
    public Skeleton? Skeleton => figure.Skeleton;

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
        figure.Shown?.Draw(pen.List, Matrix4x4.CreateScale(Scale, Scale, 1) * pen.Place, color, added, Material, Values, pen.Mask);
    }
}
