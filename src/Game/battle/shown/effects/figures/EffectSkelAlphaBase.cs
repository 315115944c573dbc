using Plume;

/// <summary>Renders its owner's skeleton to a texture, to which a shader is applied. The skeleton itself is hidden meanwhile.</summary>
public abstract class EffectSkelAlphaBase : EffectViewBase
{
    private const int MaxRenderTextureSize = 4096;

    private SkeletonRenderer? _ownerMeshRenderer;
    private FigurePicture? _picture;
    private Material? _material;

    protected EffectSkelAlphaBase(EffectCA ca) : base(ca) { }

    /// <summary>The path of the material that draws the texture.</summary>
    protected abstract string matResUrl { get; }

    /// <summary>The shader's uniforms, or null before the first rendering.</summary>
    protected ShaderValues? Values => _picture?.Shown.Values;

    private SkeletonRenderer? Figure => (_owner?.view as IFadeoutEffect)?.GetMeshRenderer();

    public override void Init()
    {
        base.Init();
        _material = resManager.GetRes<Material>(matResUrl, this);
    }

    /// <summary>Binds the effect to the unit, or to its current action if the record says so.</summary>
    public override void SetOwner(Unit? owner)
    {
        base.SetOwner(owner);
        if (owner is not null && !ca.isBindAction)
            owner.AddBindUnitEffect(this);
    }

    public override void RecyclePrivate()
    {
        ReleaseFigure();
        _owner?.RemoveBindUnitEffect(this);
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        resManager.UnloadResByType(matResUrl, ResManager.ResType.Material, this);
        base.Destroy();
        _material = null;
    }

    /// <summary>Replaces the owner's skeleton by its texture; false if the owner has none.</summary>
    protected bool TakeFigure()
    {
        _ownerMeshRenderer = Figure;
        if (!Alive(_ownerMeshRenderer))
            return false;
        _picture = new(_ownerMeshRenderer, Partner.ManagerOrNone<CameraManager>()?.MainCamera);
        _picture.Shown.Material = _material;
        _picture.Shown.Owner.Layer = _ownerMeshRenderer.Owner.Layer;
        Render();
        return true;
    }

    /// <summary>Leaves the skeleton that the owner had before it changed its form, and takes the new one.</summary>
    protected void FollowForm()
    {
        if (Figure == _ownerMeshRenderer)
            return;
        ReleaseFigure();
        if (Figure is not null)
            ExcutePrivate();
    }

    /// <summary>Renders the texture again with the skeleton's current pose.</summary>
    protected void Render()
    {
        if (!Alive(_ownerMeshRenderer) || _picture is null)
            return;
        _picture.Draw(MaxRenderTextureSize, _ownerMeshRenderer.Color);
        Sort();
    }

    /// <summary>Leaves the texture where it was rendered, even if the owner moves on.</summary>
    protected void StayInPlace() => _picture?.Shown.Owner.SetParent(_view);

    /// <summary>Copies the skeleton's sorting order.</summary>
    protected void Sort()
    {
        if (Alive(_ownerMeshRenderer) && _picture is not null)
            _picture.Shown.SortingOrder = _ownerMeshRenderer.SortingOrder;
    }

    private void ReleaseFigure()
    {
        _picture?.Destroy();
        _picture = null;
        var figure = _ownerMeshRenderer;
        _ownerMeshRenderer = null;
        // Another effect may still replace the skeleton.
        if (Alive(figure))
            figure.IsHidden = ca.factory!.Products.Any(effect => effect is EffectSkelAlphaBase other && other._ownerMeshRenderer == figure);
    }
}
