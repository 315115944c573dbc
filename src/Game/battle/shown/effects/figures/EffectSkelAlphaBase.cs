using Plume;

/// <summary>Shows its owner's figure as one picture, which can be changed as a whole. The figure itself is hidden meanwhile.</summary>
public abstract class EffectSkelAlphaBase : EffectViewBase
{
    private const int maxRenderTextureSize = 4096;

    private SkeletonRenderer? ownerMeshRenderer;
    private FigurePicture? picture;
    private Material? mat;

    protected EffectSkelAlphaBase(EffectCA ca) : base(ca) { }

    /// <summary>What the picture is drawn with.</summary>
    protected abstract string matResUrl { get; }

    /// <summary>The picture's own values for its shader, once there is one.</summary>
    protected ShaderValues? Values => picture?.Shown.Values;

    public override void Init()
    {
        base.Init();
        mat = resManager.GetRes<Material>(matResUrl, this);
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
        picture?.Destroy();
        picture = null;
        if (Alive(ownerMeshRenderer))
            ownerMeshRenderer.IsHidden = false;
        ownerMeshRenderer = null;
        _owner?.RemoveBindUnitEffect(this);
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        resManager.UnloadResByType(matResUrl, ResManager.ResType.Material, this);
        base.Destroy();
        mat = null;
    }

    /// <summary>Takes the figure's place; false when the owner has none.</summary>
    protected bool TakeFigure()
    {
        ownerMeshRenderer = (_owner?.view as IFadeoutEffect)?.GetMeshRenderer();
        if (!Alive(ownerMeshRenderer))
            return false;
        picture = new(ownerMeshRenderer, Partner.ManagerOrNone<CameraManager>()?.MainCamera);
        picture.Shown.Material = mat;
        picture.Shown.Owner.Layer = ownerMeshRenderer.Owner.Layer;
        Render();
        return true;
    }

    /// <summary>Takes the picture anew, as the figure stands now.</summary>
    protected void Render()
    {
        if (!Alive(ownerMeshRenderer) || picture is null)
            return;
        picture.Draw(maxRenderTextureSize, ownerMeshRenderer.Color);
        Sort();
    }

    /// <summary>Keeps the picture where the figure would be among the others.</summary>
    protected void Sort()
    {
        if (Alive(ownerMeshRenderer) && picture is not null)
            picture.Shown.SortingOrder = ownerMeshRenderer.SortingOrder;
    }
}
