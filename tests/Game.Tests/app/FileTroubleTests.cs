using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Fights;
using Plume;

namespace Game.Tests.app;

/// <summary>When files can't be read or written, the player is told, and no data is lost.</summary>
public class FileTroubleTests : StartedGameTest
{
    private static string? Asked => Panels.GetPanel("UI/Common/Prompt") is { Owner: { Active: true } prompt }
        ? string.Join('\n', prompt.GetAllBelow<Label>().Select(label => label.Text))
        : null;

    /// <summary>The prompt must name a file. Widgets add line breaks to a long path.</summary>
    private static void AssertNamed(string path) => Assert.Contains(path.Replace('\\', '/'), Asked?.Replace("\n", ""));

    /// <summary>One frame, and all that is written at its end</summary>
    private static void Write()
    {
        GameLoop.Frame(0);
        Engine.Background.Settle();
    }

    [Fact]
    public void A_folder_that_is_locked_is_told_of_once_and_written_to_when_it_opens()
    {
        // A folder in the file's place fails like a disk that is full.
        var inTheWay = Directory.CreateDirectory(Preferences.File + ".new");
        Preferences.Set("oil", 12);
        Assert.Null(Asked);
        GameLoop.RunFor(3);
        AssertNamed(Preferences.File);
        Assert.Single(Logged, line => line.StartsWith("Error"));
        inTheWay.Delete();
        GameLoop.RunFor(10);
        Assert.Contains("\"oil\": 12", File.ReadAllText(Preferences.File));
    }

    [Fact]
    public void What_changes_while_its_file_is_written_is_written_next()
    {
        var file = Path.Combine(Home, "oil");
        KeptFile.WriteSurely(file, () =>
        {
            KeptFile.WriteSurely(file, () => "11");
            return "12";
        });
        Write();
        Assert.Equal("12", File.ReadAllText(file));
        Write();
        Assert.Equal("11", File.ReadAllText(file));
    }

