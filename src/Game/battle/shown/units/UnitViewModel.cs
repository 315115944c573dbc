/// <summary>A unit drawn as a 3D model with its own animator.</summary>
public class UnitViewModel(UnitViewModelCA ca) : UnitView(ca)
{
    public Animator? animator;

    private List<Renderer> _renderers = [];
    private SortingGroup? _sortingGroup;
    private Color? _specialColorBeHit;

    public new UnitViewModelCA ca => (UnitViewModelCA)base.ca;

    public override void Init()
    {
        base.Init();
        _specialColorBeHit = HitColour();
        if (resManager.GetRes<Template>(ca.resUrl, this)?.Instantiate(_view) is not { } model)
            return;
        animator = model.Get<Animator>();
        if (animator is not null)
            animator.Enabled = false;
        _sortingGroup = model.GetOrAdd<SortingGroup>();
        _renderers = model.GetAllBelow<Renderer>(includeInactive: true);
    }

    public override void Destroy()
    {
        base.Destroy();
        resManager.UnloadRes(ca.resUrl, true, this);
        (animator, _sortingGroup, _renderers) = (null, null, []);
    }

    public override void UpdatePrivate()
    {
        if (_owner is not { currentAction: { currentState: { } state } action } owner)
            return;
        if (state.bPlayAni)
        {
            state.bPlayAni = false;
            animator?.PlayFromStart(state.ca.aniName);
            animator?.Advance(0);
            return;
        }
        animator?.Advance(TimeOf(action));
        _view.SetActive(owner.IsVisible());
        ShowShadow(true);
    }

    public override void UpdateView()
    {
        base.UpdateView();
        if (_owner is not { } owner || owner.viewStatus == Enum_Unit.ViewStatus.HealAndAttackTest)
            return;
        var (colour, share) = MarkOf(owner, _specialColorBeHit, 1, 1);
        foreach (var renderer in _renderers)
        {
            renderer.Values.Set("_Color", Strength(colour, share));
            renderer.Values.Set("_MainColor", colour);
        }
    }

    public override void SetSortOrder(int order)
    {
        var fixedOrder = FixedOrder;
        if (_sortingGroup is not null)
            _sortingGroup.SortingOrder = fixedOrder ?? order;
        ShowShadow(fixedOrder is null);
    }
}

/// <summary>The record of a 3D model.</summary>
public class UnitViewModelCA : UnitViewCA;
