public partial class UnitManager
{
    private readonly List<Unit> _rtEmptyList = [];
    private List<List<Unit>> _rtList = null!;

    /// <summary>The distance by which the nearest unit is found: along the lane, plus the weighted difference in depth.</summary>
    public static long CountDistance(Unit unit, Unit other) =>
        Math.Abs(unit.x_SN - other.x_SN) + Math.Abs(unit.z_SN - other.z_SN) * (int)GameSetting.Instance.findTargetZOffset;

    /// <summary>The living units of a side, in the order of their creation. Not a copy, so the list changes as units are created and die.</summary>
    public List<Unit> GetUnitList(int selfMask)
    {
        _rtEmptyList.Clear();
        return _living.Of(selfMask) ?? _rtEmptyList;
    }

    /// <summary>The lists of all sides in the mask. The next call reuses the returned list.</summary>
    public List<List<Unit>> GetUnitListByHitMask(int hitMask)
    {
        _rtList.Clear();
        for (var side = 0; side < _living.All.Length; side++)
            if ((hitMask & 1 << side) > 0)
                _rtList.Add(_living.All[side]);
        return _rtList;
    }

    /// <summary>The first living unit of the player's side with the given record.</summary>
    public Unit? GetSpecifiedUnit(int id) => GetUnit((int)Enum_Unit.SelfMask.Team1, id);

    public Unit? GetUnit(int selfMask, int id) => Find(_living.Of(selfMask)!, id, null);

    public Unit? GetUnitByTag(int selfMask, List<UnitTagFVO>? tagList) => Find(_living.Of(selfMask)!, null, tagList);

    public Unit? GetDeadUnit(int selfMask, int id) => Find(_dead.Of(selfMask)!, id, null);

    public Unit? GetDeadUnitbyTag(int selfMask, List<UnitTagFVO>? tagList) => Find(_dead.Of(selfMask)!, null, tagList);

    // A dead unit that can still be revived is preferred to one that has been recycled.
    private static Unit? Find(List<Unit> list, int? id, List<UnitTagFVO>? tagList)
    {
        Unit? recycled = null;
        foreach (var unit in list)
        {
            if (id is null ? !unit.TagFilter(tagList, "Or") : unit.ca.id != id)
                continue;
            if (!unit.isRecycled)
                return unit;
            recycled ??= unit;
        }
        return recycled;
    }
}
