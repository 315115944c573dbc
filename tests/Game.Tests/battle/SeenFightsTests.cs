using Fights;
using Plume;

namespace Game.Tests.battle;

public sealed class SeenFightsTests : StartedGameTest
{
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void A_fight_with_lessons_and_much_aiming_repeats_without_a_screen(int seed, bool isLevelFinished)
    {
        Lua("PlayerData.Enter('')");
        var crew = Enumerable.Range(10000001, 5).Select(id => Replay.UnitInfo.Plain(id, 3, 0, 0) with { card1Num = -1, card2Num = -1, card3Num = -1 });
        var seen = new SeenFight(seed).Fight(new Replay { levelId = 20100001, randomSeed = seed, playerLv = 3, isLevelFinished = isLevelFinished, unitInfoListTeam1 = [.. crew] });
        AssertNothingFailed();
        CBus.Instance.InitParams();
        CBus.Instance.Destroy();
        GameLoop.Reset();
        Assert.Null(seen.DiffersFrom(new QuietFights().Repeat(seen)));
    }

    [Fact]
    public void A_level_without_music_and_with_nothing_to_guard_comes_to_its_result()
    {
        Lua($"PlayerData.Enter('') {Experienced}local level = GetCA(20100001) level.mod, level.bgmId = '防守关卡', -1 Battles.Start(20100001)");
        GameLoop.RunFor(4);
        Partner.Manager<LevelManager>().GameOver(true, true);
        GameLoop.RunFor(2);
        Assert.True(Panels.IsPanelOpened("UI/BattleResult/BattleResult"));
        AssertNothingFailed();
    }

    [Fact]
    public void While_the_camera_turns_to_the_winners_they_and_the_train_and_its_light_stay_on_their_ground()
    {
        Lua($"PlayerData.Enter('') {Experienced}Battles.Start(20100007)");
        GameLoop.RunFor(6);
        var lit = World.FindAll<LampLit>().First(static lit => lit.Owner.Parent!.Name == "Near").Owner;
        var (crew, train, light) = (Steps(), Ground(World.Find("Beam")!.Position), Light());
        Partner.Manager<BattleControlManager>().ChangeState(BattleControlManager.State.Victory);
        for (var tenths = 0; tenths < 26; tenths++)
        {
            GameLoop.RunFor(0.1);
            Assert.All(Steps().Zip(crew), static step => Assert.Equal(step.Second, step.First, 0.8f));
            Assert.Equal(train, Ground(World.Find("Beam")!.Position), 0.02f);
            Assert.Equal(light, Light(), 0.02f);
        }
        Assert.Equal(337, Camera.Main!.Owner.EulerAngles.y, 0.5f);

        // How far each of the crew is from the ground below him on the picture, which was painted for a single view
        float[] Steps() => [.. Crew.Select(unit => Ground(Foot(unit)) - Foot(unit).x)];

        float Light() => lit.Get<SceneryRow>()!.Copies[0].Values.GetMatrix("_SoftMask_PosWSToMask").Translation.X - lit.Parent!.ToLocalPoint(Vector3.Zero).x;

        float Ground(Vector3 place)
        {
            var (eye, foot) = (lit.Parent!.ToLocalPoint(Camera.Main!.Owner.Position), lit.Parent.ToLocalPoint(place));
            return eye.x + (foot.x - eye.x) * eye.z / (eye.z - foot.z);
        }
    }

    [Fact]
    public void When_the_lamp_goes_out_the_yard_is_dark_until_the_result()
    {
        Lua($"PlayerData.Enter('') {Experienced}PlayerData.See(GetCA(20100101).paragraphId) Battles.Start(20100101)");
        GameLoop.RunFor(8);
        Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team1).Single(static unit => unit.ca.idCN == "大灯").Dead();
        Assert.Equal((false, 0), Light(1.2));
        Assert.Equal((true, 1), Light(3));
        AssertNothingFailed();

        static (bool, float) Light(double seconds)
        {
            GameLoop.RunFor(seconds);
            return (Partner.Manager<LevelManager>().IsGameOver, World.FindAll<LampLit>().Select(static lit => lit.Owner.Get<SceneryRow>()!.Copies[0].Color.a).Distinct().Single());
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void On_the_way_to_the_next_fight_all_are_in_the_picture_although_one_sets_out_late(int late)
    {
        Lua($"PlayerData.Enter('') {Experienced}Battles.Start(20100007)");
        GameLoop.RunFor(6);
        foreach (var foe in Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team2).ToArray())
            foe.Dead();
        var battle = Partner.Manager<BattleControlManager>();
        while (battle.currentState != BattleControlManager.State.Move)
            GameLoop.RunFor(0.1);
        var start = Crew[late].x_SN;
        for (var tenths = 0; battle.currentState == BattleControlManager.State.Move; tenths++)
        {
            if (tenths < 18)
                Crew[late].x_SN = start;
            GameLoop.RunFor(0.1);
            Assert.All(Crew, static unit => Assert.InRange(Camera.Main!.WorldToScreen(Foot(unit)).x, 0, Screen.Width));
        }
    }

    [Fact]
    public void The_engine_has_the_players_plough_in_a_fight_and_the_coaches_their_paint()
    {
        Lua($"PlayerData.Enter('Quill') {Experienced}PlayerData.ServerData.plough = 0 Works.Wear(GetCA(70500022)) Battles.Start(20100007)");
        GameLoop.RunFor(4);
        Assert.Equal("True mail_rowan lamp_room_body", Seen());
        Lua("Travel('Main', 'Pinewatch', 'Saltlamp')");
        GameLoop.RunFor(4);
        Lua($"PlayerData.Enter('Hazel') {Experienced}Battles.Start(20100007)");
        GameLoop.RunFor(4);
        Assert.Equal("False mail_body lamp_room_body", Seen());
        AssertNothingFailed();

        static string Seen() =>
            $"{World.Find("EnginePlough")!.Children[0].Active} {string.Join(' ', World.FindAll<MapImg>().Select(static side => side.Owner.Get<SpriteRenderer>()!.Sprite!.Name))}";
    }

    private static List<Player> Crew => Partner.Manager<BattleControlManager>().GetTeamData(1)!.roleList;

    private static Vector3 Foot(Player unit) => new(unit.x_SN / 10000f, 0, unit.z_SN / 10000f);
}
