using Plume;
using R;

namespace Game.Tests.battle;

/// <summary>Which crew goes to a fight, what it carries from one to the next, and how a chain ends.</summary>
public sealed class CrewsThatGoTests : StartedGameTest
{
    private const string Won = """{"isWin":true,"duration":60,"deadRoleList":[],"roleInfoList":{}}""";
    private const string Lost = """{"isWin":false,"duration":60,"deadRoleList":[],"roleInfoList":{}}""";
    private const string Squads = "UI/Squads/Squads", Map = "UI/InsZone/InsZone", Result = "UI/BattleResult/BattleResult";
    private const int Apology = 12300321, Complaint = 12300325;

    private static IReadOnlyList<Replay.UnitInfo> Crew => Partner.Manager<ReplayManager>().replay.unitInfoListTeam1;

    [Fact]
    public void Whoever_is_chosen_goes_and_leads()
    {
        Enter("");
        Lua("Squads.Turn(20100001, 10000003) Squads.Lead(10000002)");
        Assert.Equal([10000002, 10000001, 10000004, 10000005], Begin(20100001));
        Assert.NotNull(Lua("for _, id in ipairs { 10000001, 10000002, 10000004 } do Squads.Turn(20100001, id) end return Squads.Turn(20100001, 10000005)"));
        Assert.Equal([10000005], Begin(20100001));
        Lua("Squads.Turn(20100001, 10000003) Squads.Lead(10000003)");
        Assert.Equal([10000003, 10000005], Begin(20100001));
        // A fight that doesn't begin with the choice takes everybody along.
        Assert.Equal([10000003, 10000001, 10000002, 10000004, 10000005], Begin(20100011));
        Enter("");
        Assert.Equal(5, Begin(20100001).Count);
        // The headlamp on the turntable takes a place.
        Assert.Equal((false, true), (Lua("return Squads.Goes(20100101, 10000005)"), Lua("return Squads.Turn(20100101, 10000005) ~= nil")));
    }

    [Fact]
    public void Whom_a_level_brings_along_cant_stay_aboard_and_comes_once()
    {
        const int bruno = 10000002, lamp = 10000201;
        Enter("");
        Lua($"Crew.Role({bruno}).lv = 17");
        // An earlier version let him work the winch.
        Lua($"PlayerData.ServerData.squad = {{ home = {{ ['{bruno}'] = true }}, fight = 20100101, leader = {bruno} }}");
        Assert.Equal([10000001, 10000003, 10000004, lamp, bruno], Begin(20100101));
        Assert.Equal(17, Crew[^1].lv);
        CBus.Instance.ChangeScene("Main");
        GameLoop.RunFor(2);
        Lua("Squads.Open(20100101)");
        GameLoop.RunFor(1);
        // The lamp has no figure that could stand among them.
        var people = Panels.GetPanel(Squads)!.Owner.Find("StaticGrid_Crew")!.Children.Where(static each => each.Active).ToList();
        Assert.Equal(["Wren Calloway", "Ilse Marrow", "Tam Okoro", "Joan Petrel", "Bruno Hale"], people.Select(static each => each.Find("Txt_Name")!.Get<Label>()!.Text));
        Assert.Equal([true, true, true, true, false], people.Select(static each => each.Find("Btn_Lead")!.Active));
        Hand.Click(people[^1].Find("Btn_Go")!);
        GameLoop.RunFor(0.1f);
        Assert.Contains("can’t do without", Panels.GetPanel("UI/Common/Notes")!.Owner.Find("Group_Note1/Txt_Words")!.Get<Label>()!.Text);
        AssertNothingFailed();
    }

    [Fact]
    public void The_map_has_hints_for_the_newest_foes_if_the_players_own_crew_meets_them()
    {
        const int deepcutsMouth = 5, ferrow = 4;
        Enter("");
        Lua("PlayerData.SetProperty { levels = '20100001,20100007,20100003,20100004,20100005,20100006' }");
        Lua("for _, page in ipairs(Records('LogFactory')) do if page.mod == Log.kinds.Foes then Log.Find(page.subjectId) end end");
        CBus.Instance.ChangeScene("Main");
        GameLoop.RunFor(2);
        Assert.Contains("Felled, it is two", Hints(20200001, deepcutsMouth));
        Assert.Equal("Mote, Hound, Bellman, Mire", Hints(20200002, ferrow));
        AssertNothingFailed();

        static string Hints(int chapter, int level)
        {
            Lua($"Chapters.Open({chapter}) Chapters.onChosen({level}, true)");
            return Panels.GetPanel(Map)!.Owner.Find("Group_Page/Txt_FoeNames")!.Get<Label>()!.Text;
        }
    }

