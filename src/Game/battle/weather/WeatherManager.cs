/// <summary>
/// The battle's weather, an optional second one, and the zones on the ground. Their buffs depend on battle frames only;
/// their visuals never affect the battle.
/// </summary>
public partial class WeatherManager : ManagerBase
{
    private static BattleControlManager Battle => Partner.Manager<BattleControlManager>();
    private static EventManager Events => Partner.Manager<EventManager>();
    private static LevelManager Levels => Partner.Manager<LevelManager>();
    private static UnitManager Units => Partner.Manager<UnitManager>();
    private static BuffFactory Buffs => Partner.Factory<BuffFactory>();
    private static SnapshotFactory Snapshots => Partner.Factory<SnapshotFactory>();

    /// <summary>The zones in the order of their creation.</summary>
    public List<EnvironmentBase> envList = null!;

    private readonly WeatherLayer _first = new();
    private readonly WeatherLayer _second = new();

    private Unit? _sysUnit;

    public bool defaultWeatherRunning => _first.IsDefault;

    public bool defaultSecondWeatherRunning => _second.IsDefault;

    public override void Init()
    {
        base.Init();
        envList = [];
        buffSystem = new BuffSystem(this);
        property = new Property();
    }

    public override void InitParams()
    {
        base.InitParams();
        _first.Reset();
        _second.Reset();
        OEF.Instance.Add(this, Update);
    }

    public override void Clear()
    {
        base.Clear();
        _sysUnit?.Recycle();
        _sysUnit = null;
        Drop(_first);
        Drop(_second);
        property.InitParams();
        buffSystem.Clear();
        RemoveAllEnv();
    }

    /// <summary>Runs one battle frame, before the units are updated.</summary>
    public virtual void Update()
    {
        if (!Battle.Steps.IsMoving)
            return;
        _sysUnit ??= SystemUnit.Make(Enum_Unit.Side.TeamSys);
        UpdateZones();
        if (CountDown(_first) || CountDown(_second))
            return;
        Apply(_first);
        Apply(_second);
    }

    /// <summary>Lists the values that affect the battle: the weathers, their remaining time, and the zones.</summary>
    internal void Tell(Action<string, long> add)
    {
        foreach (var layer in (WeatherLayer[])[_first, _second])
        {
            add("weather", layer.Weather?.ca.id ?? 0);
            add("frames that the weather stays", layer.IsDefault ? -1 : layer.FramesLeft);
            add("frames since the weather's buff", layer.FramesSinceBuff);
        }
        foreach (var zone in envList)
        {
            add("zone", zone.ca.id);
            add("place of the zone", zone.x_SN);
            add("frames until the zone's buff", zone.intervalIndex);
            add("frames that the zone stays", zone.durationIndex);
        }
    }

    // When an imposed weather ends, the default one returns, and the weathers give no buffs in that frame.
    private bool CountDown(WeatherLayer layer)
    {
        if (layer.IsDefault)
            return false;
        if (layer.FramesLeft-- > 0)
            return false;
        // Set first, since a buff may answer the change by imposing another weather.
        layer.IsDefault = true;
        if (layer.Default is { } usual)
            Change(layer, usual.Id, usual.Level);
        else
            Stop(layer);
        return true;
    }

    private void Apply(WeatherLayer layer)
    {
        if (layer.Weather is { } weather && ++layer.FramesSinceBuff > weather.ca.intervalFrame)
            AddBuffToUnit(weather.ca.buffId.id, weather.ca.isSkill, 0, -1, null, true, true, true, layer, weather.ca.id);
    }

    private void AddBuffToUnit(
        int buffId, bool isSkill, long xSN, long radiusSN, Snapshot? source, bool isToTeam1, bool isToTeam2, bool isToTeam3, WeatherLayer layer, int weatherId = 0)
    {
        if (buffId < 1 || (source ?? _sysUnit?.property.snapshot) is not { } values)
            return;
        var snapshot = Snapshots.NewSnapshot();
        snapshot.Clone(values, true);
        snapshot.actionData ??= Snapshots.NewActionData();
        layer.FramesSinceBuff = 0;
        if (isToTeam1)
            AddBuffTo(Enum_Unit.SelfMask.Team1, buffId, isSkill, xSN, radiusSN, snapshot, weatherId);
        if (isToTeam2)
            AddBuffTo(Enum_Unit.SelfMask.Team2, buffId, isSkill, xSN, radiusSN, snapshot, weatherId);
        if (isToTeam3)
            AddBuffTo(Enum_Unit.SelfMask.Team3, buffId, isSkill, xSN, radiusSN, snapshot, weatherId);
        snapshot.Recycle();
    }

    // By index, since a buff may add units to the list or remove them.
    private void AddBuffTo(Enum_Unit.SelfMask side, int buffId, bool isSkill, long xSN, long radiusSN, Snapshot snapshot, int weatherId)
    {
        var units = Units.GetUnitList((int)side);
        for (var index = 0; index < units.Count; index++)
        {
            var unit = units[index];
            if (radiusSN >= 0 && Math.Abs(unit.x_SN - xSN) >= radiusSN || weatherId > 0 && Resists(unit, weatherId))
                continue;
            if (Buffs.Produce(buffId, _sysUnit, snapshot, null, unit, unit.GetHitPoint(), isSkill, -1, -1) is { } buff)
                unit.AddBuff(buff);
        }
    }

    private static bool Resists(Unit unit, int weatherId)
    {
        foreach (BuffSpecialWeatherResistance buff in unit.buffSystem.All("WeatherResistance"))
            if (buff.ca.weatherId.id == weatherId)
                return true;
        return false;
    }
}
