/// <summary>
/// A visual effect, sound or movement of limited duration. The caller sets its owner and position and starts it with
/// <see cref="Excute"/>; it runs with the battle and recycles itself at its end. Effects never change the battle.
/// </summary>
public partial class EffectBase(EffectCA ca) : Product(ca)
{
    private static UIManager UI => Partner.Manager<UIManager>();

    private static readonly int EffectLayer = Layers.Number("Effect");
    private static readonly int UILayer = Layers.Number("UI");

    /// <summary>The position on the lane, and the owner's direction.</summary>
    protected SceneObject _container = null!;

    /// <summary>The height, and the visible content.</summary>
    protected SceneObject _view = null!;

    protected Unit? _owner;

    private Action _update = null!;
    private Action _updateUI = null!;

    public new EffectCA ca => (EffectCA)base.ca;

    public override void Init()
    {
        base.Init();
        (_update, _updateUI) = (Update, UpdateUIEffect);
        _container = new SceneObject(ca.idCN) { Layer = EffectLayer };
        _view = new SceneObject("View", _container) { Layer = EffectLayer };
        if (ca.isNeedRotate)
            _view.LocalRotation = GameSetting.Instance.viewRotation;
    }

    public override void InitParams()
    {
        base.InitParams();
        if (ca.isUI)
            HangOnCanvas();
        _container.SetActive(true);
        _container.LocalRotation = Quaternion.Identity;
        _container.LocalPosition = Vector3.Zero;
        OEF.Instance.Add(this, _update);
        OEF.Instance.AddCantPauseLink(this, _updateUI);
        ResetSteps();
        ResetPlace();
    }

    public override void RecyclePrivate()
    {
        isEnd = true;
        SetActive(false);
        if (Alive(_container))
            SetParent(null);
        // Even if the unit has bound the effect by itself: otherwise the reused effect would end with this unit's action.
        _owner?.RemoveBindEffect(this);
        _owner = null;
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        if (Alive(_container))
            _container.DestroyNow();
        _owner = null;
        OEF.Instance.Remove(this);
        base.Destroy();
    }

    public void SetActive(bool isActive)
    {
        if (Alive(_container))
            _container.SetActive(isActive);
    }

    /// <summary>Sets the unit that the effect belongs to. Some effects end with the unit's current action.</summary>
    public virtual void SetOwner(Unit? owner)
    {
        _owner = owner;
        if (owner is not null && ca.isBindAction)
            owner.AddBindEffect(this);
    }

    public Unit? GetOwner() => _owner;

    /// <summary>Sets the parent, to which the effect's position is relative.</summary>
    public virtual void SetParent(SceneObject? parent) => _container.SetParent(parent, keepWorld: false);

    private void HangOnCanvas()
    {
        if (UI.GetCanvas() is not { } canvas)
            return;
        _container.Layer = _view.Layer = UILayer;
        SetParent(canvas);
    }
}
