namespace Game.Tests.battle;

/// <summary>Levels and chapters outside a battle.</summary>
public sealed class LevelsOnTheMapTests : StartedGameTest
{
    [Fact]
    public void A_level_of_the_map_asks_who_goes()
    {
        Lua("PlayerData.Enter('') PlayerData.SetGuide(99) Travel('Main', 'Saltlamp', 'Saltlamp')");
        GameLoop.RunFor(4);
        const int Endless = 20100103;
        Partner.Manager<R.MapEvent.MapSessionManager>().ApplyProduct(Endless, null, null, null, null);
        GameLoop.RunFor(1);
        Assert.True(Panels.IsPanelOpened("UI/Squads/Squads"));
        // It would also count what happens in the fight that follows.
        Assert.False(Partner.Manager<EventManager>().HasListeners(Enum_Event.OnBuffTrigger));
        AssertNothingFailed();
    }

    [Fact]
    public void Who_asks_for_a_panel_that_isnt_there_hears_it()
    {
        Exception? heard = null;
        Level.OpenPanel(Partner.Factory<LevelFactory>().Produce(20100003)!, "UI/Nowhere", "", (_, failure) => heard = failure);
        Assert.Contains("UI/Nowhere", heard!.Message);
    }

    [Fact]
    public void The_foes_of_a_wave_stand_clear_of_each_other()
    {
        var waves = Partner.Factory<EnemyWaveFactory>();
        var heaps = new List<string>();
        foreach (var id in waves.GetFactoryData().idCN2IdDic.Values)
        {
            var foes = waves.GetCA<EnemyWaveCA>(id)!.enemyList.Where(static row => row.id.id > 0).Select(static row => new Place(row)).ToList();
            heaps.AddRange(from one in foes from other in foes.TakeWhile(foe => foe != one) where one.IsIn(other) select $"{waves.GetCA(id, false)!.idCN}: {one.Name} and {other.Name}");
        }
        Assert.True(heaps.Count == 0, string.Join("; ", heaps));
    }

    /// <summary>Where a foe fights, how far it reaches to its sides, and how high it is, in units.</summary>
    private sealed class Place
    {
        // How far before the middle the crew's first stands, and the depth at which one row stands clear of the next.
        private const double First = 0.8, Row = 2, Room = 1.05;

        private readonly double _x, _z, _half, _bottom, _top;

        public Place(EnemyListFVO row)
        {
            var foe = row.id.GetCA<UnitCA>()!;
            var controller = (row.controllerId.id > 0 ? row.controllerId : foe.controllerId).GetCA<ControllerBaseCA>()!;
            // Who never attacks stays where it is.
            var distance = controller.actionList is [var attack, ..] ? attack.actionID.GetCA<UnitActionCA>()!.distance_SN : row.x_SN;
            Name = foe.idCN;
            (_x, _z) = (Math.Min(row.x_SN / 10000d, First + distance / 10000d), row.z_SN / 10000d);
            var (middle, high) = ((foe.hitAreaY_SN + (foe.isFly ? foe.originFlyYSN : 0)) / 10000d, foe.hitAreaHalfHeight_SN / 10000d);
            (_half, _bottom, _top) = (foe.hitAreaHalfWidth_SN / 10000d, middle - high, middle + high);
        }

        public string Name { get; }

        public bool IsIn(Place other) => Math.Abs(_x - other._x) < (_half + other._half) * Room && Math.Abs(_z - other._z) < Row && _bottom < other._top && other._bottom < _top;
    }

    [Fact]
    public void The_sea_on_the_map_ends_at_its_coast()
    {
        Lua("PlayerData.Enter('') PlayerData.SetGuide(99) Travel('Main', 'Saltlamp', 'Saltlamp')");
        GameLoop.RunFor(4);
        Panels.GetPanel("UI/MainUI/MainUI")!.Owner.GetAllBelow<Plume.UIBtn>().First(button => button.Owner.Name == "Btn_Battle").BtnClick();
        GameLoop.RunFor(2);
        var sea = World.FindFirst<PolygonExtention>()!;
        var camera = World.FindAll<Camera>().First(camera => camera.Owner.Name == "WorldCamera");
        bool IsSea(float x, float y) => camera.WorldToScreen(sea.Owner.ToWorldPoint(new(x, y, 0))) is var seen && sea.IsRaycastLocationValid(new(seen.x, seen.y));
        Assert.Equal((true, true, false), (IsSea(-900, 0), IsSea(-570, 40), IsSea(-570, -180)));
        AssertNothingFailed();
    }
}