    [Fact]
    public void A_chain_begins_with_its_first_fight_by_day_too()
    {
        Enter("");
        CBus.Instance.ChangeScene("Main");
        GameLoop.RunFor(2);
        Lua("PlayerData.SetProperty { levels = '20100101,20100102,20100103,20100104' } GetCA(20200002).isNight = false Chapters.Open(20200002) Chapters.onChosen(5, true)");
        GameLoop.RunFor(1);
        Hand.Click(Panels.GetPanel(Map)!.Owner.Find("Group_Page/Btn_Fight")!);
        GameLoop.RunFor(1);
        Assert.True(Panels.IsPanelOpened(Squads));
        AssertNothingFailed();
    }

    [Fact]
    public void A_fight_without_letters_after_it_leads_to_the_next_one()
    {
        Enter("");
        Lua("chain = GetCA(21000001) chain.levelChainList[1].buffListId = -1 Chains.Way(chain).won = 1");
        Assert.Null(Lua("return Chains.Offer(chain)"));
        Assert.Equal("Go on", Lua("Battles.level, Battles.result = chain.levelChainList[1].levelId, { isWin = true } return Battles.WayBack()"));
        Assert.Equal(true, Lua("Chains.Way(chain).won = 2 return Chains.Offer(chain) == GetCA(chain.levelChainList[2].buffListId).giftList"));
        Assert.Null(Lua($"Chains.Choose(chain, {Apology}) return Chains.Offer(chain)"));
    }

    [Fact]
    public void The_first_lamp_comes_before_the_siding()
    {
        Enter("");
        CBus.Instance.ChangeScene("Main");
        GameLoop.RunFor(2);
        Lua("_, ways = Notices.WithLinks('<a href=siding>siding</a>', function() end) ways[1]()");
        Assert.Equal((false, true), (Panels.IsPanelOpened(Squads), Panels.IsPanelOpened(Map)));
        Lua("PlayerData.SetProperty { levels = '20100001' } ways[1]()");
        Assert.True(Panels.IsPanelOpened(Squads));
        AssertNothingFailed();
    }

    [Fact]
    public void Somebody_elses_crew_fights_alone_and_ours_learn_from_it()
    {
        Enter("");
        Assert.Equal([10000302, 10000301, 10000303], Begin(20100104));
        Assert.All(Crew, static one => Assert.Equal(20, one.lv));
        Assert.True((bool)Lua($"before = Crew.Role(10000004).lv Battles.Finish('{Won}') return Crew.Role(10000004).lv > before")!);
        AssertNothingFailed();
    }

    [Fact]
    public void A_letter_goes_along_to_the_end_of_the_bridge()
    {
        Enter("");
        Assert.Equal(20100106L, Next());
        Begin(20100106);
        Lua($"Battles.Finish('{Won}')");
        Assert.Equal(20100107L, Next());
        Lua($"Chains.Choose(GetCA(21000001), {Apology}) Crew.Wear(10000002, 1, nil)");
        Begin(20100107);
        Assert.All(Crew, static one => Assert.True(one.equip1Id > 0 && one.e1s1Id == Apology));
        // A defeat, or a break until another day, keeps the letters and the place in the chain.
        Lua($"Battles.Finish('{Lost}')");
        Assert.Equal(20100107L, Next());
        Begin(20100107);
        Lua($"Battles.Finish('{Won}') Chains.Choose(GetCA(21000001), {Complaint})");
        Begin(20100105);
        Assert.All(Crew, static one => Assert.Equal((Apology, Complaint), (one.e1s1Id, one.e1s2Id)));
        // After the last fight the chain starts again, and its letters don't count in other fights.
        Lua($"Battles.Finish('{Won}')");
        Assert.Equal(20100106L, Next());
        Lua("Battles.LeaveOtherwise()");
        Assert.Equal(20100106L, Lua("return Battles.level"));
        Begin(20100001);
        Assert.All(Crew, static one => Assert.Equal(-1, one.e1s1Id));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("", false)]
    [InlineData("Squads.Turn(20100101, 10000001) Squads.Turn(20100101, 10000003)", true)]
    public void Free_places_can_be_filled_before_a_lost_fight_is_repeated(string choice, bool isAsked)
    {
        Enter("");
        Lua(choice);
        Begin(20100101);
        GameLoop.RunFor(6);
        Lua($"Battles.Finish('{Lost}')");
        GameLoop.RunFor(1);
        Lua("Battles.LeaveOtherwise()");
        Assert.Equal(isAsked, Panels.IsPanelOpened(Squads));
        AssertNothingFailed();
    }

