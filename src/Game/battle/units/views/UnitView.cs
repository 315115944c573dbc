/// <summary>What is seen of a unit.</summary>
public abstract class UnitView : Product, ISetSortOrder
{
    public new UnitViewCA ca = null!;
    public PointSN hitPoint;
    public PointSN hitPointCA;

    /// <summary>Pushes the picture sideways.</summary>
    public double shakeOffsetX;

    public SpriteEffect? shadowEffect;

    /// <summary>Another form takes this view's place: the bar of a boss stays.</summary>
    public bool isPolymorph;

    protected UnitView(UnitViewCA ca) : base(ca) { }

    public Unit? Owner { get; set; }

    private readonly List<BattleTag> _battleTagList = [];

    public virtual float GetPositionZ() => 0;

    public virtual void UpdateView() { }

    public virtual void UpdatePrivate() { }

    public virtual void UpdatePosition() { }

    public virtual void UpdateHpBar() { }

    public virtual void SetSortOrder(int order) { }

    public virtual Vector3 GetSustainEffectPoint() => default;

    public virtual Vector3 GetCurrentPos() => default;

    public void SetHitPoint(long xSN, long ySN, long zSN) { }

    public void SetPosition(float x, float y, float z) { }

    public void SetDirection(Enum_Unit.Direction direction) { }

    public void SetRotation(float x, float y, float z) { }

    public void SetScaleSN(long scaleSN, bool needTween) { }

    public void SetParent(SceneObject? parent) { }

    public void ShakeView(double offsetx) => shakeOffsetX = offsetx;

    public void UpdateShadowScale(long ySN) { }

    public void ResetShadowScale() { }

    public void SetDelayBarActive(bool isActive) { }

    public void AddBattleTagId(int id) { }

    /// <summary>A tag has gone: its time was over, or the unit has let go of it.</summary>
    public void RemoveBattleTag(BattleTag tag) => _battleTagList.Remove(tag);
}
