using System.Globalization;
using Plume;

namespace Game.Tests.app;

/// <summary>What the crew win, learn and wear between the fights.</summary>
public class GrowthTests : StartedGameTest
{
    private const int Level = 20100001, Pages = 11700011, Shovel = 11800002;

    public GrowthTests() => Lua("PlayerData.Enter('') bruno = 10000002");

    private static double Number(string text) => Convert.ToDouble(Lua($"return {text}"));

    // What each of the crew has done
    private static readonly string Deeds = string.Join(',', Enumerable.Range(10000001, 5).Select(static id => $$"""
        "{{id}}":{"damage":1,"getHit":1,"heal":0}
        """));

    // As the program tells the scripts of a fight that has ended
    private static void Fight(bool isWin, string fallen = "", int level = Level, int seconds = 60) => Lua(
        $$"""
        Battles.level = {{level}}
        CS.CBus.Instance:GetManager('ReplayManager'):InitBattle({{level}}, 1, 1, false, false, 1, 0, 1, -1, 0, 0, nil, -1, 0, nil, 0, 0, 0, '')
        Battles.Finish('{"isWin":{{(isWin ? "true" : "false")}},"duration":{{seconds}},"deadRoleList":[{{fallen}}],"roleInfoList":{{{Deeds}}} }')
        """);

    [Fact]
    public void Won_fights_give_experience_and_things_and_the_first_one_more()
    {
        Fight(isWin: false, seconds: 120);
        Assert.Equal((30, 0), (Number("Battles.gain.exp"), Number($"PlayerData.Num({Pages})")));
        Assert.False((bool)Lua($"return PlayerData.IsLevelFinished({Level})")!);

        Fight(isWin: true, fallen: "10000005");
        var wicks = Number("PlayerData.Num(11700001)");
        Assert.True((bool)Lua($"return PlayerData.IsLevelFinished({Level})")!);
        Assert.InRange(Number($"PlayerData.Num({Pages})"), 2, 3);
        // 310 for the first time, and 30 from the defeat; level 3 takes 230.
        Assert.Equal((4, 110), (Number("Crew.Role(bruno).lv"), Number("Crew.Role(bruno).exp")));

        // The reward for a win without losses is given only once, even with a win with losses in between.
        Fight(isWin: true);
        Fight(isWin: true, fallen: "10000005");
        Fight(isWin: true);
        Assert.Equal(wicks + 10, Number("PlayerData.Num(11700001)"));
        Lua($"PlayerData.SetProperty {{ levels = '{Level}' }}");
        Assert.True((bool)Lua($"return PlayerData.IsLevelPerfect({Level})")!);
        Assert.Equal((4, 290), (Number("Crew.Role(bruno).lv"), Number("Crew.Role(bruno).exp")));
        AssertNothingFailed();
    }

    [Fact]
    public void Each_find_is_shown_also_when_there_are_more_than_the_sheet_has_room_for()
    {
        Lua("""
            for _, row in ipairs(GetCA(20100004).dropListNew) do row.percent = 1 end
            local tell, told = CommonTips.Got, 0
            function CommonTips.Got(...) told = told + 1 return tell(...) end
            function Notes() return told end
            """);
        Fight(isWin: true, level: 20100004);
        GameLoop.RunFor(3);
        Lua("Panels():Open('UI/Crew/Crew') Panels():GoBack()");
        var shown = Panels.GetPanel("UI/BattleResult/BattleResult")!.Owner.Find("Group_Paper/Group_Found/StaticGrid_Things")!.Children.Count(static cell => cell.Active);
        Assert.Equal((8, 8), (Number("#Battles.gain.found"), shown + Number("Notes()")));
        AssertNothingFailed();
    }

