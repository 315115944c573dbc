using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Draws a line through points; width and colour are interpolated between its ends.</summary>
public sealed class LineRenderer : Renderer
{
    private readonly List<Ribbon.Point> _ribbon = [];

    public List<Vector3> Points { get; } = [];

    public Texture? Texture { get; set; }

    public float StartWidth { get; set; } = 0.1f;

    public float EndWidth { get; set; } = 0.1f;

    /// <summary>The width along the line, 0 to 1; replaces the widths at the ends.</summary>
    public Curve? Widths { get; set; }

    public Color StartColor { get; set; } = Color.White;

    public Color EndColor { get; set; } = Color.White;

    /// <summary>Whether the points are in world space, and don't move with the object.</summary>
    public bool IsInWorld { get; set; } = true;

    /// <summary>The length in units after which the texture repeats; 0 stretches it over the whole line.</summary>
    public float TextureLength { get; set; }

    public override Bounds Bounds => IsInWorld
        ? Bounds.Around(CollectionsMarshal.AsSpan(Points))
        : Bounds.Around(CollectionsMarshal.AsSpan(Points)).Transformed(Owner.ToWorld);

    public override void Draw(DrawList list)
    {
        if (Points.Count < 2 || Texture is not null && !Alive(Texture))
            return;
        var length = 0f;
        for (var index = 1; index < Points.Count; index++)
            length += Vector3.Distance(Points[index - 1], Points[index]);
        _ribbon.Clear();
        var passed = 0f;
        for (var index = 0; index < Points.Count; index++)
        {
            passed += index == 0 ? 0 : Vector3.Distance(Points[index - 1], Points[index]);
            var share = length > 0 ? passed / length : 0;
            var place = IsInWorld ? Points[index] : Owner.ToWorldPoint(Points[index]);
            var along = TextureLength > 0 ? passed / TextureLength : share;
            var width = Widths?.At(share) ?? StartWidth + (EndWidth - StartWidth) * share;
            _ribbon.Add(new(place, width, Tint(Color.Lerp(StartColor, EndColor, share)).Color, along));
        }
        list.Use(Texture ?? Ribbon.Soft, Material, OwnValues);
        Ribbon.Draw(list, CollectionsMarshal.AsSpan(_ribbon), new(0, 0, 1, 1), Tint(Color.White).Dark);
    }
}
