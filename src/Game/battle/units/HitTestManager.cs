/// <summary>Hit tests: finds the units whose hitbox overlaps a rectangle.</summary>
public class HitTestManager : ManagerBase
{
    private static UnitManager Units => Partner.Manager<UnitManager>();

    private List<Unit> _hitTargetList = null!;

    public override void Init()
    {
        base.Init();
        _hitTargetList = [];
    }

    public override void Clear()
    {
        base.Clear();
        _hitTargetList.Clear();
    }

    /// <summary>The units of the chosen sides in the rectangle, one side after the other. The next call reuses the returned list.</summary>
    public List<Unit> HitTestRectReturnAll(
        long x_SN, long y_SN, long halfWidth_SN, long halfHeight_SN, int hitMask, Enum_Unit.Side fromSide, List<Unit>? ignoreList, bool isFindTarget, bool isForceSearch)
    {
        _hitTargetList.Clear();
        foreach (var side in Units.GetUnitListByHitMask(hitMask))
            foreach (var unit in side)
                if (ignoreList?.Contains(unit) != true && unit.HitTest(x_SN, y_SN, halfWidth_SN, halfHeight_SN, fromSide, isFindTarget, isForceSearch))
                    _hitTargetList.Add(unit);
        return _hitTargetList;
    }

    public bool IsAlly(Unit unitA, Unit unitB) => unitA.selfMask == unitB.selfMask;
}
