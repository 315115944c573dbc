namespace Engine;

/// <summary>Something in the world that cameras draw. Higher sorting orders are drawn on top.</summary>
public abstract class Renderer : Component, ISorted
{
    /// <summary>On a canvas, a sprite is a hundred times as large as in the world.</summary>
    public const float PixelsPerUnit = 100;

    private static readonly List<Renderer> All = [];

    private static readonly int TintName = ShaderNames.IdOf("_Color");

    private ShaderValues? _values;
    private NearestAbove<SortingGroup> _group;
    private NearestAbove<Canvas> _canvas;
    private NearestAbove<HitBox> _hitBox;
    private ShaderValues? _foldedShared;
    private int _foldedVersion = -1, _foldedSharedVersion;
    private Color _multiplied = Color.White;
    private Color _added;
    private bool _hasOthers;

    public int SortingOrder { get; set; }

    /// <summary>Makes it invisible; the component stays enabled.</summary>
    public bool IsHidden { get; set; }

    /// <summary>None means the plain shader. A "_Color" of the material tints everything that is drawn with it.</summary>
    public Material? Material { get; set; }

    /// <summary>
    /// Values of this renderer alone, which override the material's. "_Color", "_Alpha", "_FillColor", "_Black" and "_Is_Gray" are stored in the
    /// vertices, so renderers that differ only in these are still batched.
    /// </summary>
    public ShaderValues Values => _values ??= new();

    /// <summary>The bounding box in local space.</summary>
    public virtual Bounds LocalBounds => default;

    /// <summary>The bounding box in world space.</summary>
    public virtual Bounds Bounds => LocalBounds.Transformed(Owner.ToWorld);

    SortingGroup? ISorted.Group => _group.Of(Owner);
    int ISorted.Depth => (_group.Of(Owner)?.Depth ?? -1) + 1;
    long ISorted.Order => Order;

    /// <summary>The canvas that draws it instead of the cameras, or none.</summary>
    internal Canvas? Canvas => _canvas.Of(Owner);

    /// <summary>What the pointer hits here, or none.</summary>
    internal HitBox? HitBox => _hitBox.Of(Owner);

    /// <summary>The product of the opacities of the surrounding canvas groups.</summary>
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

    /// <summary>The values that the shader needs in addition to the texture and the vertices.</summary>
    protected ShaderValues? OwnValues
    {
        get
        {
            Fold();
            return _hasOthers ? _values : null;
        }
    }

    /// <summary>Adds the triangles, in world space, to a list.</summary>
    public abstract void Draw(DrawList list);

    protected internal override void OnEnabled() => All.Add(this);

    protected internal override void OnDisabled() => All.Remove(this);

    /// <summary>The tint and the added colour of a vertex, from a colour and the renderer's own values.</summary>
    protected (uint Color, uint Dark) Tint(Color color)
    {
        color = Tinted(color);
        return (Vertex.Pack(color), Vertex.Pack(_added));
    }

    /// <summary>A colour multiplied by the renderer's own values.</summary>
    protected Color Tinted(Color color)
    {
        Fold();
        color *= _multiplied;
        color.a *= Share;
        return color;
    }

    private void Fold()
    {
        var shared = Material?.Values;
        if ((_values is null || _foldedVersion == _values.Version) && shared == _foldedShared && (shared is null || _foldedSharedVersion == shared.Version))
            return;
        (_foldedVersion, _foldedShared, _foldedSharedVersion) = (_values?.Version ?? -1, shared, shared?.Version ?? 0);
        (_multiplied, _added, _hasOthers) = (Color.White, Color.Clear, _values?.Textures.Count + _values?.Matrices.Count > 0);
        if (shared?.Has(TintName) == true && _values?.Has(TintName) != true)
            _multiplied = shared.GetColor("_Color");
        if (_values is null)
            return;
        foreach (var (id, value) in _values.Vectors)
        {
            switch (ShaderNames.NameOf(id))
            {
                case "_Color":
                    _multiplied *= new Color(value.x, value.y, value.z, value.w);
                    break;
                case "_Alpha":
                    _multiplied.a *= value.x;
                    break;
                case "_Black":
                    _added = new(_added.r + value.x, _added.g + value.y, _added.b + value.z, _added.a);
                    break;
                case "_FillColor":
                    var rest = 1 - value.w;
                    _multiplied *= new Color(rest, rest, rest);
                    _added = new(_added.r + value.x * value.w, _added.g + value.y * value.w, _added.b + value.z * value.w, _added.a);
                    break;
                case "_Is_Gray":
                    _added.a = value.x;
                    break;
                default:
                    _hasOthers = true;
                    break;
            }
        }
    }
}