    /// <summary>As virus scanners and backups do</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_save_that_another_program_holds_is_not_lost(bool isSoonFree)
    {
        Lua("PlayerData.Enter('Hazel') PlayerData.Give(11400004, 7)");
        Write();
        var file = Assert.Single(Directory.GetFiles(Path.Combine(Home, "players")));
        var (text, owned) = (File.ReadAllText(file), Lua("return PlayerData.Num(11400004)"));
        using (var holding = new FileStream(file, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            if (isSoonFree)
                Task.Delay(300).ContinueWith(_ => holding.Dispose());
            Lua("PlayerData.Enter('Hazel')");
            Write();
        }
        // On Windows, a held file can't be renamed either, so it is kept at the next try.
        KeptFile.WriteWaiting(isLast: true);
        if (isSoonFree)
            Assert.Equal(owned, Lua("return PlayerData.Num(11400004)"));
        else
            Assert.Equal(text, File.ReadAllText(file + ".damaged"));
    }

    /// <summary>The folder of the saves may be a link to a disk that is connected only after the player has boarded.</summary>
    [Fact]
    public void A_save_whose_disk_comes_later_is_not_lost()
    {
        Lua("PlayerData.Enter('Hazel') PlayerData.Give(11400004, 7)");
        Write();
        var (folder, away) = (Path.Combine(Home, "players"), Path.Combine(Home, "away"));
        var file = Assert.Single(Directory.GetFiles(folder));
        var text = File.ReadAllText(file);
        for (var evening = 0; evening < 2; evening++)
        {
            Directory.Move(folder, away);
            // A file in the folder's place fails like a link to nowhere.
            File.WriteAllText(folder, "");
            Lua("PlayerData.Enter('Hazel')");
            Write();
            File.Delete(folder);
            Directory.Move(away, folder);
            GameLoop.RunFor(12);
            Assert.Equal(text, File.ReadAllText(file + ".damaged"));
        }
        // The newcomer's save of the first evening was put aside on the second one.
        Assert.Equal(2, KeptFile.Troubles.Count(trouble => trouble.IsDamaged && File.Exists(trouble.Path)));
    }

    [Fact]
    public void A_file_that_is_held_for_a_moment_is_replaced()
    {
        var file = Path.Combine(Home, "oil");
        // A folder in its place can't be replaced either.
        var inTheWay = Directory.CreateDirectory(file);
        KeptFile.WriteSurely(file, () => "12");
        GameLoop.Frame(0);
        Thread.Sleep(300);
        inTheWay.Delete();
        Engine.Background.Settle();
        Assert.Equal("12", File.ReadAllText(file));
        Assert.False(KeptFile.IsStuck);
    }

    [Fact]
    public void A_file_that_can_not_be_deleted_ends_no_game()
    {
        KeptFile.Delete(Path.Combine(Home, "no folder", "save"));
        KeptFile.Delete(Home);
    }

    [Fact]
    public void A_windows_path_is_named_as_a_whole()
    {
        var file = Path.Combine(Home, @"players\nina");
        KeptFile.PutAside(file, "it is torn.");
        GameLoop.RunFor(3);
        AssertNamed(file + ".damaged");
    }

    [Fact]
    public void Damaged_accounts_are_kept_aside()
    {
        var accounts = Path.Combine(Home, "accounts.json");
        File.WriteAllText(accounts, "{ \"Hazel\": { \"Sal");
        Assert.True(LocalAccounts.Enter("Tam", "lamp"));
        GameLoop.RunFor(3);
        AssertNamed(accounts + ".damaged");
        Assert.Contains("Hazel", File.ReadAllText(accounts + ".damaged"));
        Assert.Contains("Tam", File.ReadAllText(accounts));
    }

    [Theory]
    [InlineData("\"Salt\":\"", "\"Salt\":\"!")]
    [InlineData("\"Salt\":\"", "\"Salt\":")]
    [InlineData("\"Hash\":\"", "\"Hash\":{\"")]
    public void One_wrong_letter_harms_nobody_else(string right, string wrong)
    {
        var accounts = Path.Combine(Home, "accounts.json");
        Assert.True(LocalAccounts.Enter("Hazel", "lamp"));
        Assert.True(LocalAccounts.Enter("Tam", "oil"));
        Write();
        var text = File.ReadAllText(accounts);
        var place = text.IndexOf(right);
        File.WriteAllText(accounts, text[..place] + wrong + text[(place + right.Length)..]);
        // The wrong phrase first: an account that was lost would be made anew with any.
        Assert.False(LocalAccounts.Enter("Tam", "lamp"));
        Assert.True(LocalAccounts.Enter("Tam", "oil"));
        Assert.True(LocalAccounts.IsStranger("Hazel"));
        GameLoop.RunFor(3);
        AssertNamed(accounts + ".damaged");
        Assert.Contains("Hazel", File.ReadAllText(accounts + ".damaged"));
    }

    [Fact]
    public void What_was_bought_while_the_disk_was_full_is_there_after_the_next_start()
    {
        Lua("PlayerData.Enter('Hazel')");
        Write();
        var file = Assert.Single(Directory.GetFiles(Path.Combine(Home, "players")));
        var inTheWay = Directory.CreateDirectory(file + ".new");
        Lua("PlayerData.Give(11400004, 7)");
        var owned = Lua("return PlayerData.Num(11400004)");
        GameLoop.RunFor(3);
        Assert.NotNull(World.Find("Unsaved"));
        Lua("PlayerData.Enter('Hazel')");
        Assert.Equal(owned, Lua("return PlayerData.Num(11400004)"));
        inTheWay.Delete();
        GameLoop.RunFor(12);
        Assert.Null(World.Find("Unsaved"));
        Restart();
        Directory.Delete(Path.Combine(Home, "Patch"));
        StartedGame.Start(Home);
        Lua("PlayerData.Enter('Hazel')");
        Assert.Equal(owned, Lua("return PlayerData.Num(11400004)"));
    }

    [Theory]
    [InlineData("items", "nil")]
    [InlineData("roles", "{ ['10000001'] = 3 }")]
    [InlineData("post", "{ day = 3, num = 1 }")]
    [InlineData("paint", "{ worn = 'red', owned = {} }")]
    [InlineData("home", "{ rooms = { { coach = 1, layout = '{\"0\":[{\"id\":' } }, stored = {}, next = 1 }")]
    [InlineData("wayside", "{ pools = {}, adits = {}, pins = {}, flags = 3 }")]
    [InlineData("roles['10000002']", "nil")]
    [InlineData("trip", "{ fuel = 'endless' }")]
    [InlineData("trip", "{ fuel = 'half an emoji' }")]
    [InlineData("trip", "{ ['half an emoji'] = true }")]
    public void A_save_that_scripts_would_fail_on_is_put_aside(string part, string value)
    {
        Lua($"PlayerData.Enter('Hazel') PlayerData.ServerData.{part} = {value} PlayerData.Save() PlayerData.ClearLua()");
        Write();
        var file = Assert.Single(Directory.GetFiles(Path.Combine(Home, "players")));
        File.WriteAllText(file, File.ReadAllText(file).Replace("\"endless\"", "1e999").Replace("half an emoji", "\\ud83d"));
        Lua("PlayerData.Enter('Hazel') Travel('Main', 'Viaduct', PlayerData.ServerData.station)");
        GameLoop.RunFor(6);
        AssertNamed(file + ".damaged");
        Assert.Single(Logged, static line => line.StartsWith("Error") || line.StartsWith("Exception"));
    }

    [Fact]
    public void Somebody_who_joins_the_crew_with_an_update_comes_to_all_players_and_keeps_what_he_has_learnt()
    {
        Lua("PlayerData.Enter('Hazel') PlayerData.ServerData.roles['10000005'], PlayerData.ServerData.seen['10000005'] = nil, nil PlayerData.Save() PlayerData.Enter('Hazel')");
        Assert.Equal(1L, Lua("return PlayerData.ServerData.roles['10000005'].lv"));
        // A version without him has put him away.
        Lua("local data = PlayerData.ServerData data.later, data.roles['10000005'] = { roles = { ['10000005'] = { lv = 8 } } }, nil PlayerData.Save() PlayerData.Enter('Hazel')");
        Assert.Equal(8L, Lua("return PlayerData.ServerData.roles['10000005'].lv"));
        AssertNothingFailed();
    }

    [Fact]
    public void While_a_version_lacks_a_coach_its_furniture_lies_on_the_shelf()
    {
        Lua("""
            PlayerData.Enter('Hazel')
            coach = Home.Coaches()[2]
            template, layout, shelf = coach.templateId, Home.Data().rooms[2].layout, Json.encode(Home.Data().stored)
            coach.templateId = -1
            Home.Data().album = { { coach = coach.id, day = PlayerData.Today(), layout = layout } }
            PlayerData.Save()
            PlayerData.Enter('Hazel')
            """);
        Assert.Equal(true, Lua("""
            for _, piece in ipairs(Home.Pieces(layout)) do
              if Home.Data().stored[piece.ufid] ~= piece.id then return piece.ufid end
            end
            return #Home.Data().rooms == 3
            """));
        // Nothing in the coaches needs it, neither the crew nor the album.
        Lua("Home.Enter()");
        GameLoop.RunFor(6);
        Assert.Equal(5L, Lua("local count = 0 for index = 1, Jobs.count do if Manager('HomeCharacterManager'):GetCharacterById(Jobs.Who(index).id) then count = count + 1 end end return count"));
        Lua("for _, button in ipairs { 'Look_Btn_Arrange', 'Arrange_Btn_Album' } do require('UIHome/UIHomeLuaBehaviour')[3]['Home_Group_' .. button .. '_Click']() end");
        GameLoop.RunFor(1);
        // That version needn't know all of its furniture.
        Lua("""
            local home, later, piece = Home.Data(), PlayerData.ServerData.later, Home.Pieces(layout)[1]
            home.stored[piece.ufid], later.stored = nil, { [piece.ufid] = piece.id }
            coach.templateId = template
            PlayerData.Save()
            PlayerData.Enter('Hazel')
            """);
        Assert.Equal(true, Lua("return Home.Data().rooms[2].layout == layout and Json.encode(Home.Data().stored) == shelf and PlayerData.ServerData.later == nil"));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void After_a_save_that_can_not_be_read_the_last_visit_counts(bool isThere)
    {
        Lua("PlayerData.Enter('Hazel') PlayerData.Give(11400004, 7)");
        var owned = Lua("return PlayerData.Num(11400004)");
        Write();
        var file = Assert.Single(Directory.GetFiles(Path.Combine(Home, "players")));
        Lua("PlayerData.Enter('Hazel') PlayerData.Give(11400004, 1)");
        Write();
        var zeros = new byte[5000];
        if (isThere)
            File.WriteAllBytes(file, zeros);
        else
            File.Delete(file);
        for (var time = 0; time < 2; time++)
        {
            Lua("PlayerData.Enter('Hazel')");
            Assert.Equal(owned, Lua("return PlayerData.Num(11400004)"));
            Write();
        }
        // It was read several times, and copied once.
        if (isThere)
            Assert.Equal(zeros, File.ReadAllBytes(Assert.Single(Directory.GetFiles(Path.Combine(Home, "players"), "*.damaged"))));
    }

    /// <summary>Finds a part of a save that no script keeps: it would still be torn after the player has come aboard.</summary>
    [Theory]
    [InlineData("'torn'")]
    [InlineData("{ { { 'torn' } } }")]
    public void Every_part_of_a_save_may_be_damaged(string damage)
    {
        var torn = PartsOfSaves().Except(["name", "lv", "items", "roles", "station", "errand"]).ToArray();
        Assert.Contains("trip", torn);
        Lua($"PlayerData.Enter('Hazel') for _, part in ipairs {{ '{string.Join("', '", torn)}' }} do PlayerData.ServerData[part] = {damage} end");
        // Counts the saves, which are torn as well.
        Lua("PlayerData.ServerData.saves = 0 PlayerData.Save() PlayerData.ClearLua()");
        Write();
        Lua("PlayerData.Enter('Hazel') torn = {} for part, value in pairs(PlayerData.ServerData) do if value == 'torn' or type(value) == 'table' and value[1] then torn[#torn + 1] = part end end");
        Assert.Equal("", Lua("return table.concat(torn, ', ')"));
        Lua("Travel('Main', 'Viaduct', PlayerData.ServerData.station)");
        GameLoop.RunFor(6);
        Assert.Single(Logged, static line => line.StartsWith("Error") || line.StartsWith("Exception"));
    }

    // What the scripts call parts of the player's data, directly or by a local name within one function
    private static IEnumerable<string> PartsOfSaves() => Directory.GetFiles(Path.Combine(Folders.Installed, "../content/lua"), "*.lua", SearchOption.AllDirectories)
        .SelectMany(static file => Regex.Split(File.ReadAllText(file), "^end", RegexOptions.Multiline))
        .SelectMany(static part =>
        {
            var local = Regex.Match(part, @"local (\w+)[^=\n]*= PlayerData\.ServerData\b(?!\.)");
            return Regex.Matches(part, $@"\b(?:ServerData|{(local.Success ? local.Groups[1].Value : "ServerData")})\.(\w+)").Select(static match => match.Groups[1].Value);
        })
        .Distinct();

    /// <summary>A program that is killed leaves all of a deed or nothing of it.</summary>
    [Fact]
    public void A_deed_is_written_once_and_as_a_whole()
    {
        Lua("""
            PlayerData.Enter('Hazel')
            PlayerData.Give(11400001, 5000)
            PlayerData.Give(11400018, 300)
            PlayerData.ServerData.trip = { remain = 100, met = {}, fight = { met = '2' } }
            Battles.level = 20100001
            Manager('ReplayManager'):InitBattle(20100001, 1, 1, false, false, 1, 0, 1, -1, 0, 0, nil, -1, 0, nil, 0, 0, 0, '')
            """);
        Write();
        var file = Assert.Single(Directory.GetFiles(Path.Combine(Home, "players")));
        string[] deeds =
        [
            "UseThing(GetCA(11400018))",
            "return Shops.Trade(Home.Goods()[1]) and 1",
            """Battles.Finish('{"isWin":true,"duration":60,"deadRoleList":[],"roleInfoList":{"10000002":{"damage":1,"getHit":1,"heal":0}}}')""",
        ];
        foreach (var deed in deeds)
        {
            var before = File.ReadAllText(file);
            Lua(deed);
            Engine.Background.Settle();
            Assert.Equal(before, File.ReadAllText(file));
            Write();
            var after = File.ReadAllText(file);
            Assert.Equal(Lua("return Json.encode(PlayerData.ServerData)"), after);
            Assert.Equal(JsonNode.Parse(before)!["saves"]!.GetValue<int>() + 1, JsonNode.Parse(after)!["saves"]!.GetValue<int>());
        }
        Assert.Equal(true, Lua("local data = PlayerData.ServerData return data.won['20100001'] ~= nil and data.trip.met['2'] and data.trip.fight == nil"));
    }

    /// <summary>Stands for an update with shorter lists, and with other levels before those that are won.</summary>
    [Fact]
    public void An_update_may_have_less_than_players_have_reached()
    {
        Lua("""
            PlayerData.Enter('Hazel')
            local data = PlayerData.ServerData
            chain, apron, wren = Records('LevelChainFactory')[1], FindRecord('EquipmentFactory', '司炉围裙'), data.roles['10000001']
            data.chains[tostring(chain.id)] = { won = 3, gifts = { 12309999, FindRecord('SkillFactory', '信/投诉') } }
            data.roles[tostring(FindRecord('UnitFactory', '灰蛾'))] = { lv = 8 }
            wren.step = 3
            highest = Crew.Strength(10000001).health
            wren.step, wren.gear = 4, { ['1'] = apron, ['4'] = apron }
            PlayerData.Give(apron, 2)
            Home.Data().glass['110'] = 99
            data.sequel = { story = 20799999, film = 'later', found = { { id = 11409999, num = 1 }, { id = 11400001, num = 60 } } }
            first, second = GetCA(Config().mainChapter[1].chapterId), GetCA(Config().mainChapter[2].chapterId)
            data.won = { [tostring(first.stageInfoList[4].levelId)] = 'won', [tostring(second.stageInfoList[2].levelId)] = 'won' }
            PlayerData.Save()
            PlayerData.Enter('Hazel')
            """);
        Assert.Equal("", Lua("""
            local last, wrong = chain.levelChainList[#chain.levelChainList].levelId, ''
            for what, is in pairs {
              next = Chains.Next(last) == last, gifts = #Chains.Gifts(last) == 1, moth = Crew.Role(FindRecord('UnitFactory', '灰蛾')) == nil, health = Crew.Strength(10000001).health == highest,
              aprons = Crew.Spare(apron) == 2, glass = Lamps.Glass('110') == Lamps.count, stage = Chapters.IsOpen(first, first.stageInfoList[4]) == true, chapter = Chapters.Main().id == second.id,
              found = pcall(Told.GoOn, function(found) brought = NameThings(found) end) and brought == NameThings { { id = 11400001, num = 60 } },
            } do wrong = is and wrong or wrong .. what .. ' ' end
            return wrong
            """));
        AssertNothingFailed();
    }

    [Fact]
    public void What_only_a_later_version_knows_waits_for_it()
    {
        Lua("""
            PlayerData.Enter('Hazel')
            local data = PlayerData.ServerData
            data.station, data.trip = 83009999, { remain = 40, met = {} }
            data.errand, data.roles['10009999'] = { id = 80109999, num = 2 }, { lv = 8 }
            data.roles['10000002'].gear, data.roles['10000002'].step = { ['1'] = 11809999 }, 99
            local home = Home.Data()
            home.rooms[1].layout, home.fish = home.rooms[1].layout:gsub('81300027', '81309999'), { ['103'] = { 81409999 } }
            home.guests, home.rooms[4].coach = { ['1'] = 0, ['99'] = 1 }, 81209999
            data.paint = { worn = { ['9'] = 70599999 }, owned = { ['70599999'] = true } }
            PlayerData.Save()
            """);
        for (var time = 0; time < 2; time++)
        {
            Lua("PlayerData.Enter('Hazel') Travel('Main', 'Viaduct', PlayerData.ServerData.station)");
            GameLoop.RunFor(6);
            Lua("Panels():Open('UI/Crew/Crew') Panels():Open('UI/CrewMember/CrewMember', '10000002Growth')");
            GameLoop.RunFor(1);
            Lua("PlayerData.Give(11400001, 5) Home.Enter()");
            GameLoop.RunFor(6);
            Lua("Home.Leave()");
            GameLoop.RunFor(6);
        }
        Lua("Home.AddFish('103', Records('HomeCreatureFactory')[1].id)");
        Assert.Equal(true, Lua("""
            local data, start = PlayerData.ServerData, GetCA(99900060)
            local later = data.later
            return data.station == start.stationId and data.trip == nil and data.errand.id == start.errandId and data.roles['10009999'] == nil
              and later.station == 83009999 and later.trip.remain == 40 and later.errand.num == 2 and later.roles['10009999'].lv == 8 and data.paint.worn['9'] == 70599999
              and later.stored['101'] == 81309999 and #data.home.fish['103'] == 2 and #Home.Fish('103') == 1 and later.guests['99'] == 1 and later.rooms['81209999'] ~= nil and data.roles['10000002'].laterGear['1'] == 11809999
            """));
        Assert.DoesNotContain(Logged, static line => line.StartsWith("Error") || line.StartsWith("Exception"));
        // Stands for the later version, which has all these records.
        Lua("""
            local later = PlayerData.ServerData.later
            newcomer = tostring(FindRecord('UnitFactory', '奈尔'))
            later.station, later.errand.id, later.roles = Records('HomeStationFactory')[3].id, Records('QuestFactory')[5].id, { [newcomer] = later.roles['10009999'] }
            later.stored['101'], later.guests, later.rooms = 81300027, nil, nil
            PlayerData.Save()
            PlayerData.Enter('Hazel')
            """);
        Assert.Equal(true, Lua("""
            local data = PlayerData.ServerData
            return data.later == nil and data.home.stored['101'] == 81300027 and data.station == Records('HomeStationFactory')[3].id and data.trip.remain == 40 and data.errand.num == 2 and data.roles[newcomer].lv == 8
            """));
    }
}
