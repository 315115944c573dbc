using Plume;

namespace Game.Tests.ui;

/// <summary>The Marigold's Log, opened from the bag on the platform.</summary>
public class LogTests : StartedGameTest
{
    private const string Book = "UI/Log/Log";

    public LogTests()
    {
        Lua("PlayerData.Enter('Hazel') Travel('Main', 'Viaduct', 'Saltlamp')");
        GameLoop.RunFor(5);
        Open();
    }

    [Fact]
    public void Every_page_can_be_read_found_or_not()
    {
        ReadAll();
        Lua("""
            for _, page in ipairs(Records('LogFactory')) do
              Log.Find(page.subjectId)
              Log.Find(page.film)
              if page.mod == '唱片' then Log.Find(page.idCN) end
              if page.mod == '风景' then MapEventController.SetFlag(0, GetCA(page.subjectId).onEnterId) end
              if not Log.IsFound(page) then error(page.idCN .. ' stays blank') end
            end
            PlayerData.Enter('Hazel')
            """);
        Close();
        Open();
        ReadAll();
        Assert.Equal(Convert.ToDouble(Lua("return #Records('LogFactory')")), Convert.ToDouble(Lua("local count = 0 for _, page in ipairs(Records('LogFactory')) do if Log.IsFound(page) then count = count + 1 end end return count")));
    }

    [Fact]
    public void All_pages_of_a_kind_lie_together_behind_their_tab()
    {
        var kinds = ((string)Lua("local kinds = {} for _, page in ipairs(Records('LogFactory')) do kinds[#kinds + 1] = page.mod end return table.concat(kinds, ' ')")!).Split(' ');
        Assert.Equal(kinds.Distinct().Count() - 1, kinds.Zip(kinds.Skip(1)).Count(static next => next.First != next.Second));
    }

    [Fact]
    public void Its_title_is_written_in_the_players_language()
    {
        var titles = new[] { "zh", "en" }.Select(static language =>
        {
            GameSetting.Instance.defaultLanguage = language;
            Partner.Manager<TranslateManager>().LoadTranslateList();
            return Partner.Manager<ResManager>().GetRes<Sprite>("log/title");
        });
        Assert.Equal(2, titles.Distinct().Count());
    }

    [Fact]
    public void The_screens_music_waits_for_a_record_or_a_film_and_goes_on_afterwards()
    {
        Lua("Log.Find('video/departure')");
        Click("Log_Group_Book_Group_Tabs_Btn_Films_Click");
        Click("Group_Leaf_Prefab_Btn001_Click");
        Assert.False(IsHeard("main"));
        // The page is far away, so that its leaf is reused at once.
        Click("Log_Group_Book_Group_Tabs_Btn_Crew_Click");
        Assert.True(IsHeard("main"));
        Click("Log_Group_Book_Group_Tabs_Btn_Records_Click");
        Click("Group_Leaf_Prefab_Btn002_Click", 3);
        Assert.Equal((true, false), (IsHeard("book_title"), IsHeard("main")));
        Click("Group_Leaf_Prefab_Btn002_Click");
        Assert.Equal((false, false), (IsHeard("book_title"), IsHeard("main")));
        Click("Group_Leaf_Prefab_Btn002_Click", 3);
        Assert.True(IsHeard("book_title"));
        Close();
        Assert.Equal((false, true, false), (IsHeard("book_title"), IsHeard("main"), Panels.GetPanel(Book)!.Owner.Active));
        AssertNothingFailed();
    }

    [Fact]
    public void Also_a_lost_fight_leaves_word_of_who_came()
    {
        Lua("Battles.Start(20100001) GetCA(20100001).enemyBookId = FindRecord('UnitFactory', '敲钟人')");
        GameLoop.RunFor(6);
        Lua("""Battles.Finish('{"isWin":false,"duration":60,"deadRoleList":[],"roleInfoList":{}}')""");
        Assert.Equal("灰蛾 敲钟人 book_battle", Lua("""
            local found = {}
            for _, page in ipairs(Records('LogFactory')) do
              if page.mod ~= '乘员' and not page.isKnown and Log.IsFound(page) then found[#found + 1] = page.idCN end
            end
            return table.concat(found, ' ')
            """));
        AssertNothingFailed();
    }

