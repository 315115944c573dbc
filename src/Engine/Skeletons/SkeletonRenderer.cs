using System.Numerics;

namespace Engine;

/// <summary>Shows a skeleton in the world. A negative scale of its object mirrors it.</summary>
public sealed class SkeletonRenderer : Renderer, IHasColor
{
    private const int OutlineSides = 8;

    private readonly Figure _figure = new();

    /// <summary>The character's data; setting it creates a new skeleton.</summary>
    public SkeletonData? Data { get => _figure.Data; set => _figure.Data = value; }

    /// <summary>The animation that every new skeleton starts with.</summary>
    public string StartAnimation { get => _figure.StartAnimation; set => _figure.StartAnimation = value; }

    /// <summary>The name of the skin that every new skeleton wears; none by default.</summary>
    public string Skin { get => _figure.Skin; set => _figure.Skin = value; }

    /// <summary>Whether it is animated in every frame, as on screens; otherwise only <see cref="Engine.Skeleton.Advance"/> advances it.</summary>
    public bool IsAutomatic { get; set; }

    public Color Color { get; set; } = Color.White;

    /// <summary>World units per unit of the skeleton: a quarter of a pixel, at 100 pixels per world unit.</summary>
    public float Scale { get; set; } = 0.0025f;

    public Color OutlineColor { get; set; } = Color.White;

    /// <summary>The width of the outline in world units; 0 for none.</summary>
    public float OutlineWidth { get; set; }

    /// <summary>None without data.</summary>
    public Skeleton? Skeleton => _figure.Skeleton;

    public override Bounds LocalBounds => Skeleton?.Bounds is { } area ? Bounds.FromCorners(area.Min * Scale, area.Max * Scale) : default;

    /// <summary>The position of a bone in the world.</summary>
    public Vector3 PlaceOf(Bone bone) => Owner.ToWorldPoint(bone.Position * Scale);

    /// <summary>The rotation of a bone in the world.</summary>
    public Quaternion RotationOf(Bone bone) => Owner.Rotation * Quaternion.Euler(0, 0, bone.Turn);

    /// <summary>Copies the current pose.</summary>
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
        if (_figure.Shown is not { } shown)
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

    // Draws the whole skeleton in one colour, slightly offset in every direction.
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
