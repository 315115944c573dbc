/// <summary>An effect that is instantiated from a template, whose own animator runs in real time.</summary>
public class TemplateEffect(TemplateEffectCA ca) : EffectViewBase(ca)
{
    protected SceneObject? templateInstance;

    private Animator? _animator;
    private Renderer[] _renderers = [];
    private int _durationIndex;

    public new TemplateEffectCA ca => (TemplateEffectCA)base.ca;

    public override void Init()
    {
        base.Init();
        if (ca.selfAdaptive)
            CoverScreen();
        templateInstance = resManager.GetRes<Template>(ca.resUrl, this)?.Instantiate(_view);
        _animator = templateInstance?.Get<Animator>();
        if (_animator is not null)
            _animator.IsUnscaled = true;
        _renderers = [.. templateInstance?.GetAllBelow<Renderer>(includeInactive: true) ?? []];
    }

    public override void InitParams()
    {
        base.InitParams();
        _durationIndex = ca.duration;
    }

    public override void ExcutePrivate()
    {
        base.ExcutePrivate();
        if (_animator is null)
            return;
        _animator.Enabled = true;
        _animator.PlayFromStart(ca.aniName);
        _animator.Advance(0);
    }

    public override void UpdatePrivate()
    {
        if (ca.duration >= 1 && --_durationIndex == 0)
            OnEnd();
    }

    public override void UpdateUIEffectPrivate()
    {
        if (ca.isPauseAnimator && _animator is not null)
            _animator.Enabled = !OEF.Instance.isSysPause;
    }

    public override void RecyclePrivate()
    {
        if (Alive(_animator))
            _animator.Enabled = false;
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        resManager.UnloadRes(ca.resUrl, true, this);
        base.Destroy();
        (templateInstance, _animator, _renderers) = (null, null, []);
    }

    // Shifts all parts of the template together, so that they keep their relative order.
    public override void SetSortOrder(int order)
    {
        if (_renderers.Length > 0)
            _view.GetOrAdd<SortingGroup>().SortingOrder = order;
    }

    private void CoverScreen()
    {
        var setting = GameSetting.Instance;
        foreach (var thing in (SceneObject[])[_container, _view])
            thing.Add<RectLayout>().Size = new(setting.screenWidthCurrent, setting.screenHeightCurrent);
    }
}

/// <summary>The record of an effect that is instantiated from a template.</summary>
public class TemplateEffectCA : EffectCA
{
    [ForBattle, Property("预制件路径", After = nameof(customSortOrder))] public string resUrl = "";

    /// <summary>The state that the template's animator begins with.</summary>
    [Property("动画名称")] public string aniName = "";

    /// <summary>The duration in frames; below 1 the creator has to end it.</summary>
    [Property("持续帧数")] public int duration;

    /// <summary>Scales it to the size of the screen.</summary>
    [Property("自适应", For = EffectFactory.Template)] public bool selfAdaptive;

    /// <summary>The animation stops during pauses of the game.</summary>
    [Property("暂停动画", After = nameof(sortOrder))] public bool isPauseAnimator = true;
}
