namespace Game.Tests.battle;

public sealed class BattleSceneTests : StartedGameTest
{
    private const string Begin = """
        local record = CS.CBus.Instance:GetManager("ReplayManager")
        results = {}
        record:RegBattleFinishCallback(function(result, isPrologue) results[#results + 1] = result end)
        record:InitBattle(20100001, 7, 10, true, false, 1, 0, 1, -1, 0, 0, nil, -1, 0, nil, 0, 0, 0, "")
        for id = 10000001, 10000005 do
          local role = { id, -1, 1, 1, 1, 30, 0, 0, 0 }
          for _ = 1, 3 * 14 + 3 do role[#role + 1] = -1 end
          role[#role + 1] = 1
          record:AddRole(table.unpack(role))
        end

        """;

    [Fact]
    public void Lua_sends_a_crew_into_battle_and_hears_how_it_went()
    {
        GameSetting.Instance.processSpeed = 60;
        Lua(Begin + "CS.CBus.Instance:ChangeScene('Battle')");
        RunUntil(() => Lua("return #results") is 1L or 1.0);
        Assert.Contains("\"isWin\": true", (string)Lua("return results[1]")!);
        var record = Partner.Manager<ReplayManager>().replay.Write();
        // A second request for the scene restarts the battle, whatever has paused it.
        OEF.Instance.isSysPause = true;
        Lua(Begin + "CS.CBus.Instance:ChangeScene('Battle')");
        Assert.Equal(0, Partner.Manager<BattleControlManager>().GetBattleFrame());
        RunUntil(() => Lua("return #results") is 1L or 1.0);
        Assert.Equal(record, Partner.Manager<ReplayManager>().replay.Write());
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("Battles.Start(20100001)", "Role芮恩")]
    [InlineData("Arena.Enter()", "Player(Clone)/Figure")]
    public void Whoever_fights_wears_what_the_player_has_chosen(string begin, string figure)
    {
        Lua($"PlayerData.Enter('') {Experienced}Wardrobe.Wear(1, true) {begin}");
        GameLoop.RunFor(6);
        Assert.Equal("red_scarf", World.Find(figure)!.Get<SkeletonRenderer>()!.Skeleton!.Skin?.Name);
    }

    [Fact]
    public void A_repeated_fight_is_seen_from_where_the_first_one_was()
    {
        BeginFight();
        GameLoop.RunFor(12);
        var start = Camera.Main!.Owner.Position;
        Partner.Manager<CameraManager>().SetPosition(start.x + 9, start.y, start.z, false, 0);
        GameLoop.RunFor(0.1f);
        Assert.NotEqual(start, Camera.Main.Owner.Position);
        CBus.Instance.ChangeScene("Battle");
        Assert.Equal(start, Camera.Main.Owner.Position);
    }