    [Fact]
    public void A_step_shows_on_the_cards_as_soon_as_it_is_taken()
    {
        Lua("Panels():Open('UI/CrewMember/CrewMember', bruno .. 'Cards')");
        var page = Panels.GetPanel("UI/CrewMember/CrewMember")!.Owner.Find("Group_Page")!;
        string Cards(int step)
        {
            Lua($"Crew.Role(bruno).step = {step}");
            page.Find("Group_Tabs/Btn_Cards")!.Get<UIBtn>()!.BtnClick();
            return string.Join('\n', page.Find("StaticGrid_Cards")!.GetAllBelow<Label>().Select(static label => label.Text));
        }

        foreach (var (step, shovel, stoking) in new[] { (0, "260%", "For 10 s"), (2, "300%", "For 10 s"), (3, "300%", "For 14 s") })
        {
            Assert.Contains(shovel, Cards(step));
            Assert.Contains(stoking, Cards(step));
        }
        // A step can also replace a card.
        var skills = Partner.Factory<SkillFactory>();
        var (old, now) = (skills.GetCA<SkillBaseCA>("添把火")!, skills.GetCA<SkillBaseCA>("守住灯光")!);
        Partner.Factory<BreakthroughFactory>().GetCA<BreakthroughCA>("炉膛里的歌")!.skillChangeList.Add(new() { oldSkillId = { id = old.id }, newSkillId = { id = now.id } });
        Assert.Contains(now.name, Cards(3));
        Assert.DoesNotContain(old.name, Cards(3));
    }

    [Fact]
    public void Falling_at_once_teaches_little()
    {
        Fight(isWin: false, seconds: 16);
        Assert.Equal(4, Number("Battles.gain.exp"));
    }

