/// <summary>Makes the units of a battle, knows those of each side, and chooses among them.</summary>
public class UnitManager : ManagerBase
{
    private readonly List<Unit> _rtEmptyList = [];
    private readonly List<List<Unit>> _rtList = [];

    public Unit CreateUnit(int id, Enum_Unit.Side side, long x_SN, long y_SN, long z_SN, int controllerId) => null!;

    public Unit CreatePlayer(
        Replay.UnitInfo unitInfo, Enum_Unit.Side side, long x_SN, long y_SN, long z_SN, long atkRateSN, long defRateSN, long hpRateSN, int controllerId, bool isAddToTeam) => null!;

    public void RegUnit(Unit unit) { }

    public void UnregUnit(Unit unit) { }

    public List<Unit> GetUnitList(int selfMask) => _rtEmptyList;

    public Unit? GetSpecifiedUnit(int id) => null;

    public Unit? GetUnit(int selfMask, int id) => null;

    public Unit? GetUnitByTag(int selfMask, List<UnitTagFVO>? tagList) => null;

    public Unit? GetDeadUnit(int selfMask, int id) => null;

    public Unit? GetDeadUnitbyTag(int selfMask, List<UnitTagFVO>? tagList) => null;

    public List<List<Unit>> GetUnitListByHitMask(int hitMask) => _rtList;

    public void GetTargetList(
        List<Unit> allTargetList, List<Unit> resultList, int targetCount, string condition, string attType, string numberType, long numberSN, List<UnitTagFVO>? tagList,
        int buffId, string buffJudgeType, int buffLevel, int buffTypeId, string filterStance, string filterPos, long tX_SN, Unit? owner, bool isAimSelf, bool isRandom, string compareType) { }

    public void SetUnitSelected(Unit unit, Enum_Unit.ViewStatus viewStatus) { }

    public void ClearUnitSelected() { }

    public void CheckIsGameOver() { }

    public void SetUnitViewRotation(float x, float y, float z) { }
}
