public partial class UnitAction
{
    private int _createBulletIterator;
    private Held<Unit> _target;

    public Unit? Target
    {
        get => _target.Product;
        private set => _target = new(value);
    }

    public long TargetX_SN { get; private set; }

    public long TargetY_SN { get; private set; }

    public long TargetZ_SN { get; private set; }

    public long targetX_SN => TargetX_SN;

    /// <summary>The targets that the action's filter has selected.</summary>
    public List<Unit> targetList { get; private set; } = null!;

    /// <summary>The mask of the sides that the action may affect.</summary>
    public int targetMask { get; private set; }

    public bool isUseFixedDirection { get; private set; }

    public Enum_Unit.Direction direction { get; private set; }

    /// <summary>With a fixed direction: the distance of the target ahead of the owner.</summary>
    public long targetXOffsetSN { get; private set; }

    public void SyncHitMask() => targetMask = TargetFilter.CountMask(ca.targetType, _owner!) ?? targetMask;

    /// <summary>Sets the target unit, or without one the target position, and selects the action's other targets.</summary>
    public void SetTarget(Unit? target, long targetXSN, long targetYSN, long targetZSN)
    {
        Target = target;
        var place = target?.GetUnitOffsetPosition() ?? new PointSN(targetXSN, targetYSN, targetZSN);
        (TargetX_SN, TargetY_SN, TargetZ_SN) = (place.x_SN, place.y_SN, place.z_SN);
        targetList.Clear();
        if (!ca.isUseTargetFilter)
            return;
        var candidates = TargetFilter.FindCandidates(HitTests, ca.targetType, targetMask, TargetX_SN, TargetY_SN, ca.halfWidth_SN, ca.halfHeight_SN, _owner!, target);
        Units.Choose(ca.Search with { TagType = "Or" }, candidates, targetList, targetXSN, _owner, false);
    }

    /// <summary>Fixes the owner's direction, and aims at the given distance ahead.</summary>
    public void SetDirection(Enum_Unit.Direction direction, long targetXOffSetSN)
    {
        this.direction = direction;
        targetXOffsetSN = targetXOffSetSN;
        isUseFixedDirection = true;
    }

    /// <summary>The direction of a unit at x during the action.</summary>
    public Enum_Unit.Direction GetDirection(long x, Enum_Unit.Direction currentDirection)
    {
        if (isUseFixedDirection)
            return direction;
        return x == TargetX_SN ? currentDirection : x < TargetX_SN ? Enum_Unit.Direction.right : Enum_Unit.Direction.left;
    }

    public int GetCreateBulletTargetIndex()
    {
        if (targetList.Count > 0)
            _createBulletIterator %= targetList.Count;
        return _createBulletIterator;
    }

    // A position behind the owner is replaced by the owner's own.
    private void AimAhead(Unit owner)
    {
        var isBehind = direction == Enum_Unit.Direction.right ? targetXOffsetSN < 0 : targetXOffsetSN > 0;
        TargetX_SN = owner.x_SN + (isBehind ? 0 : targetXOffsetSN);
    }
}
