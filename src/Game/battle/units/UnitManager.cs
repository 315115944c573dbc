/// <summary>Creates the units of a battle, lists them by side, searches them, and detects when a side has fallen.</summary>
public partial class UnitManager : ManagerBase
{
    private static LevelManager Levels => Partner.Manager<LevelManager>();
    private static BattleControlManager Battle => Partner.Manager<BattleControlManager>();
    private static EventManager Events => Partner.Manager<EventManager>();
    private static UnitFactory UnitFactory => Partner.Factory<UnitFactory>();
    private static ControllerFactory Controllers => Partner.Factory<ControllerFactory>();

    private UnitSides _living = null!;
    private UnitSides _dead = null!;
    private List<Unit> _selectList = null!;

    // The end of the fight against the current wave has been handled.
    private bool _isLastTeam2Null;

    /// <summary>Only summoned units are left on the player's side. The battle ends once the last of the others lies still.</summary>
    internal bool HasCrewFallen => !_living.Of((int)Enum_Unit.SelfMask.Team1)!.Exists(static unit => unit.isAlive && unit is not Summon);

    internal bool HaveFoesFallen => !_living.Of((int)Enum_Unit.SelfMask.Team2)!.Exists(static unit => unit.isAlive);

    public override void Init()
    {
        base.Init();
        _living = new UnitSides();
        _dead = new UnitSides();
        _selectList = [];
        _rtList = [];
        _tempTargetList = [];
    }

    public override void Clear()
    {
        base.Clear();
        _living.Clear();
        _dead.Clear();
        _selectList.Clear();
        _rtList.Clear();
        _tempTargetList.Clear();
        _isLastTeam2Null = false;
    }

    /// <summary>Creates a unit at a position. A controller id above 0 overrides the record's.</summary>
    public Unit CreateUnit(int id, Enum_Unit.Side side, long x_SN, long y_SN, long z_SN, int controllerId)
    {
        var unit = (Unit)UnitFactory.Produce(id)!;
        unit.Side = unit.ca.isNeutral ? Enum_Unit.Side.Team3 : side;
        if (unit.ca.isFly)
            y_SN = unit.ca.originFlyYSN + (unit.ca.randomOffsetFlyYSN > 0 ? SafeMath.Multiplication(SafeMath.RandomSN(), unit.ca.randomOffsetFlyYSN) : 0);
        var direction = unit.Side == Enum_Unit.Side.Team2 ? Enum_Unit.Direction.left : Enum_Unit.Direction.right;
        unit.SetCoordinate(x_SN, y_SN, z_SN + GameSetting.Instance.roleOffsetZ_SN, direction);
        unit.UpdateHitRect();
        RegUnit(unit);
        if (controllerId > 0)
            unit.SetController((AIController)Controllers.Produce(controllerId)!);
        unit.AddPassiveSkill();
        return unit;
    }

    /// <summary>Creates a unit from its replay data.</summary>
    public Unit CreatePlayer(
        Replay.UnitInfo unitInfo, Enum_Unit.Side side, long x_SN, long y_SN, long z_SN, long atkRateSN, long defRateSN, long hpRateSN, int controllerId, bool isAddToTeam)
    {
        var unit = CreateUnit(unitInfo.id, side, x_SN, y_SN, z_SN, controllerId);
        unit.fromUnitInfo = unitInfo;
        if (unitInfo.unitViewId > 0)
            unit.SetSkin(unitInfo.unitViewId);
        unit.lv = unitInfo.lv;
        if (unit is Player player)
        {
            if (isAddToTeam)
                Battle.AddRole(player, side);
            player.InitPlayer(unitInfo);
        }
        unit.SetPowerRate(atkRateSN, defRateSN, hpRateSN);
        return unit;
    }

    /// <summary>Adds a unit to the living ones of its side.</summary>
    public void RegUnit(Unit unit)
    {
        // A unit that is revived before its death was handled is still in the list.
        if (_living.Of(unit.selfMask) is { } living && !living.Contains(unit))
            living.Add(unit);
        if (unit.Side == Enum_Unit.Side.Team2)
            _isLastTeam2Null = false;
        // The unit may have belonged to another side when it died.
        foreach (var side in _dead.All)
            side.Remove(unit);
        Events.Broadcast(Enum_Event.OnChangeUnitCount);
    }

    /// <summary>Moves a unit to the dead ones of its side.</summary>
    public void UnregUnit(Unit unit)
    {
        // Death and recycling both call this; the second call changes nothing.
        if (_living.Of(unit.selfMask)?.Remove(unit) != true)
            return;
        _dead.Of(unit.selfMask)!.Add(unit);
        if (Levels.IsGameOver)
            return;
        Events.Broadcast(Enum_Event.OnChangeUnitCount);
        Events.Broadcast(Enum_Event.UnregUnit, unit);
    }

    /// <summary>Ends the battle when the crew has fallen, and the fight when no foe is left.</summary>
    public void CheckIsGameOver()
    {
        if (Levels.IsGameOver || CBus.Instance.IsDestroying)
            return;
        if (HasCrewFallen)
            Levels.GameOver(false, true);
        else if (!_isLastTeam2Null && _living.Of((int)Enum_Unit.SelfMask.Team2)!.Count == 0)
        {
            _isLastTeam2Null = true;
            Battle.ChangeState(BattleControlManager.State.FightEnd);
        }
    }

    /// <summary>Marks a unit as a possible target of the aimed card.</summary>
    public void SetUnitSelected(Unit unit, Enum_Unit.ViewStatus viewStatus)
    {
        _selectList.Add(unit);
        unit.ChangeViewStatus(viewStatus);
    }

    public void ClearUnitSelected()
    {
        for (var index = _selectList.Count - 1; index >= 0; index--)
            _selectList[index].ChangeViewStatus(Enum_Unit.ViewStatus.Normal);
        _selectList.Clear();
    }

    /// <summary>Rotates all views with the camera.</summary>
    public void SetUnitViewRotation(float x, float y, float z)
    {
        foreach (var side in _living.All)
            foreach (var unit in side)
                unit.view?.SetRotation(x, y, z);
    }
}