    [Fact]
    public void Whoever_loses_with_another_crew_gets_no_advice_for_his_own()
    {
        Fight(isWin: false, level: 20100104);
        // The Bellman is still standing when the player looks again.
        Lua("Battles.result.standing = { { page = GetCA(80900013) } } Panels():Open('UI/Crew/Crew') Panels():GoBack()");
        var found = Panels.GetPanel("UI/BattleResult/BattleResult")!.Owner.Find("Group_Paper/Group_Found")!;
        Assert.StartsWith("Nobody heals you here", found.Find("Txt_Lesson")!.Get<Label>()!.Text);
        Assert.False(found.Find("Btn_Growth")!.Active);
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_loses_again_is_told_what_the_crew_could_use()
    {
        string Advice()
        {
            Lua("Battles.result.standing = { { page = GetCA(80900013) } } Panels():Open('UI/Crew/Crew') Panels():GoBack()");
            return Panels.GetPanel("UI/BattleResult/BattleResult")!.Owner.Find("Group_Paper/Group_Found/Txt_Lesson")!.Get<Label>()!.Text;
        }

        Lua($"PlayerData.Give({Shovel}, 1)");
        Fight(isWin: false);
        Assert.Contains("While he tolls", Advice());
        Fight(isWin: false);
        Assert.Contains("The Persuader", Advice());
        Lua($"Crew.Wear(bruno, 1, {Shovel})");
        Assert.Contains("While he tolls", Advice());
        AssertNothingFailed();
    }

    // Without a constant for their level, each blow would kill.
    [Fact]
    public void Foes_who_rise_with_the_player_stay_within_the_damage_formula() =>
        Assert.True(Number("GetCA(99900008).enemyLvMax") < Number("#GetCA(99900024).constantList"));

    [Fact]
    public void A_find_whose_most_is_below_its_least_costs_nobody_the_victory()
    {
        Lua($"local drop = GetCA({Level}).dropListNew[1] drop.itemId, drop.percent, drop.numMin, drop.numMax = {Shovel}, 1, 3, 2");
        Fight(isWin: true);
        Assert.Equal(3, Number($"PlayerData.Num({Shovel})"));
    }

    [Fact]
    public void Whoever_wins_each_fight_once_has_the_level_that_the_next_one_asks_for()
    {
        Lua("function Weakest() local lv = 99 for _, role in pairs(PlayerData.ServerData.roles) do lv = math.min(lv, role.lv) end return lv end");
        foreach (var (chapter, most) in new[] { (20200001, 15), (20200002, 22) })
        {
            for (var index = 1; index <= Number($"#GetCA({chapter}).stageInfoList"); index++)
            {
                var level = (int)Number($"GetCA({chapter}).stageInfoList[{index}].levelId");
                Assert.InRange(Number("Weakest()"), Number($"GetCA({level}).recomGrade"), most);
                // The first chapter's last level requires a step of the ladder, and the levels before it have given enough materials for a crew of five.
                if (index == Number($"#GetCA({chapter}).stageInfoList"))
                    Lua("for id in pairs(PlayerData.ServerData.roles) do Crew.StepUp(tonumber(id)) end");
                Fight(isWin: true, level: level);
            }
        }
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_has_risen_is_shown_in_turn_and_a_hurried_player_sees_all_at_once()
    {
        const string risen = "UI/BattleResult/Risen";
        var experience = () => Panels.GetPanel("UI/BattleResult/BattleResult")!.Owner.Find("Group_Paper/Group_Found/Txt_Exp")!.Get<Label>()!.Text;
        void Click(string panel, string button)
        {
            Panels.GetPanel(panel)!.Owner.Find(button)!.Get<UIBtn>()!.BtnClick();
            GameLoop.RunFor(0.1);
        }

        Fight(isWin: true);
        GameLoop.RunFor(0.4);
        // The click of a player who still fights doesn't count.
        Hand.Click(Panels.GetPanel("UI/BattleResult/BattleResult")!.Owner.Find("Btn_Complete")!);
        Assert.InRange(int.Parse(experience(), CultureInfo.InvariantCulture), 1, 309);
        Click("UI/BattleResult/BattleResult", "Btn_Complete");
        Assert.Equal("310", experience());
        var shown = new List<string>();
        for (; Panels.IsTipOpened(risen) && shown.Count < 9; Click(risen, "Btn_Next"))
            shown.Add(Panels.GetPanel(risen)!.Owner.Find("Group_Paper/Txt_Name")!.Get<Label>()!.Text);
        Assert.Equal(["Wren", "Bruno", "Ilse", "Tam", "Joan"], shown);
        // One cheer is enough for all of them.
        Assert.Single(CBus.Instance.GetFactory(nameof(SoundFactory))!.Products, static playing => playing.ca.idCN == "level_up");
        // Nothing is counted again when the player comes back from the crew.
        Lua("Panels():Open('UI/Crew/Crew') Panels():GoBack()");
        GameLoop.RunFor(0.6);
        Assert.Equal("310", experience());

        Fight(isWin: true, level: Level + 1);
        GameLoop.RunFor(4);
        Click(risen, "Btn_Skip");
        Assert.False(Panels.IsTipOpened(risen));

        foreach (var (level, isKey) in new[] { (Level + 2, false), (Level + 3, true) })
        {
            Fight(isWin: true, level: level);
            GameLoop.RunFor(4);
            Hand.MoveTo(Panels.GetPanel("UI/BattleResult/BattleResult")!.Owner.Find("Group_Paper/Btn_Home")!);
            // Once more than there are sheets
            for (var isLast = false; !isLast;)
            {
                isLast = !Panels.IsTipOpened(risen);
                if (isKey)
                    Hand.Tap(Key.Return);
                else
                    Hand.Click();
                GameLoop.RunFor(0.5);
            }
            Assert.Equal((true, false), (Panels.IsPanelOpened("UI/BattleResult/BattleResult"), Panels.IsTipOpened("UI/Common/Prompt")));
        }
        AssertNothingFailed();
    }

    [Fact]
    public void Return_first_ends_the_counting_and_then_leaves_the_result()
    {
        Fight(isWin: false);
        GameLoop.RunFor(1);
        foreach (var leaves in new[] { false, true })
        {
            Hand.Tap(Key.Return);
            GameLoop.RunFor(0.1);
            Assert.Equal(leaves, Partner.Manager<LoadingManager>().isLoading);
        }
        AssertNothingFailed();
    }

    [Fact]
    public void The_first_victory_frees_the_line_and_the_player_drives_on_himself()
    {
        Fight(isWin: false);
        Assert.Equal((false, "Back aboard"), (Lua("return Battles.hasFreed"), Lua("return Battles.WayBack()")));
        Fight(isWin: true);
        Assert.Equal("On to Ferrow", Lua("return Battles.WayBack()"));
        Lua("Battles.Leave() CommonTips.prompt.onYes()");
        Assert.Equal("盐灯港", CBus.Instance.GetCA(Convert.ToInt32(Lua("return PlayerData.ServerData.station")))!.idCN);
        // The line is free now, so the fight on the rails counts as met; the other event doesn't.
        Assert.Equal((true, null), (Lua("return PlayerData.ServerData.trip.met['2']"), Lua("return PlayerData.ServerData.trip.met['1']")));
        // It stays free for whoever turns back.
        Lua("PlayerData.ServerData.trip = nil Journey.Start()");
        Assert.Equal(true, Lua("return PlayerData.ServerData.trip.met['2']"));
        AssertNothingFailed();
    }

    [Fact]
    public void Levels_steps_talents_and_gear_make_stronger_and_cost_what_they_say()
    {
        Lua($"PlayerData.Give({Shovel}, 1) PlayerData.Give(11800006, 1) PlayerData.Give({Pages}, 3)");
        var attack = Number("Crew.Strength(bruno).attack");
        Lua($"Crew.Wear(bruno, 1, {Shovel})");
        Assert.Equal(attack + 14, Number("Crew.Strength(bruno).attack"), 3);
        Assert.Equal((0, "With Bruno"), (Number($"Crew.Spare({Shovel})"), Lua($"return Crew.WornBy({Shovel})")));

        // The player has only one, and the third place isn't open yet.
        Lua($"Crew.Wear(10000001, 1, {Shovel}) Crew.Wear(bruno, 3, 11800006)");
        Assert.Null(Lua("return Crew.Gear(10000001, 1) or Crew.Gear(bruno, 3)"));
        Assert.Equal(5, Number("Crew.WearableFrom(GetCA(11800005))"));
        Lua("Crew.Wear(bruno, 2, 11800006)");
        Assert.NotNull(Lua("return Crew.Gear(bruno, 2)"));

        var defence = Number("Crew.Strength(bruno).defence");
        Lua("book = Crew.Reading()[1] Crew.Read(bruno, book) learnt = Crew.Read(bruno, book)");
        Assert.Equal((defence + 12, 1), (Number("Crew.Strength(bruno).defence"), Number($"PlayerData.Num({Pages})")));

        // The next step takes level 5 and six wicks.
        Lua("PlayerData.Give(11700001, 5) PlayerData.Give(11700002, 20) PlayerData.Give(11700003, 20) PlayerData.Give(11700004, 20) PlayerData.Give(11700009, 20)");
        Lua("Crew.StepUp(bruno) Crew.Role(bruno).lv = 5 Crew.StepUp(bruno)");
        Assert.Null(Lua("return Crew.Role(bruno).step"));
        Lua("PlayerData.Give(11700001, 10) Crew.StepUp(bruno)");
        Assert.Null(Lua("return Crew.WearableFrom(GetCA(11800005))"));
        // What the ladder and the person's own step both take is taken together.
        Assert.Equal(6 + 8, Number("Crew.NextStep(10000001).costs[1].num"));
        Assert.Equal((1, 20, 9), (Number("Crew.Role(bruno).step"), Number("Crew.Step(bruno).levelMax"), Number("PlayerData.Num(11700001)")));
        AssertNothingFailed();
    }

    [Fact]
    public void What_a_set_brings_stands_in_the_words_of_its_pieces()
    {
        const int lamp = 11800001, cap = 11800003, scarf = 11800006;
        Lua("Crew.Role(bruno).step = 1");
        var (bare, own, words) = (Number("Crew.Strength(bruno).health"), 0.0, Lua($"return ThingWords(GetCA({lamp}))"));
        foreach (var (place, piece) in new[] { (1, lamp), (2, cap), (3, scarf) })
        {
            Lua($"PlayerData.Give({piece}, 1) Crew.Wear(bruno, {place}, {piece})");
            own += Number($"GetCA({piece}).healthPoint_SN");
            if (place > 1)
                Assert.Contains($"+{Number("Crew.Strength(bruno).health") - bare - own}", (string)words!);
        }
    }

    [Theory]
    [InlineData("en")]
    [InlineData("zh")]
    public void What_steps_and_talents_bring_stands_in_their_words(string language)
    {
        Lua($"Manager('LanguageManager'):ChangeLanguage('{language}')");
        // Everybody has the first step, which costs nothing, from the beginning.
        foreach (var step in Fights.RandomFight.All<BreakthroughCA>(nameof(BreakthroughFactory)).Where(static step => step.materialList.Count > 0))
            Check(step.desc, step.attributeList.Select(static row => row.num_SN), step.skillParamOffsetList);
        foreach (var talent in Fights.RandomFight.All<TalentCA>(nameof(TalentFactory)))
            Check(talent.desc, talent.attributeList.Select(static row => row.num_SN), talent.skillParamOffsetList);

        // Parameter J is T in frames.
        static void Check(string words, IEnumerable<long> attributes, List<TalentParamChangeFVO> parameters) =>
            Assert.All(attributes.Concat(parameters.Where(static row => row.tag != "J").Select(static row => row.value_SN)),
                valueSN => Assert.Contains(valueSN < 10000 ? $"{valueSN / 100}%" : $"{valueSN / 10000}", words));
    }

    [Fact]
    public void What_was_read_teaches_all_that_it_is_enough_for_once_the_step_allows()
    {
        Lua("book = Crew.Reading()[2] PlayerData.Give(book.id, 2) Crew.Role(bruno).lv = 5");
        Lua("for _, cost in ipairs(Crew.NextStep(bruno).costs) do PlayerData.Give(cost.id, cost.num) end");
        // The first talent takes 100, and the second 300 and a step.
        Assert.Equal((1, 300), (Number("#Crew.Read(bruno, book)"), Number("Crew.Role(bruno).read")));
        Assert.Equal((1, 0), (Number("#Crew.StepUp(bruno)"), Number("Crew.Role(bruno).read")));
        Assert.Equal(2, Number("Crew.Role(bruno).talents"));

        Lua("Crew.Role(bruno).talents = 0");
        Assert.Equal((2, 0), (Number("#Crew.Read(bruno, book)"), Number("Crew.Role(bruno).read")));
    }

    [Fact]
    public void A_level_stops_where_the_ladder_says_and_goes_on_after_the_next_step()
    {
        Assert.Equal(12, Number("Crew.Learn(bruno, 100000)"));
        Assert.Equal((15, 1), (Number("Crew.Role(bruno).lv"), Number("PlayerData.Progress(Crew.Role(bruno))")));
        Assert.Equal((true, false, false), (Lua("return Crew.Waits(bruno)"), Lua("return Crew.Waits(10000001)"), Lua("return Crew.Waits(10000301)")));
        foreach (var highest in new[] { 20, 34 })
        {
            Lua("for _, cost in ipairs(Crew.NextStep(bruno).costs) do PlayerData.Give(cost.id, cost.num) end Crew.StepUp(bruno)");
            Assert.Equal(highest, Number("Crew.Role(bruno).lv"));
        }
        Assert.False((bool)Lua("return Crew.Waits(bruno)")!);
    }

    [Fact]
    public void Shops_take_the_price_run_out_and_take_things_back()
    {
        Lua("oil, tickets, parcel = 11400001, 11400003, GetCA(40200008) PlayerData.Give(tickets, 10)");
        Assert.NotNull(Lua("return Shops.Trade(parcel)"));
        Assert.Equal((1, 5, 0), (Number("PlayerData.Num(11400017)"), Number("PlayerData.Num(tickets)"), Number("Shops.Left(parcel)")));
        Assert.Null(Lua("return Shops.Trade(parcel)"));

        // Another morning has come.
        Lua("PlayerData.ServerData.bought.day = 'yesterday'");
        Assert.NotNull(Lua("return Shops.Trade(parcel)"));
        Assert.Null(Lua("PlayerData.ServerData.bought.day = 'yesterday' return Shops.Trade(parcel)"));

        // The first barrel holds more than the next.
        Lua("PlayerData.Give(11400002, 100) before = PlayerData.Num(oil) Shops.Trade(GetCA(40200002))");
        Assert.Equal(800, Number("PlayerData.Num(oil) - before"));
        Lua("before = PlayerData.Num(oil) Shops.Trade(GetCA(40200002))");
        Assert.Equal(600, Number("PlayerData.Num(oil) - before"));

        Lua("PlayerData.Give(11700007, 3) before = PlayerData.Num(oil) for _ = 1, 4 do Shops.Trade(GetCA(40200031)) end");
        Assert.Equal((3 * 12, 0), (Number("PlayerData.Num(oil) - before"), Number("PlayerData.Num(11700007)")));
    }

    [Fact]
    public void Several_of_a_thing_are_traded_at_once_as_far_as_they_last()
    {
        Lua("oil, ash, barrel, parcel = 11400001, GetCA(40200031), GetCA(40200002), GetCA(40200008) PlayerData.Give(11700007, 7) before = PlayerData.Num(oil)");
        Assert.Equal((7, 5 * 12), (Number("Shops.Most(ash)"), Number("Shops.Trade(ash, 5)[1].num")));
        Assert.Equal((2, 5 * 12), (Number("PlayerData.Num(11700007)"), Number("PlayerData.Num(oil) - before")));
        Assert.Null(Lua("return Shops.Trade(ash, 3)"));
        Assert.Equal(2, Number("Shops.Most(ash)"));

        Lua("PlayerData.Give(oil, 180) Shops.Trade(GetCA(40200011), 2)");
        Assert.Equal(3, Number("Shops.Left(GetCA(40200011))"));

        // Extras come once, and scarce goods run out.
        Lua("PlayerData.Give(11400002, 90) PlayerData.Give(11400003, 100)");
        Assert.Equal((3, 3 * 600 + 200), (Number("Shops.Most(barrel)"), Number("Shops.Trade(barrel, 3)[1].num")));
        Assert.Equal(1, Number("Shops.Most(parcel)"));

        // However full the purse is, the slider doesn't reach its end.
        Lua("PlayerData.Give(oil, 9000)");
        Assert.Equal(10, Number("Shops.Most(GetCA(40200005))"));
    }

    [Fact]
    public void Parcels_hold_one_thing_and_crates_are_opened_together()
    {
        Lua("PlayerData.Give(11400017, 2) PlayerData.Give(11400018, 3) coal = PlayerData.Num(11700003)");
        Assert.True((bool)Lua("return IsUsable(GetCA(11400017)) and not IsUsable(GetCA(11400005))")!);
        Lua("got, kinds = UseThing(GetCA(11400017)), 0 for _ in pairs(got) do kinds = kinds + 1 end");
        Assert.Equal((1, 1), (Number("kinds"), Number("PlayerData.Num(11400017)")));
        Lua("UseThing(GetCA(11400018))");
        Lua("PlayerData.Give(81300055, 3)");
        Assert.Equal(3, Number("Home.Owned(81300055)"));
        Assert.Equal((60, 0), (Number("PlayerData.Num(11700003) - coal"), Number("PlayerData.Num(11400018)")));
    }

    [Fact]
    public void Errands_count_their_own_deeds_pay_and_lead_to_the_next()
    {
        var tickets = Number("PlayerData.Num(11400003)");
        Lua("PlayerData.Did('Fight')");
        Assert.Null(Lua("return PlayerData.FinishErrand()"));
        // Pinewatch, the errand's target, is the third stop from Saltlamp.
        Lua("PlayerData.Did('Stop') PlayerData.Did('Stop')");
        Assert.Null(Lua("return PlayerData.FinishErrand()"));
        Lua("PlayerData.Did('Stop')");
        Assert.Equal(3, Number("PlayerData.ServerData.errand.num"));
        Assert.NotNull(Lua("return PlayerData.FinishErrand()"));
        Assert.Equal(tickets + 5, Number("PlayerData.Num(11400003)"));
        Assert.True((bool)Lua("return PlayerData.IsQuestComplete(80100001) and not PlayerData.IsQuestComplete(80100002)")!);
        Fight(isWin: true);
        Assert.Equal((80100002, 1), (Number("PlayerData.ServerData.errand.id"), Number("PlayerData.ServerData.errand.num")));
    }

    [Fact]
    public void The_map_shows_what_a_fight_still_gives_once()
    {
        Lua("Travel('Main', 'Viaduct', 'Saltlamp')");
        GameLoop.RunFor(5);
        Lua("Chapters.Open(Config().mainChapter[1].chapterId)");
        GameLoop.RunFor(0.5);
        foreach (var (state, award) in new[] { ("nil", "firstPassAward"), ("'won'", "perfectAward"), ("'perfect'", "firstPassAward") })
        {
            Lua($"PlayerData.ServerData.won = {{ ['{Level}'] = {state} }} Chapters.onChosen(1)");
            var shown = Panels.GetPanel("UI/InsZone/InsZone")!.Owner.Find("Group_Page/StaticGrid_First")!.Children.Count(static cell => cell.Active);
            Assert.Equal(Number($"#GetCA({Level}).{award}"), shown);
        }
        AssertNothingFailed();
    }

    [Fact]
    public void A_chapter_opens_lamp_by_lamp()
    {
        Lua("chapter = GetCA(20200001) function Open(index) return Chapters.IsOpen(chapter, chapter.stageInfoList[index]) end");
        Assert.Equal("truefalse1", Lua("return tostring(Open(1)) .. tostring(Open(2)) .. Chapters.Next(chapter).index"));
        Fight(isWin: true);
        Assert.Equal("truefalse2", Lua("return tostring(Open(2)) .. tostring(Open(3)) .. Chapters.Next(chapter).index"));
    }

    [Fact]
    public void The_way_back_opens_behind_the_Tollkeeper_with_its_story_and_its_errand()
    {
        const int tollkeeper = 20100006, wayBack = 20200002;
        Lua("PlayerData.SetProperty { levels = '20100001,20100007,20100003,20100004,20100005' } PlayerData.ServerData.errand = { id = 80100005, num = 5 }");
        Assert.Equal((20200001, null), (Number("Chapters.Main().id"), Lua("return Chapters.Other(Chapters.Main())")));
        Lua("PlayerData.FinishErrand()");
        Assert.NotEqual(80100006, Number("PlayerData.ServerData.errand.id"));
        Lua("PlayerData.ServerData.errand = { id = 80100005, num = 5 }");
        Fight(isWin: true, level: tollkeeper);
        Assert.True(Panels.IsTipOpened("UI/Dialog/Dialog") || Panels.GetPanel("UI/Dialog/Dialog") is { Owner.Active: true });
        Assert.Equal((wayBack, 20200001, wayBack), (Number("Chapters.Main().id"), Number("Chapters.Other(Chapters.Main()).id"), Number("Chapters.Other(GetCA(20200001)).id")));

        Lua("PlayerData.FinishErrand()");
        Fight(isWin: true, level: Level);
        Assert.Equal((80100006, 0), (Number("PlayerData.ServerData.errand.id"), Number("PlayerData.ServerData.errand.num")));
        Fight(isWin: true, level: 20100101);
        Assert.Equal(1, Number("PlayerData.ServerData.errand.num"));
        AssertNothingFailed();
    }

    [Fact]
    public void A_chapter_that_an_update_makes_longer_closes_no_other()
    {
        const int line = 20200001, wayBack = 20200002;
        Lua("""
            PlayerData.SetProperty { levels = '20100001,20100007,20100003,20100004,20100005,20100006' }
            line = GetCA(20200001)
            line.stageInfoList[7], line.subLevelList[1] = { index = 7, levelId = 20100109 }, { mainLevelId = 20100003, nodeName = 'Group_Route_3_7' }
            """);
        Assert.Equal(wayBack, Number("Chapters.Main().id"));
        Lua("line.subLevelList[1] = nil");
        Assert.Equal(line, Number("Chapters.Main().id"));
        Lua("PlayerData.ServerData.won['20100101'] = 'won'");
        Assert.Equal(wayBack, Number("Chapters.Main().id"));
    }

    [Fact]
    public void A_level_brings_its_own_people_and_weather_and_remembers_how_long_the_crew_held_out()
    {
        const int turntable = 20100101, pinewatch = 20100102, flats = 20100103;
        var record = Partner.Manager<ReplayManager>();
        Lua($"for _, level in ipairs {{ {turntable}, {pinewatch} }} do PlayerData.See(GetCA(level).paragraphId) end Battles.Start({turntable})");
        Assert.Equal([10000001, 10000003, 10000004, 10000201, 10000002], record.replay.unitInfoListTeam1.Select(static unit => unit.id));
        Lua($"Battles.Start({pinewatch})");
        Assert.Equal((5, 50000021), (record.replay.unitInfoListTeam1.Count, Assert.Single(record.secondWeatherList!)));

        Assert.Null(Lua($"return Battles.Longest({flats})"));
        Fight(isWin: false, level: flats);
        Assert.Equal((60, null), (Number($"Battles.Longest({flats})"), Lua("return Battles.result.longestBefore")));
        Lua($"PlayerData.ServerData.held['{flats}'] = 90");
        Fight(isWin: false, level: flats);
        Assert.Equal((90, 90), (Number($"Battles.Longest({flats})"), Number("Battles.result.longestBefore")));
        // Time limits are counted in frames.
        Assert.Equal("1:30", Lua("return Battles.Time(90.5)"));
        AssertNothingFailed();
    }

    [Fact]
    public void What_was_won_at_Ferrow_Junction_follows_its_new_number_once()
    {
        Lua("""
            PlayerData.Enter('Hazel') PlayerData.ServerData.won, PlayerData.ServerData.isRenumbered = { ['20100001'] = 'won', ['20100002'] = 'perfect' }, nil
            PlayerData.Save() PlayerData.Enter('Hazel')
            """);
        Assert.Equal((true, true, false), (Lua("return PlayerData.IsLevelFinished(20100001)"), Lua("return PlayerData.IsLevelPerfect(20100007)"), Lua("return PlayerData.IsLevelFinished(20100002)")));
        Lua("PlayerData.ServerData.won['20100002'] = 'won' PlayerData.Save() PlayerData.Enter('Hazel')");
        Assert.Equal((true, true), (Lua("return PlayerData.IsLevelPerfect(20100007)"), Lua("return PlayerData.IsLevelFinished(20100002)")));
        AssertNothingFailed();
    }
}
