using Plume;

/// <summary>Shows its owner's figure as one picture, which can be changed as a whole. The figure itself is hidden meanwhile.</summary>
public abstract class EffectSkelAlphaBase : EffectViewBase
{
    private const int maxRenderTextureSize = 4096;

    private SkeletonRenderer? _ownerMeshRenderer;
    private FigurePicture? _picture;
    private Material? _mat;

    protected EffectSkelAlphaBase(EffectCA ca) : base(ca) { }

    /// <summary>What the picture is drawn with.</summary>
    protected abstract string matResUrl { get; }

    /// <summary>The picture's own values for its shader, once there is one.</summary>
    protected ShaderValues? Values => _picture?.Shown.Values;

    public override void Init()
    {
        base.Init();
        _mat = resManager.GetRes<Material>(matResUrl, this);
    }

    /// <summary>Belongs to the unit as long as it lives, or to its action when the record says so.</summary>
    public override void SetOwner(Unit? owner)
    {
        base.SetOwner(owner);
        if (owner is not null && !ca.isBindAction)
            owner.AddBindUnitEffect(this);
    }

    public override void RecyclePrivate()
    {
        _picture?.Destroy();
        _picture = null;
        if (Alive(_ownerMeshRenderer))
            _ownerMeshRenderer.IsHidden = false;
        _ownerMeshRenderer = null;
        _owner?.RemoveBindUnitEffect(this);
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        resManager.UnloadResByType(matResUrl, ResManager.ResType.Material, this);
        base.Destroy();
        _mat = null;
    }

    /// <summary>Takes the figure's place; false when the owner has none.</summary>
    protected bool TakeFigure()
    {
        _ownerMeshRenderer = (_owner?.view as IFadeoutEffect)?.GetMeshRenderer();
        if (!Alive(_ownerMeshRenderer))
            return false;
        _picture = new(_ownerMeshRenderer, Partner.ManagerOrNone<CameraManager>()?.MainCamera);
        _picture.Shown.Material = _mat;
        _picture.Shown.Owner.Layer = _ownerMeshRenderer.Owner.Layer;
        Render();
        return true;
    }

    /// <summary>Takes the picture anew, as the figure stands now.</summary>
    protected void Render()
    {
        if (!Alive(_ownerMeshRenderer) || _picture is null)
            return;
        _picture.Draw(maxRenderTextureSize, _ownerMeshRenderer.Color);
        Sort();
    }

    /// <summary>Keeps the picture where the figure would be among the others.</summary>
    protected void Sort()
    {
        if (Alive(_ownerMeshRenderer) && _picture is not null)
            _picture.Shown.SortingOrder = _ownerMeshRenderer.SortingOrder;
    }
}
