public partial class ControllerBase
{
    private const int FindTargetInterval = 10;

    /// <summary>The next normal attack ignores its range, so the unit needn't walk to its target.</summary>
    protected bool _isNANoRange;

    /// <summary>The next normal attack aims at a place on the ground.</summary>
    protected bool _isAimGround;

    protected long _AimTargetXSN;

    /// <summary>The frames until the next search.</summary>
    protected int _findTargetIndex;

    // Pooled objects: a recycled unit is no longer a target, and a reused action isn't the same one.
    private Held<Unit> _target;
    private Held<Unit> _enemyTarget;
    private Held<UnitAction> _targetInvisibleAction;

    public Unit? Target
    {
        get => _target.Product;
        protected set => _target = new(value);
    }

    public long targetX_SN { get; private set; }

    public long targetY_SN { get; private set; }

    public long targetZ_SN { get; private set; }

    /// <summary>Drops a target that is no longer valid.</summary>
    public virtual void FindTarget()
    {
        if (Target is not { } lost || IsTargetCanAim(lost))
            return;
        Target = null;
        if (!lost.isInvisible || owner!.currentAction == _targetInvisibleAction.Product)
            return;
        _findTargetIndex = DataManager.Current.battleConfig!.ca.targetInvisibleDelayFrame;
        _targetInvisibleAction = new(owner.currentAction);
        ShowPuzzled(owner);
    }

    /// <summary>Sets a target; the unit searches for another one after the usual interval.</summary>
    public void AimTarget(Unit? aimTarget, bool isNANoRange)
    {
        Target = aimTarget;
        _isNANoRange = isNANoRange;
        _findTargetIndex = FindTargetInterval;
    }

    public void AimGround(long targetXSN, bool isNANoRange)
    {
        _AimTargetXSN = targetXSN;
        _isAimGround = true;
        _isNANoRange = isNANoRange;
        _findTargetIndex = FindTargetInterval;
    }

    public void SetTargetPosition(long x, long y, long z) => (targetX_SN, targetY_SN, targetZ_SN) = (x, y, z);

    public bool IsTargetCanAim(Unit unit) =>
        unit.isAlive && (HitTests.IsAlly(owner!, unit) ? !unit.isImmuneAlly : !unit.isImmuneEnemy && !unit.isCantBeHit && !unit.isInvisible);

    /// <summary>Whether the near edge of a unit is within a distance.</summary>
    public bool IsTargetInRange(Unit unit, long distanceSN)
    {
        var rect = unit.hitRect;
        var gapSN = rect.x_SN > owner!.x_SN ? rect.left_SN - owner.x_SN : owner.x_SN - rect.right_SN;
        return gapSN < distanceSN;
    }

    public bool IsTargetInNARange(Unit unit) => IsTargetInRange(unit, normalAttackDistance_SN);

    /// <summary>Finds a target: a unit that taunts this one, the last enemy while it is in range, or the nearest enemy.</summary>
    public void FindNearestTarget()
    {
        _findTargetIndex = FindTargetInterval;
        Target = FindTaunter();
        if (Target is not null)
            return;
        if (_enemyTarget.Product is { } lost && !IsTargetCanAim(lost))
            _enemyTarget = default;
        if (_enemyTarget.Product is { } enemy && IsTargetInNARange(enemy))
            Target = enemy;
        else
            foreach (var side in _unitManager.GetUnitListByHitMask(owner!.hitMask))
                FindNearest(side);
    }

    protected bool Holds(string effectType) => owner!.buffSystem.Holds(effectType);

    private Unit? FindTaunter()
    {
        foreach (var taunt in owner!.buffSystem.All("Taunt", isLiveOnly: true))
            if (taunt.owner is { isAlive: true } taunter)
                return taunter;
        return null;
    }

    // Units in a row further in front are preferred to nearer ones. The comparison restarts for each side.
    private void FindNearest(List<Unit> side)
    {
        var nearest = long.MaxValue;
        foreach (var unit in side)
        {
            if (!IsTargetCanAim(unit))
                continue;
            var distance = UnitManager.CountDistance(unit, owner!);
            if (Target is not null && distance >= nearest && unit.ca.line >= Target.ca.line)
                continue;
            Target = unit;
            _enemyTarget = _target;
            nearest = distance;
        }
    }

    private void ResetTarget()
    {
        ForgetTargets();
        _findTargetIndex = 0;
        _isNANoRange = _isAimGround = false;
        SetTargetPosition(0, 0, 0);
    }

    private void ForgetTargets()
    {
        _target = _enemyTarget = default;
        _targetInvisibleAction = default;
    }

    // Shows a question mark over the unit's head.
    private void ShowPuzzled(Unit unit)
    {
        if (ca.targetInvisibleEffectId.id < 1 || Partner.FactoryOrNone<EffectFactory>()?.Produce(ca.targetInvisibleEffectId.id) is not EffectBase effect)
            return;
        effect.SetOwner(unit);
        effect.SetDirection(unit.direction);
        var liftSN = (effect.ca.isCountStateY ? unit.yOffset_SN : 0) + unit.ca.hitAreaHalfHeight_SN * 2;
        effect.SetLocalPosition(
            SafeMath.SafeNumberToFloat(unit.x_SN) + (float)ca.effectOffsetX * (int)unit.direction,
            SafeMath.SafeNumberToFloat(unit.y_SN + liftSN) + (float)ca.effectOffsetY,
            SafeMath.SafeNumberToFloat(unit.z_SN));
        effect.Excute();
    }
}
