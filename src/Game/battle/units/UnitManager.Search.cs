public partial class UnitManager
{
    private readonly List<Unit> _rtEmptyList = [];
    private List<List<Unit>> _rtList = null!;

    /// <summary>The distance that counts for who is nearest: along the lane, and aside.</summary>
    public static long CountDistance(Unit one, Unit other) =>
        Math.Abs(one.x_SN - other.x_SN) + Math.Abs(one.z_SN - other.z_SN) * (int)GameSetting.Instance.findTargetZOffset;

    /// <summary>The living units of a side's bit, first one first. The list changes with them.</summary>
    public List<Unit> GetUnitList(int selfMask)
    {
        _rtEmptyList.Clear();
        return _living.Of(selfMask) ?? _rtEmptyList;
    }

    /// <summary>The lists of all sides in the mask. The next call fills the same list anew.</summary>
    public List<List<Unit>> GetUnitListByHitMask(int hitMask)
    {
        _rtList.Clear();
        for (var side = 0; side < _living.All.Length; side++)
            if ((hitMask & 1 << side) > 0)
                _rtList.Add(_living.All[side]);
        return _rtList;
    }

    /// <summary>The first living unit of the player's side with a record.</summary>
    public Unit? GetSpecifiedUnit(int id) => GetUnit((int)Enum_Unit.SelfMask.Team1, id);

    public Unit? GetUnit(int selfMask, int id) => _living.Of(selfMask)!.Find(unit => unit.ca.id == id);

    public Unit? GetUnitByTag(int selfMask, List<UnitTagFVO>? tagList) => _living.Of(selfMask)!.Find(unit => unit.TagFilter(tagList, "Or"));

    /// <summary>The first with a record who has fallen and lies on the field.</summary>
    public Unit? GetDeadUnit(int selfMask, int id) => FindLying(selfMask, record => record.id == id);

    public Unit? GetDeadUnitbyTag(int selfMask, List<UnitTagFVO>? tagList) => FindLying(selfMask, record => record.HasTags(tagList, "Or"));

    /// <summary>Whether somebody of a side has fallen, be they gone by now or not: with a record, or without one with a tag.</summary>
    internal bool HasFallen(int selfMask, int id, List<UnitTagFVO> tagList) =>
        _dead.Of(selfMask)!.Exists(fallen => id > 0 ? fallen.Record.id == id : fallen.Record.HasTags(tagList, "Or"));

    private Unit? FindLying(int selfMask, Predicate<UnitCA> fits)
    {
        foreach (var (record, unit) in _dead.Of(selfMask)!)
            if (fits(record) && unit.Product is { } lying)
                return lying;
        return null;
    }
}
