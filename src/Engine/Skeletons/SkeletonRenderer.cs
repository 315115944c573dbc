using System.Numerics;

namespace Engine;

/// <summary>Shows a figure in the world. It mirrors with its object's scale.</summary>
public sealed class SkeletonRenderer : Renderer, IHasColor
{
    private readonly Figure figure = new();

    /// <summary>What the figure is made from; a write starts a new figure.</summary>
    public SkeletonData? Data { get => figure.Data; set => figure.Data = value; }

    /// <summary>The animation that every new figure begins with.</summary>
    public string StartAnimation { get => figure.StartAnimation; set => figure.StartAnimation = value; }

    /// <summary>Advances by itself with the frames: for screens. Otherwise only <see cref="Engine.Skeleton.Advance"/> does.</summary>
    public bool IsAutomatic { get; set; }

    public Color Color { get; set; } = Color.White;

    /// <summary>World units for one of the figure's: a quarter of a pixel, a hundred of which make a world unit.</summary>
    public float Scale { get; set; } = 0.0025f;

    /// <summary>The figure, or none without data.</summary>
    public Skeleton? Skeleton => figure.Skeleton;

    public override Bounds LocalBounds => Skeleton?.Bounds is { } area ? Bounds.FromCorners(area.Min * Scale, area.Max * Scale) : default;

    /// <summary>Where a bone is in the world.</summary>
    public Vector3 PlaceOf(Bone bone) => Owner.ToWorldPoint(bone.Position * Scale);

    /// <summary>How a bone is turned in the world.</summary>
    public Quaternion RotationOf(Bone bone) => Owner.Rotation * Quaternion.Euler(0, 0, bone.Turn);

    /// <summary>A picture of the figure as it stands now, which stays when the figure goes on.</summary>
    public PosedMesh CopyMesh()
    {
        var mesh = new PosedMesh();
        Skeleton?.Draw(mesh.List, Matrix4x4.CreateScale(Scale, Scale, 1), Color.White);
        return mesh;
    }

    public override void Draw(DrawList list)
    {
        figure.Shown?.Draw(list, Matrix4x4.CreateScale(Scale, Scale, 1) * Owner.ToWorld, Tinted(Color), Tint(Color).Dark, Material, OwnValues);
    }

    protected internal override void OnFrame()
    {
        if (IsAutomatic)
            Skeleton?.Advance(Clock.Delta);
    }
}