    [Fact]
    public void Foes_that_came_by_chance_are_known_also_once_they_have_fallen()
    {
        Lua(Experienced + "PlayerData.See(GetCA(20100102).paragraphId) Battles.Start(20100102)");
        GameLoop.RunFor(6);
        Lua("met = Log.Standing()");
        foreach (var foe in Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team2).ToArray())
            foe.Dead();
        GameLoop.RunFor(4);
        Lua("""Battles.Finish('{"isWin":false,"duration":60,"deadRoleList":[],"roleInfoList":{}}')""");
        Assert.True((bool)Lua("for _, foe in ipairs(met) do if not Log.IsFound(foe.page) then return false end end return #met > 0")!);
        AssertNothingFailed();
    }

    [Fact]
    public void A_signature_takes_one_stroke_and_stays_its_conductors()
    {
        Write(1060, 420, 1000, 420);
        Assert.Null(Lua("return PlayerData.ServerData.log"));
        Write(1060, 420, 1400, 480);
        var signed = Lua("return Json.encode(PlayerData.ServerData.log.signature)");
        Write(1060, 480, 1400, 420);
        Lua("PlayerData.Enter('Quill')");
        Assert.Null(Lua("return PlayerData.ServerData.log"));
        Lua("PlayerData.Enter('Hazel')");
        Assert.Equal(signed, Lua("return Json.encode(PlayerData.ServerData.log.signature)"));
        Close();
        Open();
        Assert.InRange(World.FindFirst<UIBrush>()!.line!.Points.Count, 12, 60);
        AssertNothingFailed();
    }

    [Fact]
    public void Two_presses_in_one_frame_turn_one_page()
    {
        Hand.MoveTo(Panels.GetPanel(Book)!.Owner.Find("Group_Book/Btn_Next")!);
        for (var count = 0; count < 4; count++)
            Input.SetButton(0, count % 2 == 0);
        GameLoop.RunFor(2);
        Click("Log_Group_Book_Btn_Next_Click", 2);
        Assert.Equal(2, World.FindFirst<UIPage>()!.pageController.RectTransform.AnchoredPosition.x / -1484, 0.001f);
    }

    [Fact]
    public void Pages_are_seen_also_by_leafing_quickly()
    {
        for (var press = 0; press < 3; press++)
            Click("Log_Group_Book_Btn_Next_Click", 0.15f);
        Assert.InRange(Panels.GetPanel(Book)!.Owner.Find("Group_Book/Img_Old")!.Get<Image>()!.FillAmount, 0, 0.1f);
    }

    [Fact]
    public void In_an_upright_window_the_ink_lies_under_the_pen()
    {
        Close();
        Screen.WindowIs(1080, 1920);
        Open();
        var ink = World.FindAll<RawImage>().First(static image => image.Name == "RawImg_Ink");
        Assert.Equal(540, ink.Owner.GetAbove<Canvas>()!.ToScreen(ink.Owner.Position).x, 0.5f);
    }

    private static void Open()
    {
        Panels.Open("UI/Bag/Bag");
        GameLoop.RunFor(0.5);
        Lua("require('UIBag/UIBagLuaBehaviour')[3].Bag_Group_Window_Btn_Log_Click()");
        Click("Log_Group_Cover_Btn_Open_Click");
    }

    private static void Close()
    {
        Lua("require('UIBag/UIBagLuaBehaviour')[3].Bag_Group_Window_Btn_Close_Click()");
        GameLoop.RunFor(1);
    }

    private static void Click(string name, float seconds = 0.7f)
    {
        Lua($"require('UILog/UILogLuaBehaviour')[3].{name}()");
        GameLoop.RunFor(seconds);
    }

    private void ReadAll()
    {
        for (var leaves = Convert.ToInt32(Lua("return #Records('LogFactory')")); leaves > 0; leaves--)
        {
            Click("Log_Group_Book_Btn_Next_Click", 0.5f);
            Click("Group_Leaf_Prefab_Btn001_Click", 0.2f);
        }
        AssertNothingFailed();
        Click("Log_Group_Book_Group_Tabs_Btn_Crew_Click");
        Click("Log_Group_Book_Btn_Back_Click");
    }

    private static void Write(float fromX, float fromY, float toX, float toY)
    {
        Input.MovePointer(fromX, fromY);
        GameLoop.RunFor(0.1);
        Input.SetButton(0, true);
        for (var step = 0; step <= 20; step++)
        {
            Input.MovePointer(fromX + (toX - fromX) * step / 20, fromY + (toY - fromY) * step / 20);
            GameLoop.RunFor(Clock.Step);
        }
        Input.SetButton(0, false);
        GameLoop.RunFor(0.2);
    }
}
