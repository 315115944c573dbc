using System.Numerics;

namespace Engine;

/// <summary>Shows a figure in the world. It mirrors with its object's scale.</summary>
public sealed class SkeletonRenderer : Renderer, IHasColor
{
    private const int OutlineSides = 8;

    private readonly Figure figure = new();

    /// <summary>What the figure is made from; a write starts a new figure.</summary>
    public SkeletonData? Data { get => figure.Data; set => figure.Data = value; }

    /// <summary>The animation that every new figure begins with.</summary>
    public string StartAnimation { get => figure.StartAnimation; set => figure.StartAnimation = value; }

    /// <summary>Whether time passes with the frames, as on screens; otherwise only <see cref="Engine.Skeleton.Advance"/> moves the figure on.</summary>
    public bool IsAutomatic { get; set; }

    public Color Color { get; set; } = Color.White;

    /// <summary>World units for one of the figure's: a quarter of a pixel, a hundred of which make a world unit.</summary>
    public float Scale { get; set; } = 0.0025f;

    public Color OutlineColor { get; set; } = Color.White;

    /// <summary>How broad a line runs around the figure, in world units; none at 0.</summary>
    public float OutlineWidth { get; set; }

    /// <summary>The figure, or none without data.</summary>
    public Skeleton? Skeleton => figure.Skeleton;

    public override Bounds LocalBounds => Skeleton?.Bounds is { } area ? Bounds.FromCorners(area.Min * Scale, area.Max * Scale) : default;

    /// <summary>Where a bone is in the world.</summary>
    public Vector3 PlaceOf(Bone bone) => Owner.ToWorldPoint(bone.Position * Scale);

    /// <summary>How a bone is turned in the world.</summary>
    public Quaternion RotationOf(Bone bone) => Owner.Rotation * Quaternion.Euler(0, 0, bone.Turn);

    /// <summary>Copies the figure's present pose.</summary>
    /// <param name="into">An older copy to overwrite.</param>
    public PosedMesh CopyMesh(PosedMesh? into = null)
    {
        var mesh = into ?? new PosedMesh();
        mesh.List.Clear();
        Skeleton?.Draw(mesh.List, Matrix4x4.CreateScale(Scale, Scale, 1), Color.White);
        return mesh;
    }

    public override void Draw(DrawList list)
    {
        if (figure.Shown is not { } shown)
            return;
        var place = Matrix4x4.CreateScale(Scale, Scale, 1) * Owner.ToWorld;
        if (OutlineWidth > 0)
            DrawOutline(list, shown, place);
        shown.Draw(list, place, Tinted(Color), Tint(Color).Dark, Material, OwnValues);
    }

    protected internal override void OnFrame()
    {
        if (IsAutomatic)
            Skeleton?.Advance(Clock.Delta);
    }

    // The whole figure in one colour, a little to every side.
    private void DrawOutline(DrawList list, Skeleton shown, in Matrix4x4 place)
    {
        var dark = Vertex.Pack(OutlineColor.WithAlpha(0));
        var shade = new Color(0, 0, 0, Tinted(Color).a * OutlineColor.a);
        for (var side = 0; side < OutlineSides; side++)
        {
            var (sine, cosine) = MathF.SinCos(side * MathF.Tau / OutlineSides);
            shown.Draw(list, place * Matrix4x4.CreateTranslation(cosine * OutlineWidth, sine * OutlineWidth, 0), shade, dark);
        }
    }
}
