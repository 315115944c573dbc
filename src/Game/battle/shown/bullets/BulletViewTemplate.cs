/// <summary>The view of a bullet that is instantiated from a template.</summary>
public class BulletViewTemplate(BulletViewTemplateCA ca) : BulletView(ca)
{
    private SceneObject? _template;
    private List<TrailRenderer> _trails = [];
    private SortingGroup _sortingGroup = null!;

    public new BulletViewTemplateCA ca => (BulletViewTemplateCA)base.ca;

    public override void Init()
    {
        base.Init();
        _sortingGroup = _view.Add<SortingGroup>();
        _template = resManager.GetRes<Template>(ca.resUrl, this)?.Instantiate(_view);
        if (_template is null)
            return;
        _template.LocalPosition = Vector3.Zero;
        _trails = _template.GetAllBelow<TrailRenderer>(includeInactive: true);
    }

    public override void InitParams()
    {
        base.InitParams();
        foreach (var trail in _trails)
            trail.Clear();
        _template?.SetActive(true);
    }

    public override void RecyclePrivate()
    {
        if (Alive(_template))
            _template.SetActive(false);
        base.RecyclePrivate();
    }

    public override void SetSortOrder(int order) => _sortingGroup.SortingOrder = order;

    public override void Destroy()
    {
        resManager.UnloadRes(ca.resUrl, true, this);
        base.Destroy();
        (_template, _trails) = (null, []);
    }
}

/// <summary>The record of a bullet that is instantiated from a template.</summary>
public class BulletViewTemplateCA : BulletViewCA
{
    [Path("素材路径", After = nameof(isFlip))] public string resUrl = "";
}