    [Fact]
    public void Escape_leads_from_the_bridge_to_the_train()
    {
        Enter("");
        foreach (var (level, way) in new[] { (20100106, "Btn_Again"), (20100001, "Btn_Home") })
        {
            Begin(level);
            GameLoop.RunFor(6);
            Lua($"PlayerData.See(GetCA({level}).afterParagraphId) Battles.Finish('{Won}')");
            GameLoop.RunFor(1);
            var paper = Panels.GetPanel(Result)!.Owner.Find("Group_Paper")!;
            Assert.Equal(way, Assert.Single(paper.GetAllBelow<WayOut>(), static each => each.Enabled).Owner.Name);
        }
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_fight_against_time_tells_how_long_was_missing_unless_the_player_left(bool hasLeft)
    {
        Enter("");
        Begin(20100103);
        GameLoop.RunFor(6);
        Lua($"result = Json.decode('{Lost}') result.duration, result.isExitBattle = 114, {(hasLeft ? "true" : "false")} Battles.Finish(Json.encode(result))");
        GameLoop.RunFor(1);
        var words = Panels.GetPanel(Result)!.Owner.Find("Group_Paper/Txt_Words")!.Get<Label>()!.Text;
        Assert.Equal((true, !hasLeft), (words.Contains("1:54"), words.Contains("0:36")));
        Assert.Equal(hasLeft, Lua("return Battles.gain.exp == 0"));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(0.3, true)]
    public void It_was_close_only_if_the_boss_was_nearly_beaten(double share, bool wasClose)
    {
        Enter("");
        Lua(Experienced);
        Begin(20100006);
        GameLoop.RunFor(6);
        static List<Unit> Foes() => Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team2);
        for (var tenths = 0; Foes() is not [{ ca.isBoss: true }]; tenths++)
        {
            Assert.True(tenths < 600, "He is never alone.");
            foreach (var foe in Foes().FindAll(static foe => !foe.ca.isBoss))
                foe.Dead();
            GameLoop.RunFor(0.1f);
        }
        var boss = Foes()[0].property;
        boss.SetAttributeBase((long)(boss.GetValueSN("HpMax") * share), "CurrentHp", "Number");
        Lua($"Battles.Finish('{Lost}')");
        GameLoop.RunFor(1);
        Assert.Equal(wasClose, Panels.GetPanel(Result)!.Owner.Find("Group_Paper/Txt_Words")!.Get<Label>()!.Text.Contains("So close"));
        AssertNothingFailed();
    }

    [Fact]
    public void Heals_that_nobody_needed_dont_show_in_the_result()
    {
        Enter("");
        Begin(20100001);
        GameLoop.RunFor(6);
        Lua("""Battles.Finish('{"isWin":false,"duration":60,"deadRoleList":[],"healTotal":4000,"effective_heal":1500,"roleInfoList":{"10000005":{"damage":0,"getHit":0,"heal":4000}}}')""");
        GameLoop.RunFor(1);
        Assert.Equal("1,500", Panels.GetPanel(Result)!.Owner.Find("Group_Paper/StaticGrid_Crew")!.Children[0].Find("Txt_Heal")!.Get<Label>()!.Text);
        AssertNothingFailed();
    }

    [Fact]
    public void The_bridge_is_one_night_however_many_fights_it_takes()
    {
        Enter("");
        Lua("PlayerData.ServerData.errand = { id = 80100006, num = 0 }");
        foreach (var (level, nights) in new[] { (20100106, 0), (20100107, 0), (20100105, 1) })
        {
            Begin(level);
            Lua($"PlayerData.See(GetCA({level}).afterParagraphId) Battles.Finish('{Won}')");
            Assert.Equal(nights, Convert.ToInt32(Lua("return PlayerData.ServerData.errand.num")));
        }
        AssertNothingFailed();
    }

