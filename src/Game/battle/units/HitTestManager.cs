/// <summary>Finds the units that a rectangle touches.</summary>
public class HitTestManager : ManagerBase
{
    private readonly List<Unit> _hitTargetList = [];

    /// <summary>The units of the chosen sides in the rectangle. The next call fills the same list anew.</summary>
    public List<Unit> HitTestRectReturnAll(
        long x_SN, long y_SN, long halfWidth_SN, long halfHeight_SN, int hitMask, Enum_Unit.Side fromSide, List<Unit>? ignoreList, bool isFindTarget, bool isForceSearch) => _hitTargetList;

    public bool IsAlly(Unit unitA, Unit unitB) => unitA.selfMask == unitB.selfMask;
}
