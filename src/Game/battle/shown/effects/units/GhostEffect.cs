/// <summary>An afterimage: a copy of a unit's pose that stays in place and fades out.</summary>
public class GhostEffect(GhostEffectCA ca) : EffectViewBase(ca)
{
    private static GhostEffectManager? Ghosts => Partner.ManagerOrNone<GhostEffectManager>();

    private PosedMeshRenderer _meshRenderer = null!;
    private PosedMesh? _taken;
    private Material? _ghostMaterial;
    private int _count;
    private int _playMultiple = 1;
    private float _alpha;
    private float _perFadeValue;

    public new GhostEffectCA ca => (GhostEffectCA)base.ca;

    public override void Init()
    {
        base.Init();
        _meshRenderer = _view.Add<PosedMeshRenderer>();
        _ghostMaterial = resManager.GetRes<Shader>(ca.shaderPath, this) is { } shader ? new(shader.Name) : null;
        _ghostMaterial?.Values.Set("_TextureFade", (float)ca.textureFade);
    }

    public override void InitParams()
    {
        base.InitParams();
        Ghosts?.Reg(this);
        _playMultiple = 1;
        _count = 0;
        _alpha = (float)ca.alpha;
        _perFadeValue = _alpha / Math.Max(1, ca.duration);
        _meshRenderer.Mesh = null;
    }

    public override void RecyclePrivate()
    {
        Ghosts?.UnReg(this);
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        resManager.UnloadRes(ca.shaderPath, false, this);
        base.Destroy();
    }

    /// <summary>Copies the unit's current pose, if its view supports that.</summary>
    public override void SetOwner(Unit? owner)
    {
        base.SetOwner(owner);
        if (owner?.view is IGhostEffect figure)
            SetMesh(figure.GetMeshFilter(), figure.GetSharedMaterials());
    }

    /// <summary>Sets the factor by which it fades faster.</summary>
    public void SetMultiple(int multiple) => _playMultiple = multiple;

    public override void UpdatePrivate()
    {
        if (_count > ca.duration)
        {
            OnEnd();
            return;
        }
        if (_alpha > 0)
            ShowAlpha(Math.Max(_alpha - _perFadeValue * _playMultiple, 0));
        _count += _playMultiple;
    }

    public override void SetSortOrder(int order) => _meshRenderer.SortingOrder = order;

    private void SetMesh(SkeletonRenderer? figure, Material?[] materials)
    {
        if (figure is null)
            return;
        _meshRenderer.Mesh = _taken = figure.CopyMesh(_taken);
        _view.LocalScale = figure.Owner.LocalScale;
        var mask = new Color(ca.colorR, ca.colorG, ca.colorB, (float)ca.textureFade);
        if (_ghostMaterial is null)
            _meshRenderer.Values.Set("_FillColor", mask);
        else
            _ghostMaterial.Values.Set("_Color", mask.WithAlpha(1));
        _meshRenderer.Material = _ghostMaterial ?? materials.FirstOrDefault();
        ShowAlpha(_alpha);
    }

    private void ShowAlpha(float alpha)
    {
        _alpha = alpha;
        _meshRenderer.Values.Set("_Alpha", alpha);
    }
}

/// <summary>The record of an afterimage.</summary>
public class GhostEffectCA : EffectCA
{
    [Property("持续帧数", After = nameof(isNeedRotate))] public int duration;
    [Property("遮罩颜色R")] public int maskColorR;
    [Property("遮罩颜色G")] public int maskColorG;
    [Property("遮罩颜色B")] public int maskColorB;

    /// <summary>The opacity of the mask's colour.</summary>
    [Property("遮罩透明度")] public double textureFade;

    [Property("残影透明度")] public double alpha = 1;

    /// <summary>The path of another shader; the default one blends the mask's colour over the texture.</summary>
    [Path("shader路径")] public string shaderPath = "";

    [Counted] public float colorR;
    [Counted] public float colorG;
    [Counted] public float colorB;

    public override void Init()
    {
        base.Init();
        (colorR, colorG, colorB) = (maskColorR / 255f, maskColorG / 255f, maskColorB / 255f);
    }
}