    [Fact]
    public void A_riddle_lies_beside_the_way_and_whoever_fails_twice_hears_a_hint()
    {
        const int riddle = 20100109, pinewatch = 20100102;
        Enter("");
        Lua($"way = GetCA(20200002) for _, each in ipairs(way.stageInfoList) do if each.levelId == {riddle} then stage = each end end");
        Assert.Equal((false, false), (Lua("return Chapters.IsShown(way, stage)"), Lua("return Chapters.IsOpen(way, way.stageInfoList[2])")));
        Lua($"PlayerData.SetProperty {{ levels = '20100101,{pinewatch}' }}");
        Assert.Equal((true, 3L), (Lua("return Chapters.IsShown(way, stage)"), Lua("return Chapters.Next(way).index")));
        Lua("PlayerData.SetProperty { levels = '20100101,20100102,20100103,20100104,20100105,20100002' }");
        Assert.Equal(true, Lua("return Chapters.Next(way) == stage"));
        foreach (var hasHint in new[] { false, true })
        {
            Assert.Equal([10000311], Begin(riddle));
            Lua($"Battles.Finish('{Lost}')");
            Assert.Equal((hasHint, hasHint), (Lua($"return Battles.Hint({riddle}) ~= nil"), Panels.IsPanelOpened("UI/Dialog/Dialog")));
        }
        AssertNothingFailed();
    }

    [Fact]
    public void The_minutes_of_sand_lie_on_the_hourglass()
    {
        Enter("");
        Begin(20100109);
        SceneObject? sand = null;
        for (var tenths = 0; sand is not { Active: true }; tenths++)
        {
            Assert.True(tenths < 300, "No sand is shown.");
            GameLoop.RunFor(0.1f);
            sand = Panels.GetPanel("UI/Battle/TestLevel")?.Owner.Find("Group_Sand");
        }
        var unit = Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team2)[0];
        var glass = (UnitViewSkel)unit.view!;
        var (foot, figures) = (Camera.Main!.WorldToScreen(glass.GetTransform().Position), sand.GetAbove<Canvas>()!.ToScreen(sand.Position));
        Assert.InRange(figures.x, foot.x - 10, foot.x + 10);
        Assert.InRange(figures.y, foot.y + 40, foot.y + 120);
        Assert.Equal("20", sand.Find("Txt_Top")!.Get<Label>()!.Text);
        var levels = new List<float>();
        foreach (var minutes in new[] { 5, 15, 30, 45, 60 })
        {
            unit.property.SetAttributeBase(minutes * 10000, "CurrentHp", "Number");
            GameLoop.RunFor(0.1f);
            const int sandQuad = 2;
            levels.Add(glass.GetMeshRenderer()!.CopyMesh().List.Vertices.Slice(sandQuad * 4, 4).ToArray().Max(static corner => corner.Position.y));
        }
        // The more sand there is on top, the higher it reaches.
        Assert.Equal(levels.Distinct().Order(), levels);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void The_ending_comes_once_and_after_the_last_fight(bool isLast, bool comes)
    {
        Enter("");
        Begin(20100002);
        GameLoop.RunFor(6);
        Lua($"PlayerData.See(GetCA(20100002).afterParagraphId) Battles.Finish('{Won}', {(isLast ? "true" : "false")})");
        GameLoop.RunFor(1);
        Assert.Equal((comes, !comes), (Panels.IsPanelOpened("UI/Ending/Ending"), Panels.IsPanelOpened(Result)));
        AssertNothingFailed();
    }

    [Fact]
    public void The_last_fight_of_a_chapter_leads_to_the_next_one()
    {
        const int tollkeeper = 20100006;
        Enter("");
        Lua($"PlayerData.SetProperty {{ levels = '20100001,20100007,20100003,20100004,20100005' }} PlayerData.See(GetCA({tollkeeper}).afterParagraphId)");
        foreach (var isNew in new[] { true, false })
        {
            Begin(tollkeeper);
            GameLoop.RunFor(6);
            Lua($"Battles.Finish('{Won}', false)");
            GameLoop.RunFor(1);
            Assert.Equal(isNew, Panels.IsPanelOpened("UI/Ending/Ending"));
            if (isNew)
                Lua("Ending.onEnd()");
        }
        Lua("Battles.Leave()");
        GameLoop.RunFor(6);
        Assert.True(Panels.IsPanelOpened(Map));
        // Only after this fight
        Lua("Panels():GoHome() Chapters.Arrive()");
        Assert.False(Panels.IsPanelOpened(Map));
        Lua("PlayerData.ServerData.won['20100101'] = 'won'");
        Assert.Null(Lua($"return Chapters.After({tollkeeper})"));
        AssertNothingFailed();
    }

    private static void Enter(string name) => Lua($"PlayerData.Enter('{name}') PlayerData.SetGuide(99)");

    private static object? Next() => Lua("return Chains.Next(20100105)");

    private static List<int> Begin(int level)
    {
        Lua($"PlayerData.See(GetCA({level}).paragraphId) Battles.Start({level})");
        return [.. Crew.Select(static one => one.id)];
    }
}