    [Theory]
    [InlineData(1, 0, 60000)]
    [InlineData(2, 0, 60000)]
    [InlineData(1, 6, 60000)]
    [InlineData(1, 0, -60000)]
    public void The_crew_and_the_next_foes_are_in_the_picture(int speedOnTheWay, float pauseOnTheWay, int ahead)
    {
        BeginFight();
        RunUntil(static () => Partner.ManagerOrNone<BattleControlManager>()?.currentState == BattleControlManager.State.Fight);
        var (control, units) = (Partner.Manager<BattleControlManager>(), Partner.Manager<UnitManager>());
        // Those who strike go ahead, or back to foes who have leapt over them, and the others line up behind them.
        var places = units.GetUnitList((int)Enum_Unit.SelfMask.Team1).ToDictionary(static member => member, member => member.x_SN + ahead);
        foreach (var foe in units.GetUnitList((int)Enum_Unit.SelfMask.Team2).ToArray())
            foe.Dead();
        for (; control.currentState == BattleControlManager.State.Fight; GameLoop.RunFor(1 / 60f))
            foreach (var (member, place) in places)
                member.x_SN = place;
        RunUntil(() => control.currentState == BattleControlManager.State.Move);
        // Who has played the last card sets out later.
        var late = units.GetUnitList((int)Enum_Unit.SelfMask.Team1)[0];
        for (var (place, frames) = (late.x_SN, 0); frames < 20; frames++)
        {
            GameLoop.RunFor(1 / 60f);
            late.x_SN = place;
        }
        GameLoop.RunFor(1);
        GameSetting.Instance.processSpeed = speedOnTheWay;
        OEF.Instance.isSysPause = true;
        GameLoop.RunFor(pauseOnTheWay);
        OEF.Instance.isSysPause = false;
        for (var way = 0f; control.currentState == BattleControlManager.State.Move; GameLoop.RunFor(0.1))
        {
            Assert.All(units.GetUnitList((int)Enum_Unit.SelfMask.Team1), static member => Assert.InRange(PlaceOf(member), 0, 0.85f));
            Assert.InRange(Partner.Manager<CameraManager>().GetPosition().x, way, float.MaxValue);
            way = Partner.Manager<CameraManager>().GetPosition().x;
        }
        RunUntil(() => control.currentState == BattleControlManager.State.Fight);
        Assert.InRange(PlaceOf(units.GetUnitList((int)Enum_Unit.SelfMask.Team2).MaxBy(static unit => unit.x_SN)!), 0.5f, 1);

        static float PlaceOf(Unit unit) => Camera.Main!.WorldToScreen(new(unit.x_SN / 10000f, 1, unit.z_SN / 10000f)).x / Screen.Width;
    }

    [Fact]
    public void Without_a_screen_a_battle_ends_as_it_did_on_it()
    {
        GameSetting.Instance.processSpeed = 60;
        Lua(Begin + "CS.CBus.Instance:ChangeScene('Battle')");
        RunUntil(() => Lua("return #results") is 1L or 1.0);
        var seen = WithoutNames((string)Lua("return results[1]")!);
        var record = Partner.Manager<ReplayManager>().replay.Serialize();
        CBus.Instance.Destroy();
        GameLoop.Reset();
        var unseen = "";
        var server = new VerificationServerMain();
        Partner.Manager<ReplayManager>().RegBattleFinishCallback((result, _) => unseen = WithoutNames(result));
        server.Start(record, null);
        while (unseen == "")
            server.Update();
        Assert.Equal(seen, unseen);
    }

    [Fact]
    public void Repeated_scenery_is_back_in_its_place_when_a_fight_begins_again()
    {
        var fight = Begin.Replace("20100001", "20100011") + "CS.CBus.Instance:ChangeScene('Battle')";
        Lua(fight);
        for (var frames = 0; frames < 600 && Partner.ManagerOrNone<LevelManager>()?.bg?.isLoaded != false; frames++)
            GameLoop.RunFor(0.02);
        // Its scene is still loading.
        Assert.False(Partner.Manager<LevelManager>().bg!.isLoaded);
        Lua(fight);
        RunUntil(static () => Partner.ManagerOrNone<LevelManager>()?.bg?.isLoaded == true);
        var timber = World.Find("Environment/Timber")!;
        var home = timber.LocalPosition;
        Partner.Manager<CameraManager>().SetPosition(home.x + 200, 0, 0, false, 0);
        GameLoop.RunFor(0.1);
        Assert.NotEqual(home, timber.LocalPosition);
        // The loading screen closes only once the scenery is there.
        var loading = Partner.Manager<LoadingManager>();
        loading.OpenLoading();
        Lua(fight);
        Assert.Equal((home, 0f), (timber.LocalPosition, loading.loadingPercent));
        RunUntil(() => !loading.isLoading);
    }

    // Names are in the player's language.
    private static string WithoutNames(string result) => string.Join('\n', result.Split('\n').Where(line => !line.Contains("\"name\":")));

    private static void RunUntil(Func<bool> isDone)
    {
        for (var seconds = 0; !isDone(); seconds++)
        {
            Assert.True(seconds < 60, "Nothing came of it.");
            GameLoop.RunFor(1);
        }
    }
}
