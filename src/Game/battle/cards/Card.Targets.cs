public partial class Card
{
    private const long HalfHeightSN = 100000;

    /// <summary>The target of the last play.</summary>
    public Unit? target;

    /// <summary>The position of the last play, relative to the owner if the card acts around it.</summary>
    public long targetXSN;

    public long targetZSN;

    private readonly List<Unit> _targetList = [];

    /// <summary>Holds only the owner, as input for the filter.</summary>
    private readonly List<Unit> _self = [];

    private protected List<Unit> TargetList => _targetList;

    /// <summary>The width of the area of effect.</summary>
    public long attackArea_SN { get; private protected set; }

    /// <summary>The card's range.</summary>
    private protected virtual long Distance_SN => ActionCA?.distance_SN ?? 0;

    private protected virtual string TargetType => ActionCA?.targetType ?? "";

    private protected virtual bool IsFiltered => ActionCA?.isUseTargetFilter == true;

    /// <summary>The record of the owner's action. Aiming reads it, so it must not draw a random number.</summary>
    private protected virtual UnitActionCA? ActionCA => _action?.ca ?? ca.actionId.GetCA<UnitActionCA>();

    /// <summary>The position of a play is relative to the owner.</summary>
    internal bool IsAroundOwner => ca.atkAreaType is "AllAlly" or "FixedArea" or "Direction" or "Self";

    public virtual void CountAttackArea()
    {
        if (ActionCA is { } action)
            SetAttackArea(action.radius_SN, action.distance_SN);
    }

    /// <summary>Finds the targets at the position to which the card is dragged, and the centre and direction of its effect.</summary>
    public List<Unit> GetTargetPositionSN(float x, float z, out long x_SN, out long z_SN, out Enum_Unit.Direction direction)
    {
        z_SN = GameSetting.Instance.battleZCenterSN + GameSetting.Instance.roleOffsetZ_SN;
        x_SN = SafeMath.FloatToSafeNumber(x);
        direction = Enum_Unit.Direction.right;
        _targetList.Clear();
        if (owner is not null)
            ChooseTargets(owner, ref x_SN, DepthOf(SafeMath.FloatToSafeNumber(z)), out direction);
        return _targetList;
    }

    /// <summary>Whether the card finds a unit when it is aimed at that unit's position.</summary>
    internal bool CanHit(Unit unit)
    {
        _targetList.Clear();
        var x_SN = unit.x_SN;
        if (owner is not null)
            ChooseTargets(owner, ref x_SN, unit.z_SN, out _);
        return _targetList.Contains(unit);
    }

    public void SetTargetList(Unit? unit)
    {
        _targetList.Clear();
        if (unit is not null)
            _targetList.Add(unit);
    }

    /// <summary>Kept for scripts; each play chooses its targets anew.</summary>
    public void SetTargetList(List<Unit>? list)
    {
        if (list == _targetList)
            return;
        _targetList.Clear();
        if (list is not null)
            _targetList.AddRange(list);
    }

    private protected void SetAttackArea(long radius_SN, long distance_SN) => attackArea_SN = ca.atkAreaType switch
    {
        "Single" or "VariableArea" or "FixedArea" or "TargetArea" => radius_SN * 2,
        "Direction" => distance_SN,
        "Self" => 1,
        _ => attackArea_SN,
    };

    private protected virtual void Filter(List<Unit> candidates, long x_SN) => Units.Choose(ActionCA!.Search, candidates, _targetList, x_SN, owner, false);

    private int GetTargetMask() => GetTargetMask(TargetType);

    private int GetTargetMask(string targetType) => TargetFilter.CountMask(targetType, owner!) ?? owner!.selfMask;

    // Recorded battles contain only the position of a play, so the targets are selected here and not by the UI.
    private void Aim(long x_SN, long offsetXSN)
    {
        _targetList.Clear();
        if (ca.atkAreaType == "Direction")
            x_SN = owner!.x_SN + (int)DirectionOf(owner, offsetXSN);
        ChooseTargets(owner!, ref x_SN, null, out _);
    }

    private long PlaceOf(Unit actor, long xSN) => IsAroundOwner ? actor.x_SN + xSN : xSN;

    private static Enum_Unit.Direction DirectionOf(Unit actor, long offsetXSN) =>
        offsetXSN == 0 ? actor.direction : offsetXSN > 0 ? Enum_Unit.Direction.right : Enum_Unit.Direction.left;

    private void ChooseTargets(Unit actor, ref long x_SN, long? z_SN, out Enum_Unit.Direction direction)
    {
        // The action, and with it the area, may have been chosen since the last call.
        CountAttackArea();
        direction = Enum_Unit.Direction.right;
        List<Unit> found;
        switch (ca.atkAreaType)
        {
            case "Direction":
                direction = x_SN < actor.x_SN ? Enum_Unit.Direction.left : Enum_Unit.Direction.right;
                x_SN = actor.x_SN + (int)direction * (attackArea_SN / 2);
                found = Find(actor, x_SN, attackArea_SN / 2);
                break;
            case "FixedArea":
                x_SN = actor.x_SN;
                found = Find(actor, x_SN, attackArea_SN / 2);
                break;
            case "Self":
                _self.Clear();
                _self.Add(actor);
                found = _self;
                break;
            case "Single":
                ChooseNearest(actor, x_SN, z_SN);
                return;
            case "TargetArea":
                ChooseNearest(actor, x_SN, z_SN);
                if (_targetList.Count == 0)
                    return;
                x_SN = _targetList[0].x_SN;
                _targetList.Clear();
                found = Find(actor, x_SN, attackArea_SN / 2);
                break;
            case "VariableArea":
                x_SN = Math.Clamp(x_SN, actor.x_SN - Distance_SN, actor.x_SN + Distance_SN);
                found = Find(actor, x_SN, attackArea_SN / 2);
                break;
            case "AllAlly":
                found = Find(actor, x_SN, 250000);
                break;
            default:
                return;
        }
        Choose(found, x_SN);
    }

    private List<Unit> Find(Unit actor, long x_SN, long halfWidthSN)
    {
        var found = HitTests.HitTestRectReturnAll(x_SN, 0, halfWidthSN, HalfHeightSN, GetTargetMask(), actor.Side, null, true, false);
        switch (TargetType)
        {
            case "Self":
                found.Clear();
                found.Add(actor);
                break;
            case "AllyExceptSelf" or "ExceptSelf":
                found.Remove(actor);
                break;
            case "EnemyExceptSelf" when target is not null:
                found.Remove(target);
                break;
        }
        return found;
    }

    private void Choose(List<Unit> candidates, long x_SN)
    {
        if (IsFiltered)
            Filter(candidates, x_SN);
        else
            _targetList.AddRange(candidates);
    }

    // The distance along the lane is weighted ten times as much as that in depth.
    private void ChooseNearest(Unit actor, long x_SN, long? z_SN)
    {
        Choose(Find(actor, x_SN, 240000), x_SN);
        Unit? nearest = null;
        var least = long.MaxValue;
        foreach (var unit in _targetList)
        {
            var away = Math.Abs(unit.x_SN - x_SN) * 10 + (z_SN is { } depth ? Math.Abs(unit.z_SN - depth) : 0);
            if (away < least)
                (nearest, least) = (unit, away);
        }
        SetTargetList(nearest);
    }

    // Converts the pointer's height above the ground's edge into a depth. An int as divisor would be a whole number, not a fixed-point one.
    private static long DepthOf(long z_SN) => SafeMath.Division(250000 - (Math.Clamp(z_SN, -70000, 180000) + 70000), -35800L);
}
