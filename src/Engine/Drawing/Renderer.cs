namespace Engine;

/// <summary>Something that stands in the world and is drawn by cameras: higher orders over lower ones.</summary>
public abstract class Renderer : Component, ISorted
{
    /// <summary>A picture on a canvas is a hundred times as large as a sprite of it in the world.</summary>
    public const float PixelsPerUnit = 100;

    private static readonly List<Renderer> All = [];

    private static readonly int TintName = ShaderNames.IdOf("_Color");

    private ShaderValues? values;
    private NearestAbove<SortingGroup> group;
    private NearestAbove<Canvas> canvas;
    private ShaderValues? foldedShared;
    private int foldedVersion = -1, foldedSharedVersion;
    private Color multiplied = Color.White;
    private Color added;
    private bool hasOthers;

    public int SortingOrder { get; set; }

    /// <summary>Hides the picture; the component stays enabled.</summary>
    public bool IsHidden { get; set; }

    /// <summary>None means the plain shader. Its "_Color" colours all that is drawn with it.</summary>
    public Material? Material { get; set; }

    /// <summary>
    /// Values of this renderer alone, over the material's. "_Color", "_Alpha", "_FillColor", "_Black" and "_Is_Gray" travel with the
    /// corners, so renderers that differ only in these are still drawn together.
    /// </summary>
    public ShaderValues Values => values ??= new();

    /// <summary>The space that the picture takes, in the object's own units.</summary>
    public virtual Bounds LocalBounds => default;

    /// <summary>The space that the picture takes in the world.</summary>
    public virtual Bounds Bounds => LocalBounds.Transformed(Owner.ToWorld);

    SortingGroup? ISorted.Group => group.Of(Owner);
    int ISorted.Depth => (group.Of(Owner)?.Depth ?? -1) + 1;
    long ISorted.Order => Order;

    /// <summary>The canvas that it hangs on, which then shows it in place of the cameras.</summary>
    internal Canvas? Canvas => canvas.Of(Owner);

    /// <summary>The opacity that the groups around it on a canvas leave.</summary>
    internal float Share { get; set; } = 1;

    /// <summary>All enabled renderers, from back to front.</summary>
    internal static List<Renderer> Sorted()
    {
        for (var index = 1; index < All.Count; index++)
        {
            if (DrawOrder.Compare(All[index - 1], All[index]) <= 0)
                continue;
            All.Sort(DrawOrder.Compare);
            break;
        }
        return All;
    }

    /// <summary>What the shader needs besides the texture and the corners.</summary>
    protected ShaderValues? OwnValues
    {
        get
        {
            Fold();
            return hasOthers ? values : null;
        }
    }

    /// <summary>Adds the triangles, in world space, to a list.</summary>
    public abstract void Draw(DrawList list);

    protected internal override void OnEnabled() => All.Add(this);

    protected internal override void OnDisabled() => All.Remove(this);

    /// <summary>A corner's colour and what is added to it, from a colour and the renderer's own values.</summary>
    protected (uint Color, uint Dark) Tint(Color color)
    {
        color = Tinted(color);
        return (Vertex.Pack(color), Vertex.Pack(added));
    }

    /// <summary>A colour multiplied by the renderer's own values.</summary>
    protected Color Tinted(Color color)
    {
        Fold();
        color *= multiplied;
        color.a *= Share;
        return color;
    }

    private void Fold()
    {
        var shared = Material?.Values;
        if ((values is null || foldedVersion == values.Version) && shared == foldedShared && (shared is null || foldedSharedVersion == shared.Version))
            return;
        (foldedVersion, foldedShared, foldedSharedVersion) = (values?.Version ?? -1, shared, shared?.Version ?? 0);
        (multiplied, added, hasOthers) = (Color.White, Color.Clear, values?.Textures.Count + values?.Matrices.Count > 0);
        if (shared?.Has(TintName) == true && values?.Has(TintName) != true)
            multiplied = shared.GetColor("_Color");
        if (values is null)
            return;
        foreach (var (id, value) in values.Vectors)
        {
            switch (ShaderNames.NameOf(id))
            {
                case "_Color":
                    multiplied *= new Color(value.x, value.y, value.z, value.w);
                    break;
                case "_Alpha":
                    multiplied.a *= value.x;
                    break;
                case "_Black":
                    added = new(added.r + value.x, added.g + value.y, added.b + value.z, added.a);
                    break;
                case "_FillColor":
                    var rest = 1 - value.w;
                    multiplied *= new Color(rest, rest, rest);
                    added = new(added.r + value.x * value.w, added.g + value.y * value.w, added.b + value.z * value.w, added.a);
                    break;
                case "_Is_Gray":
                    added.a = value.x;
                    break;
                default:
                    hasOthers = true;
                    break;
            }
        }
    }
}
