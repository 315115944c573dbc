using tarn.home;

namespace Game.Tests.home;

/// <summary>The rooms as a player meets them: furniture is taken, moved, put away and found again.</summary>
public class HomeScreenTests : StartedGameTest
{
    public HomeScreenTests()
    {
        // A player comes in from the platform.
        Lua("PlayerData.Enter('') Staged.Arrive() Home.Enter()");
        for (var tenths = 0; Rooms.homeMode != HomeMode.TrainInnerMode; tenths++)
        {
            Assert.True(tenths < 300, "The coaches never open.");
            GameLoop.RunFor(0.1f);
        }
        GameLoop.RunFor(1);
        AssertNothingFailed();
    }

    private static HomeManager Rooms => Partner.Manager<HomeManager>();

    private static RoomVO Galley => Rooms.GetRoom(0);

    private static SceneObject Shelf => Panels.GetPanel("UI/Home/Home")!.Owner.Find("Group_Arrange/Group_Shelf/ScrollGrid_Store/Viewport/Grid")!;

    [Fact]
    public void A_piece_goes_with_the_pointer_and_stays_there()
    {
        Click("Look_Btn_Arrange");
        var table = Piece("圆桌");
        Press(table);
        var (x, y) = (Input.Pointer.x, Input.Pointer.y);
        Hand.MoveTo(x, 0);
        Assert.Equal(Galley.ca.CoachZ - table.ca.Rows, table.PosY);
        Hand.MoveTo(x - 102, y);
        Assert.Equal((17, 2), (table.PosX, table.PosY));
        Assert.True(table.isBlock, "It stands in the armchair.");
        Click("Arrange_Group_Shelf_Btn_Done");
        Assert.Equal(HomeMode.DesignMode, Rooms.homeMode);

        Hand.MoveTo(Input.Pointer.x + 170, Input.Pointer.y);
        Hand.Release();
        Press(table);
        Hand.MoveTo(Input.Pointer.x + 40, Input.Pointer.y);
        Assert.Equal((23, 2), (table.PosX, table.PosY));
        Hand.MoveTo(Input.Pointer.x - 40, Input.Pointer.y);
        Hand.Release();
        Click("Arrange_Group_Shelf_Btn_Done");
        Assert.Equal(HomeMode.TrainInnerMode, Rooms.homeMode);
        Assert.Contains($"\"ufid\":{table.ufid},\"skinId\":{table.SkinId},\"x\":22,\"y\":2", Layout());
        AssertNothingFailed();
    }

    [Fact]
    public void What_is_put_away_waits_on_the_shelf_until_all_is_put_back()
    {
        Click("Look_Btn_Arrange");
        var chair = Piece("扶手椅");
        Press(chair);
        Hand.Release();
        Click("Arrange_Group_Piece_Btn_Turn");
        Assert.Equal("扶手椅（反）", chair.skinCA!.idCN);
        Click("Arrange_Group_Piece_Btn_Store");
        Assert.DoesNotContain(chair, Galley.floorFurniture);
        Click("Arrange_Group_Shelf_Btn_Undo");
        Assert.Equal((chair.ufid, null), (Piece("扶手椅").ufid, OnShelf(chair.ufid)));

        Click("Look_Btn_Arrange");
        Press(Piece("扶手椅"));
        Hand.Release();
        Click("Arrange_Group_Piece_Btn_Store");
        // If the game ends here, the chair is still in the room.
        Assert.Null(OnShelf(chair.ufid));
        Assert.Contains($"\"ufid\":{chair.ufid},", Layout());
        Click("Arrange_Group_Shelf_Btn_Done");
        Assert.Equal((chair.ca.id, null), (OnShelf(chair.ufid), Piece("扶手椅")));
        Assert.DoesNotContain($"\"ufid\":{chair.ufid},", Layout());
        AssertNothingFailed();
    }

    [Fact]
    public void Another_look_leaves_other_cells_free()
    {
        var chair = Piece("扶手椅");
        var turned = Convert.ToInt32(Lua("return FindRecord('HomeFurnitureSkinFactory', '扶手椅（反）')"));
        var (holes, bases) = (((HomeFurnitureSkinCA)CBus.Instance.GetCA(turned)!).furnitureHoleList, ((HomeFurnitureSkinCA)CBus.Instance.GetCA(turned)!).baseResList);
        holes.Add(new() { xLength = 1, yLength = 1 });
        bases.Add(new() { resPath = "Home/Furniture/AquariumBase" });
        var corner = Galley.floorMap.GetTileVO(chair.PosX, chair.PosY)!;
        foreach (var look in new[] { turned, 0, turned, 0 })
        {
            Rooms.ChangeFurnitureSkin(0, chair.ufid, look);
            Assert.Equal((look == 0, look == 0), (corner.homeFurniture.Contains(chair), chair.view!.LocalPosition.y == 0));
        }
        holes.Clear();
        bases.Clear();
    }

    [Fact]
    public void Whoever_goes_back_is_asked_what_to_do_with_a_changed_room()
    {
        Click("Look_Btn_Arrange");
        // A piece that was only touched is no change.
        Press(Piece("扶手椅"));
        Hand.Release();
        Click("Bar_Group_Header_Btn_Back");
        Assert.Equal(HomeMode.TrainInnerMode, Rooms.homeMode);

        Click("Look_Btn_Arrange");
        Press(Piece("扶手椅"));
        Hand.Release();
        Click("Arrange_Group_Piece_Btn_Store");
        Click("Bar_Group_Header_Btn_Back");
        Assert.Equal((HomeMode.DesignMode, true), (Rooms.homeMode, Lua("return Panels():IsTipOpened('UI/Common/Prompt')")));
        Hand.Tap(Key.Escape);
        GameLoop.RunFor(0.5f);
        Assert.Equal(HomeMode.DesignMode, Rooms.homeMode);

        Click("Bar_Group_Header_Btn_Back");
        Lua("CommonTips.prompt.onNo()");
        Assert.Equal((HomeMode.TrainInnerMode, true), (Rooms.homeMode, Piece("扶手椅") is not null));
        AssertNothingFailed();
    }

    [Fact]
    public void A_guest_keeps_his_seat_while_the_player_is_away()
    {
        var bunk = Piece("双层铺").ufid;
        Lua($"Manager('HomeCharacterManager'):InitContinuousOp(Manager('HomeCharacterManager'):GetPassenger('1'), '{bunk}', 0, 60) Home.Leave()");
        GameLoop.RunFor(8);
        Assert.Null(Partner.Manager<HomeCharacterManager>().GetPassenger("1"));
        Lua("Home.Enter()");
        GameLoop.RunFor(5);
        Assert.Contains(Piece("双层铺").user, static one => one == Partner.Manager<HomeCharacterManager>().GetPassenger("1") && one.IsIn(enCharacterStates.work));
        AssertNothingFailed();
    }

    [Fact]
    public void Guests_who_have_come_along_get_off_and_pay_even_if_the_player_only_looks_in()
    {
        for (var stop = 2; stop < 12 && Look(stop) == 0; stop++)
            Assert.Equal(0, Look(stop));
        Assert.True(Tickets() > 0);
        AssertNothingFailed();

        static int Tickets() => Convert.ToInt32(Lua("return PlayerData.Num(Config().ticketItemId)"));

        static int Look(int stop)
        {
            Lua("Home.Leave()");
            GameLoop.RunFor(8);
            Lua($"PlayerData.ServerData.visits.count[tostring(PlayerData.ServerData.station)] = {stop} Home.Enter()");
            GameLoop.RunFor(5);
            return Tickets();
        }
    }

    [Fact]
    public void A_seat_that_somebody_has_taken_meanwhile_is_taken()
    {
        var (chair, guest, tam) = (Piece("扶手椅"), Partner.Manager<HomeCharacterManager>().GetPassenger("1")!, Partner.Manager<HomeCharacterManager>().GetCharacterById(70000003)!);
        guest.workPart!.SetWork(chair);
        Partner.Manager<HomeCharacterManager>().InitContinuousOp(tam, chair.ufid, 0, 60);
        Assert.Equal((false, true), (chair.CanAddUser(guest), chair.CanAddUser(tam)));
    }

    [Theory]
    [InlineData("Store")]
    [InlineData("Turn")]
    public void Whoever_minds_a_piece_goes_on_after_the_room_was_arranged_unless_his_place_is_gone(string change)
    {
        const int Bruno = 70000001;
        Lua($"Jobs.Send({Bruno}, Home.Manager():GetRoom(0):GetFurniture('{Piece("暖炉").ufid}'))");
        GameLoop.RunFor(20);
        Click("Look_Btn_Arrange");
        Click("Arrange_Group_Shelf_Btn_Done");
        Assert.Contains(Piece("暖炉").user, static one => one.ca.id == Bruno && one.IsIn(enCharacterStates.work));

        Click("Look_Btn_Arrange");
        Press(Piece("暖炉"));
        Hand.Release();
        Click("Arrange_Group_Piece_Btn_" + change);
        Click("Arrange_Group_Shelf_Btn_Done");
        Assert.Null(Lua($"return Jobs.Of({Bruno})"));
        AssertNothingFailed();
    }

    [Fact]
    public void Nobody_comes_in_through_furniture_before_the_door()
    {
        Galley.SetFurniture(34, 4, Piece("双层铺"), true);
        Lua("Guests.Invite(3, 0)");
        var guest = Partner.Manager<HomeCharacterManager>().GetPassenger("3")!;
        Assert.True(guest.curTile!.isEmpty(""));
        AssertNothingFailed();
    }

    [Fact]
    public void Nobody_begins_inside_furniture()
    {
        Galley.SetFurniture(15, 4, Piece("双层铺"), true);
        Lua("Manager('HomeCharacterManager'):RecycleAll() Home.Board()");
        Assert.All(Partner.Manager<HomeCharacterManager>().Everybody, static one => Assert.True(one.curTile!.isEmpty("")));
        AssertNothingFailed();
    }

    [Fact]
    public void A_coach_full_of_furniture_takes_guests_too()
    {
        foreach (var tile in Galley.floorMap.vo.grid)
            tile.homeFurniture.Add(Piece("双层铺"));
        Lua("Guests.Invite(3, 0)");
        GameLoop.RunFor(1);
        AssertNothingFailed();
    }

    [Fact]
    public void A_damaged_layout_costs_no_furniture()
    {
        Assert.ThrowsAny<Exception>(() => Rooms.LoadJson(0, """{"1":[{"id":81300020,"ufid":101,"skinId":0,"x":0}]}"""));
        Assert.NotNull(Piece("暖炉"));
    }

    [Fact]
    public void What_the_game_has_no_more_is_left_out_everywhere()
    {
        const int Gone = 81399999, GoneSkin = 90499999;
        var (table, chair) = (Piece("圆桌"), Piece("扶手椅"));
        var layout = Rooms.GetRoomJson(0).Replace($"\"id\":{chair.ca.id}", $"\"id\":{Gone}")
            .Replace($"\"ufid\":{table.ufid},\"skinId\":{table.SkinId}", $"\"ufid\":{table.ufid},\"skinId\":{GoneSkin}");
        Lua($"local home = Home.Data() home.rooms[1].layout = '{layout}' home.stored['900'] = {Gone} home.album = {{ {{ coach = home.rooms[1].coach, day = '', layout = '{layout}' }} }}");
        Lua("Home.Leave()");
        GameLoop.RunFor(8);
        Lua("Home.Enter()");
        GameLoop.RunFor(8);
        Assert.Equal((HomeMode.TrainInnerMode, null), (Rooms.homeMode, Piece("扶手椅")));
        Assert.Equal(table.ca.defaultSkin.id, Piece("圆桌").SkinId);
        Assert.Contains(Logged, static line => line.Contains($"{Gone}"));

        Click("Look_Btn_Arrange");
        Click("Arrange_Btn_Album");
        Click("Arrange_Group_Album_ScrollGrid_Pages_Item_Btn_Furnish", "nil, 2");
        Click("Arrange_Group_Album_Btn_Done");
        AssertNothingFailed();
    }

    [Fact]
    public void A_hurried_second_click_takes_nothing_in_hand()
    {
        Lua("require('UIHome/UIHomeLuaBehaviour')[3].Home_Group_Look_Btn_Furniture_Click()");
        Press(Piece("扶手椅"));
        Assert.Equal((true, Piece("扶手椅")), (Rooms.isTween, Rooms.moveFurniture));
        Hand.MoveTo(Input.Pointer.x + 9, Input.Pointer.y);
        Hand.Release();
        Assert.Equal((true, null), (Rooms.isTween, Rooms.moveFurniture));
        GameLoop.RunFor(1);

        // A held piece that is put away leaves the hand.
        Press(Piece("扶手椅"));
        Click("Arrange_Group_Piece_Btn_Store");
        Assert.Null(Rooms.moveFurniture);
        Hand.Release();

        // A key takes a piece from the shelf, but doesn't hold it.
        Click("Arrange_Btn_Shelf");
        Click("Arrange_Group_Shelf_ScrollGrid_Store_Item_Btn_Take", "nil, 1");
        Assert.Null(Rooms.moveFurniture);

        // It also takes the hand off a piece that was on the way somewhere, which stays there and can be pressed again.
        var table = Piece("圆桌");
        Press(table);
        Hand.MoveTo(Input.Pointer.x + 60, Input.Pointer.y);
        Assert.DoesNotContain(table.BoxColliders, static box => box.Enabled);
        Click("Arrange_Group_Shelf_ScrollGrid_Store_Item_Btn_Take", "nil, 1");
        Assert.All(table.BoxColliders, static box => Assert.True(box.Enabled));
        AssertNothingFailed();
    }

    [Fact]
    public void A_full_room_takes_no_more_and_is_kept_without_the_piece_in_the_way()
    {
        Lua("Home.Data().stored = {} Home.Receive(FindRecord('HomeFurnitureFactory', '双层铺'), 12)");
        Click("Look_Btn_Arrange");
        Press(Piece("扶手椅"));
        Hand.Release();
        Click("Arrange_Group_Piece_Btn_Turn");
        var before = Placed().Length;
        for (var time = 0; time < 12; time++)
            Click("Arrange_Group_Shelf_ScrollGrid_Store_Item_Btn_Take", "nil, 1");
        var added = Placed().Length - before;
        Assert.InRange(added, 1, 11);
        // A touch elsewhere lets go of the piece.
        Lua("require('UIHome/Arrange').HideButtons() require('UIHome/UIHomeLuaBehaviour')[1].quit()");
        Assert.Contains($"\"skinId\":{Piece("扶手椅").SkinId},", Layout());
        Assert.Equal(13L - added, Lua("local count = 0 for _ in pairs(Home.Data().stored) do count = count + 1 end return count"));
        AssertNothingFailed();
    }

    [Fact]
    public void Alike_pieces_share_a_card()
    {
        Lua("""
            for name, num in pairs { ['双人野餐篮'] = 36, ['吊灯'] = 2, ['鱼缸'] = 3 } do Home.Receive(FindRecord('HomeFurnitureFactory', name), num) end
            local home, one = Home.Data(), {}
            for ufid, id in pairs(home.stored) do one[GetCA(id).idCN] = ufid end
            home.glass, home.fish = { [one['吊灯']] = 4 }, { [one['鱼缸']] = { Records('HomeCreatureFactory')[1].id } }
            """);
        Click("Look_Btn_Arrange");
        Assert.Equal(["", "", "", "", "", "", "×2", "×2", "×36"], Shelf.Children.Where(static card => card.Active).Select(static card => card.Find("Txt_Num")!.Get<Label>()!.Text).Order());
        AssertNothingFailed();
    }

    [Fact]
    public void New_pieces_for_the_wall_hang_side_by_side_below_the_ceiling()
    {
        Lua("Home.Data().stored = {} Home.Receive(FindRecord('HomeFurnitureFactory', '吊灯'), 5) Home.Receive(FindRecord('HomeFurnitureFactory', '三角彩旗'), 1)");
        Click("Look_Btn_Arrange");
        for (var piece = 0; piece < 6; piece++)
            Click("Arrange_Group_Shelf_ScrollGrid_Store_Item_Btn_Take", "nil, 1");
        Assert.Equal([10, 10, 10, 10, 10, 10], Rows("吊灯"));
        // There is no room for a second string of pennants beside the first.
        Assert.Equal([13, 12], Rows("三角彩旗"));
        Assert.False(Galley.wallMap.IsTileError());
        AssertNothingFailed();

        static IEnumerable<int> Rows(string name) => Galley.wallFurniture.Where(piece => piece.ca.idCN == name).Select(static piece => piece.PosY);
    }

    [Theory]
    [InlineData(0.12f)]
    [InlineData(0.2f)]
    [InlineData(0.45f)]
    public void Quick_presses_on_a_pile_take_nothing_from_the_next_one(float pause)
    {
        // More kinds than the shelf shows at once: when the last one goes, the others move to the right.
        Lua("for _, good in ipairs(Home.Goods()) do Home.Receive(Shops.Contents(good)[1].id, 2) end");
        Click("Look_Btn_Arrange");
        foreach (var end in new[] { 0, 1 })
        {
            Shelf.GetAbove<ScrollView>()!.Position = new(end, 0);
            GameLoop.RunFor(0.5f);
            var cards = Shelf.Children.Where(static cell => cell.Active).OrderBy(static cell => cell.Position.x);
            Hand.MoveTo((end == 0 ? cards.First() : cards.Last()).Find("Txt_Num")!);
            var before = Placed();
            for (var start = Clock.Now; Clock.Now < start + 1.1;)
            {
                Hand.Click();
                GameLoop.RunFor(pause);
            }
            var taken = Placed().Except(before).ToArray();
            Assert.Equal((2, taken[0].ca), (taken.Length, taken[1].ca));
            GameLoop.RunFor(1);
        }
        AssertNothingFailed();
    }

    [Fact]
    public void A_card_that_is_dragged_into_the_room_brings_its_piece_along()
    {
        Click("Look_Btn_Arrange");
        var before = Placed();
        Drag("花箱", 300, 0);
        Assert.Null(Rooms.moveFurniture);
        Hand.Release();
        GameLoop.RunFor(1);
        Assert.Equal(before, Placed());

        Drag("花箱", 0, 200);
        Hand.MoveTo(1200, 250);
        var planter = Piece("花箱");
        Assert.Equal(planter, Rooms.moveFurniture);
        Assert.InRange(Vector2.Distance(Input.Pointer, (Vector2)Rooms.cam!.homeCamera!.WorldToScreen(planter.container!.Position)), 0, 40);
        Assert.Equal(0, Shelf.Rect!.AnchoredPosition.x);
        Assert.DoesNotContain(Shelf.Children, static cell => cell.Find("Btn_Take")!.Get<Button>()!.Look == ControlState.Hovered);
        Hand.Release();
        Assert.Equal((null, planter.view), (Rooms.moveFurniture, Rooms.cam.renderSceneObject));

        // The pointer can't hold a wallpaper.
        Drag("鼠尾草墙纸", 0, 200);
        GameLoop.RunFor(0.5f);
        Assert.Equal(("鼠尾草墙纸", null), (Galley.wallFur!.ca.idCN, Rooms.moveFurniture));
        Assert.Equal(2, Placed().Except(before).Count());
        AssertNothingFailed();
    }

    [Fact]
    public void Two_quick_clicks_end_the_look_at_the_room_alone()
    {
        var screen = Panels.GetPanel("UI/Home/Home")!.Owner;
        Hand.Click(screen.Find("Group_Look/Btn_Look")!);
        GameLoop.RunFor(1);
        Assert.False(screen.Find("Group_Bar")!.Active);
        Hand.Click();
        GameLoop.RunFor(0.1f);
        Hand.Click();
        GameLoop.RunFor(1);
        Assert.True(screen.Find("Group_Bar")!.Active);
        AssertNothingFailed();
    }

    [Fact]
    public void A_note_about_a_piece_goes_when_the_piece_is_in_order()
    {
        Click("Look_Btn_Furniture");
        Try("双人野餐篮");
        GameLoop.RunFor(0.5f);
        Assert.True(IsNoted());
        Galley.SetFurniture(Piece("双人野餐篮").PosX, Galley.ca.CoachZ, Piece("双人野餐篮"), true);
        GameLoop.RunFor(0.5f);
        Assert.False(IsNoted());

        Galley.SetFurniture(Piece("圆桌").PosX, Piece("圆桌").PosY, Piece("扶手椅"), true);
        Click("Arrange_Group_Sale_Btn_Done");
        Assert.True(IsNoted());
        Click("Arrange_Group_Shelf_Btn_Undo");
        Assert.False(IsNoted());
        AssertNothingFailed();

        static bool IsNoted() => Panels.GetPanel("UI/Common/Notes")?.Owner.Active == true;
    }

    [Fact]
    public void The_gramophone_opens_the_log_at_its_records()
    {
        Lua($"Home.screen.Look(CS.Engine.Vector3(0, 0, 0), '{Rooms.rooms!.SelectMany(static room => room.floorFurniture).First(static piece => piece.ca.idCN == "留声机与箱子").ufid}', 81300024)");
        Click("Words_Btn_Closer");
        Lua("require('UILog/UILogLuaBehaviour')[3].Log_Group_Cover_Btn_Open_Click()");
        GameLoop.RunFor(1);
        Assert.True(Panels.GetPanel("UI/Log/Log")!.Owner.Find("Group_Book/Group_Tabs/Btn_Records/Img_Chosen")!.Active);
        // A film has its own music, and the coaches' music follows it.
        var music = Partner.Manager<SoundManager>().MusicId;
        Lua("require('UILog/Projector').click(nil, { film = 'deepcut' })");
        GameLoop.RunFor(1);
        Assert.NotEqual(music, Partner.Manager<SoundManager>().MusicId);
        Lua("require('UIEnding/UIEndingLuaBehaviour')[3].Ending_Btn_Skip_Click()");
        GameLoop.RunFor(3);
        Assert.Equal(music, Partner.Manager<SoundManager>().MusicId);
        Lua("require('UILog/UILogLuaBehaviour')[3].Log_Btn_Close_Click()");
        GameLoop.RunFor(1);
        Assert.Equal("UI/Home/Home", Panels.GetCurrentPanelURL());
        AssertNothingFailed();
    }

    [Fact]
    public void What_is_tried_out_goes_back_and_what_is_bought_stays()
    {
        var oil = Oil();
        Click("Look_Btn_Furniture");
        Try("车站座钟");
        Assert.NotNull(Piece("车站座钟"));
        Try("书架");
        Assert.Null(Piece("车站座钟"));
        Click("Arrange_Group_Sale_Btn_Buy");
        var bought = Piece("书架").ufid;
        Try("苹果箱");
        Click("Arrange_Group_Sale_Btn_Buy");
        // What is tried out on a piece of the player's goes back without it.
        Try("一盆金盏花");
        Piece("一盆金盏花").SetPileUpLayer(Piece("苹果箱"), false);
        Try("阅读灯");
        Assert.Equal((true, null), (Piece("苹果箱") is not null, Piece("一盆金盏花")));
        Assert.Equal(oil - 365, Oil());

        Click("Arrange_Btn_Shelf");
        Assert.Null(Piece("阅读灯"));
        Click("Arrange_Group_Shelf_Btn_Undo");
        Assert.Null(Piece("书架"));
        Assert.Equal(1, Convert.ToInt32(Lua($"return Home.Owned(Home.Data().stored['{bought}'])")));

        Click("Look_Btn_Furniture");
        Try("阅读灯");
        Click("Arrange_Group_Sale_Btn_Done");
        Assert.StartsWith((string)Lua("return GetCA(FindRecord('HomeFurnitureFactory', '阅读灯')).name")!, Panels.GetPanel("UI/Common/Notes")!.Owner.Find("Group_Note1/Txt_Words")!.Get<Label>()!.Text);
        AssertNothingFailed();
    }

    [Fact]
    public void The_players_wallpaper_comes_back_after_a_trial_and_goes_to_the_shelf_when_another_is_bought()
    {
        Click("Look_Btn_Arrange");
        var sage = (string)Lua("for ufid, id in pairs(Home.Data().stored) do if GetCA(id).idCN == '鼠尾草墙纸' then return ufid end end")!;
        Rooms.AddFurniture(0, OnShelf(sage)!.Value, sage, true);
        Click("Arrange_Btn_Sale");
        Try("夜空墙纸");
        Assert.Equal("夜空墙纸", Galley.wallFur!.ca.idCN);
        Click("Arrange_Group_Sale_Btn_Done");
        Assert.Equal((sage, null, HomeMode.TrainInnerMode), (Galley.wallFur!.ufid, OnShelf(sage), Rooms.homeMode));

        Lua("PlayerData.Give(Config().premiumItemId, 20)");
        Click("Look_Btn_Furniture");
        var before = Comfort();
        Try("夜空墙纸");
        Assert.Equal($"Comfort +{Comfort() - before}", Panels.GetPanel("UI/Home/Home")!.Owner.Find("Group_Arrange/Group_Sale/Txt_Comfort")!.Get<Label>()!.Text);
        Click("Arrange_Group_Sale_Btn_Buy");
        Click("Arrange_Group_Sale_Btn_Done");
        Assert.Equal(("夜空墙纸", true), (Galley.wallFur!.ca.idCN, OnShelf(sage) is not null));

        // The coach's own wallpaper can be hung again.
        Click("Look_Btn_Arrange");
        Hand.Click(Card("琥珀墙纸"));
        Click("Arrange_Group_Shelf_Btn_Done");
        Assert.Equal(("琥珀墙纸", before), (Galley.wallFur!.ca.idCN, Comfort()));
        Assert.Equal(1, Convert.ToInt32(Lua("return Home.Owned(FindRecord('HomeFurnitureFactory', '夜空墙纸'))")));
        AssertNothingFailed();
    }

    [Fact]
    public void A_new_piece_can_be_dragged_from_behind_another_one()
    {
        Click("Look_Btn_Furniture");
        Try("双人野餐篮");
        var (hamper, table) = (Piece("双人野餐篮"), Piece("圆桌"));
        Press(hamper, 2);
        Assert.Equal(hamper, Rooms.moveFurniture);
        Hand.MoveTo(Input.Pointer.x + 4, Input.Pointer.y);
        Hand.Release();
        Assert.Equal(hamper, Rooms.selectFurniture);
        // Who only clicks there means the piece in front.
        Press(hamper, 2);
        Hand.Release();
        Assert.Equal((table, table.view), (Rooms.selectFurniture, Rooms.cam!.renderSceneObject));
        Press(hamper, 2);
        Assert.Equal(table, Rooms.moveFurniture);
        AssertNothingFailed();
    }

    [Fact]
    public void The_buttons_of_a_piece_cover_neither_it_nor_the_pile_on_which_it_is_put()
    {
        Click("Look_Btn_Arrange");
        Rooms.CleanRoom(0);
        foreach (var (ufid, column) in new[] { ("901", 6), ("902", 12), ("903", 20) })
        {
            Rooms.AddFurniture(0, 81300055, ufid, false);
            Galley.SetFurniture(column, 0, Rooms.GetFurnitureByUfid(ufid)!, true);
        }
        Rooms.GetFurnitureByUfid("903")!.SetPileUpLayer(Rooms.GetFurnitureByUfid("902"), false);
        var crate = Rooms.GetFurnitureByUfid("901")!;
        foreach (var row in new[] { 4, 4, 0 })
        {
            Galley.SetFurniture(6, row, crate, true);
            Hand.Release();
            GameLoop.RunFor(0.5);
            Press(crate, beside: crate.BoxBounds.Extents.x - 0.2f);
            Assert.Equal(crate, Rooms.moveFurniture);
        }
        // Onto the upper one of the two
        Hand.MoveTo(Input.Pointer.x, Input.Pointer.y + 100);
        for (var cell = 0; cell < 6; cell++)
            Hand.MoveTo(Input.Pointer.x + 34, Input.Pointer.y);
        GameLoop.RunFor(0.2);
        Hand.Release();
        Assert.Equal(2, crate.PosZ);
        AssertNothingFailed();
    }

    [Fact]
    public void What_hangs_on_the_wall_takes_the_presses_on_it()
    {
        var lamp = Galley.wallFurniture.Find(static piece => piece.ca.idCN == "吊灯")!;
        Press(lamp, above: 0);
        Hand.Release();
        Assert.True(Panels.GetPanel("UI/Home/Home")!.Owner.Find("Group_Words")!.Active);
        GameLoop.RunFor(1 / 60f);
        Assert.True(IsHeard("type_tick"));
        Click("Look_Btn_Arrange");
        var (column, row) = (lamp.PosX, lamp.PosY);
        Press(lamp, above: 0);
        // The camera turns to the wall, which doesn't move the lamp.
        GameLoop.RunFor(1);
        Assert.Equal((lamp, column, row), (Rooms.moveFurniture, lamp.PosX, lamp.PosY));
        Hand.MoveTo(Input.Pointer.x - 100, Input.Pointer.y);
        Hand.Release();
        Assert.True(lamp.PosX < column);
        Click("Arrange_Group_Shelf_Btn_Done");
        Assert.Equal(HomeMode.TrainInnerMode, Rooms.homeMode);
        AssertNothingFailed();
    }

    [Fact]
    public void Each_piece_of_the_first_furniture_and_a_picture_over_a_bed_can_be_pressed()
    {
        Lua("""
            local pieces = Home.Pieces(Home.Manager():GetRoomJson(0))
            pieces[#pieces + 1] = { id = FindRecord("HomeFurnitureFactory", "三张明信片"), ufid = 905, skin = 0, x = 38, y = 11, z = 0 }
            Home.Manager():LoadJson(0, Home.Layout(pieces))
            """);
        for (var room = 0; room < 4; room++)
        {
            Click("Bar_Group_Train_Btn_Coach" + (room + 1));
            var shown = Rooms.GetRoom(room);
            Assert.Empty(shown.wallFurniture.Concat(shown.floorFurniture)
                .Where(static piece => !HomeFurniture.IsCovering(piece.ca.type.id) && piece.BoxColliders.Count > 0 && !CanBePressed(piece)).Select(static piece => piece.ca.idCN));
        }
        AssertNothingFailed();
    }

    [Fact]
    public void Pictures_stay_in_their_frames()
    {
        Rooms.AddFurniture(0, 81300073, "905", false);
        // What nobody holds is unloaded every ten seconds.
        GameLoop.RunFor(25);
        var pictures = Rooms.GetFurnitureByUfid("905")!.view!.GetAllBelow<SpriteRenderer>(includeInactive: true).Where(static picture => picture.Owner.Name == "Picture").ToArray();
        Assert.Equal(5, pictures.Length);
        Assert.All(pictures, static picture => Assert.True(picture.Sprite is { IsUsable: true }));
        AssertNothingFailed();
    }

    [Fact]
    public void A_carpet_takes_the_presses_on_all_of_it()
    {
        Click("Look_Btn_Arrange");
        var carpet = Piece("椭圆地毯");
        Press(carpet, -0.5f);
        Assert.Equal(carpet, Rooms.moveFurniture);
        Hand.Release();
        AssertNothingFailed();
    }

    [Fact]
    public void While_a_coach_is_furnished_the_buttons_to_the_others_rest()
    {
        var coach = Panels.GetPanel("UI/Home/Home")!.Owner.Find("Group_Bar/Group_Train/Btn_Coach2")!.Get<Button>()!;
        Assert.True(coach.CanBeUsed);
        Click("Look_Btn_Arrange");
        Assert.False(coach.CanBeUsed);
        Click("Arrange_Group_Shelf_Btn_Done");
        Assert.True(coach.CanBeUsed);
    }

    [Fact]
    public void The_buttons_of_the_highest_lamp_stay_below_the_bar()
    {
        Click("Look_Btn_Arrange");
        Rooms.AddFurniture(0, 81300047, "904", true);
        Galley.SetFurniture(20, 11, Rooms.GetFurnitureByUfid("904")!, true);
        Rooms.ReleaseMoveFurniture();
        GameLoop.RunFor(0.5f);
        var screen = Panels.GetPanel("UI/Home/Home")!.Owner;
        var (button, coach) = (screen.Find("Group_Arrange/Group_Piece/Btn_Store")!, screen.Find("Group_Bar/Group_Train/Btn_Coach1")!);
        Assert.True(button.Active);
        Assert.True(button.Position.y + button.Rect!.Size.y / 2 * button.LossyScale.y < coach.Position.y - coach.Rect!.Size.y / 2 * coach.LossyScale.y);
    }

    [Theory]
    [InlineData(5)]
    [InlineData(38)]
    public void Two_at_a_hamper_by_the_wall_both_sit_in_the_coach(int column)
    {
        Rooms.AddFurniture(0, 81300015, "904", false);
        Galley.SetFurniture(column, 2, Rooms.GetFurnitureByUfid("904")!, true);
        Lua("require('UIHome/Picnic').Begin(function() end)");
        var eaters = World.FindAll<TouchHandler>().Select(static touch => touch.data).OfType<HomeCharacter>().Where(static one => one.view!.Active).ToArray();
        Assert.Equal(2, eaters.Length);
        Assert.All(eaters, static one => Assert.InRange(one.view!.Position.x - Galley.model!.Position.x, 4, Galley.GetSize() - 4));
    }

    [Fact]
    public void A_piece_takes_the_presses_on_it_although_the_one_behind_is_outlined()
    {
        Click("Look_Btn_Arrange");
        var (chair, table) = (Piece("扶手椅"), Piece("圆桌"));
        Galley.SetFurniture(table.PosX - chair.ca.x + 1, table.PosY - 1, chair, true);
        GameLoop.RunFor(0.2f);
        Press(chair, beside: 0.2f - chair.BoxBounds.Extents.x);
        Hand.Release();
        Assert.Equal(chair.view, Rooms.cam!.renderSceneObject);
        Press(table, 3, 0.6f - table.BoxBounds.Extents.x);
        Assert.Equal(table, Rooms.moveFurniture);
        AssertNothingFailed();
    }

    [Fact]
    public void What_is_in_the_way_is_marked_only_while_the_room_is_arranged()
    {
        Click("Look_Btn_Arrange");
        Galley.SetFurniture(Piece("圆桌").PosX, Piece("圆桌").PosY, Piece("扶手椅"), true);
        Assert.True(Rooms.RefreshTiles(0, false));
        Rooms.FreeMode();
        Galley.floorMap.ForechTiles(static (_, mark) => Assert.False(mark.Active));
    }

    [Fact]
    public void A_focus_that_was_broken_off_hides_nothing_from_the_next_one()
    {
        foreach (var name in new[] { "圆桌", "扶手椅" })
        {
            Rooms.CamFocusToFurniture(Piece(name).ufid, default, 0.1f, true, true, null);
            Assert.True(Piece(name).container!.Active);
            Rooms.CloseCamAni();
        }
    }

    [Theory]
    [InlineData(0.1, HomeMode.DesignMode)]
    [InlineData(1, HomeMode.DesignMode)]
    [InlineData(1, HomeMode.TrainInnerMode)]
    public void Another_mode_ends_a_close_look(double after, HomeMode mode)
    {
        var place = Rooms.cam!.Owner.LocalPosition;
        Rooms.CamFocusToFurniture(Piece("圆桌").ufid, default, 0.5f, true, true, null);
        GameLoop.RunFor(after);
        if (mode == HomeMode.DesignMode)
            Rooms.DesignMode();
        else
            Rooms.OpenHome(0);
        GameLoop.RunFor(2);
        Assert.Equal((mode, false, false), (Rooms.homeMode, Rooms.cam.focusMode, Rooms.cam.isLock));
        Assert.All(Galley.floorFurniture, static piece => Assert.True(piece.container!.Active));
        if (mode == HomeMode.DesignMode)
            Rooms.FreeMode();
        Assert.Equal(place with { x = 0 }, Rooms.cam.Owner.LocalPosition with { x = 0 });
        AssertNothingFailed();
    }

    [Fact]
    public void A_room_that_is_shown_alone_is_on_its_layer()
    {
        const int Alone = 21;
        Lua("Manager('HomeCharacterManager'):RecycleAll()");
        Rooms.LoadRoom(Galley.ca.id, Layout(), Alone);
        Rooms.OpenHome(0);
        GameLoop.RunFor(0.1f);
        Assert.Equal([Alone], Galley.floorFurniture.SelectMany(static piece => piece.viewPart.viewList).Select(static shown => shown.Layer).Distinct());
    }

    [Fact]
    public void What_has_just_gone_cannot_be_pressed()
    {
        Click("Look_Btn_Arrange");
        Click("Arrange_Group_Shelf_ScrollGrid_Store_Item_Btn_Take", "nil, 1");
        var piece = Rooms.selectFurniture!;
        Galley.SetFurniture(piece.PosX, 4, piece, true);
        // All in one frame
        Start("Arrange_Group_Shelf_Btn_Undo");
        var place = Rooms.cam!.homeCamera!.WorldToScreen(piece.view!.Position + new Vector3(0, 1, 0));
        Input.MovePointer(place.x, place.y);
        Input.SetButton(0, true);
        Input.SetButton(0, false);
        GameLoop.RunFor(0.5);
        Assert.True(piece.isRecycled);
        AssertNothingFailed();
    }

    [Fact]
    public void A_pile_stands_as_before_at_the_next_visit_and_a_carpet_is_none_of_it()
    {
        const int Crate = 81300055, Marigolds = 81300056, Rug = 81300027;
        Lua($$"""
            Home.Data().rooms[1].layout = Home.Layout {
              { id = {{Rug}}, ufid = "900", skin = 0, x = 10, y = 2, z = 0 }, { id = {{Crate}}, ufid = "901", skin = 0, x = 10, y = 2, z = 0 },
              { id = {{Crate}}, ufid = "902", skin = 0, x = 10, y = 2, z = 1 },
              { id = {{Crate}}, ufid = "903", skin = 0, x = 20, y = 2, z = 0 }, { id = {{Crate}}, ufid = "904", skin = 0, x = 20, y = 2, z = 1 },
              { id = {{Crate}}, ufid = "905", skin = 0, x = 30, y = 2, z = 1 },
              { id = {{Rug}}, ufid = "906", skin = 0, x = 20, y = 2, z = 0 },
              { id = {{Crate}}, ufid = "907", skin = 0, x = 0, y = 0, z = 0 }, { id = {{Crate}}, ufid = "908", skin = 0, x = 0, y = 0, z = 1 },
            }
            Home.Leave()
            """);
        GameLoop.RunFor(8);
        Lua("Home.Enter()");
        GameLoop.RunFor(8);
        var (rug, lower, upper) = (Piece("椭圆地毯"), Rooms.GetFurnitureByUfid("901")!, Rooms.GetFurnitureByUfid("902")!);
        Assert.Empty(rug.furGroup);
        Assert.Equal([upper], lower.furGroup);
        Assert.Equal(lower.GetSelfHeight(false), upper.view!.LocalPosition.y, 0.01f);
        // Some looks keep a distance to what stands on them, also after their models were loaded anew.
        lower.skinCA!.pileUpOffsetZ = 0.5;
        lower.viewPart.UnloadRes();
        GameLoop.RunFor(0.1f);
        Assert.Equal(lower.GetSelfHeight(false) + 0.5f, upper.view.LocalPosition.y, 0.01f);
        lower.skinCA.pileUpOffsetZ = 0;
        Assert.Equal(0, Rooms.GetFurnitureByUfid("903")!.view!.LocalPosition.y);
        var last = Assert.Single(Rooms.GetFurnitureByUfid("907")!.furGroup);
        Assert.Equal("908", last.ufid);
        // It also does in a picture of the album.
        List<float> heights = [];
        Camera.AfterDraw += _ => heights.AddRange(World.FindAll<TouchHandler>().Select(static touch => touch.data).OfType<HomeFurniture>()
            .Where(piece => piece.ufid == "902" && piece != upper).Select(static piece => piece.view!.LocalPosition.y));
        Rooms.GetThumbnailByRoomJson(Rooms.GetRoomJson(0), 1640, 540, 0, 0, 438, 144);
        Assert.Equal(lower.GetSelfHeight(false), Assert.Single(heights), 0.01f);
        // What stood on a piece comes down when only that one goes.
        Galley.RemoveFurniture(Rooms.GetFurnitureByUfid("907")!, false);
        Assert.Equal((0, 0), (last.PosZ, last.view!.LocalPosition.y));
        // The crate below it is missing.
        Assert.Equal(0, Rooms.GetFurnitureByUfid("905")!.PosZ);
        // What stands on a crate goes up when something higher takes the crate's place.
        Rooms.UpGradeFurniture(0, "903", Marigolds);
        GameLoop.RunFor(0.1f);
        Assert.Equal(Rooms.GetFurnitureByUfid("903")!.GetSelfHeight(false), Rooms.GetFurnitureByUfid("904")!.view!.LocalPosition.y, 0.01f);
        // Three crates make the highest pile.
        Assert.Equal((true, false), (Rooms.GetFurnitureByUfid("905")!.CanPileUp(lower), Rooms.GetFurnitureByUfid("903")!.CanPileUp(lower)));
        // A pile stays together at the end of the coach, although a piece is wider than the others.
        Rooms.GetFurnitureByUfid("905")!.SetPileUpLayer(rug, false);
        Galley.SetFurniture(99, 2, Rooms.GetFurnitureByUfid("905")!, true);
        Assert.Equal((29, 29), (rug.PosX, Rooms.GetFurnitureByUfid("905")!.PosX));
        // Who takes the lower one away takes both.
        Rooms.selectFurniture = lower;
        Rooms.RemoveSelectFurniture(0);
        Assert.Equal((null, null), (Rooms.GetFurnitureByUfid("901"), Rooms.GetFurnitureByUfid("902")));
    }

    [Fact]
    public void What_is_pressed_while_the_camera_glides_to_another_coach_is_about_that_one()
    {
        Start("Bar_Group_Train_Btn_Coach3");
        GameLoop.RunFor(0.1f);
        Lua($"Home.screen.Look(CS.Engine.Vector3(0, 0, 0), '{Piece("扶手椅").ufid}', {Piece("扶手椅").ca.id})");
        Assert.False((bool)Lua("return require('UIHome/UIHomeView').Group_Words.self.Owner.ActiveSelf")!);
        Click("Look_Btn_Arrange");
        Assert.Equal((HomeMode.DesignMode, 2), (Rooms.homeMode, Rooms.lockRoomIndex));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(1920, 1080, 1920)]
    [InlineData(960, 1080, 1640)]
    public void A_picture_shows_the_whole_room_in_every_window(int width, int height, int drawn)
    {
        Rooms.CameraViewCoach(default);
        Screen.WindowIs(width, height);
        var widths = new List<int>();
        Camera.AfterDraw += camera => widths.Add(camera.Target!.Width);
        Rooms.GetThumbnailByRoomIdx(0, 1640, 540, 0, 0, 438, 144);
        Assert.Equal([drawn], widths);
    }

    [Fact]
    public void The_album_furnishes_one_room_a_frame_for_its_pictures()
    {
        Lua("local home = Home.Data() home.album = {} for place, room in ipairs(home.rooms) do home.album[place] = { coach = room.coach, day = '', layout = room.layout } end");
        Click("Look_Btn_Arrange");
        var frames = new List<int>();
        Camera.AfterDraw += _ => frames.Add(Clock.FrameCount);
        Click("Arrange_Btn_Album");
        Assert.Equal(5, frames.Count);
        Assert.Distinct(frames);
        AssertNothingFailed();
    }

    [Fact]
    public void A_page_of_the_album_furnishes_the_room_with_what_is_at_hand()
    {
        Click("Look_Btn_Arrange");
        var (first, stored) = (Rooms.GetRoomJson(0), Layout());
        Click("Arrange_Btn_Album");
        Click("Arrange_Group_Album_Btn_Keep");
        Click("Arrange_Btn_Shelf");
        Press(Piece("扶手椅"));
        Hand.Release();
        Click("Arrange_Group_Piece_Btn_Store");
        Assert.Null(Piece("扶手椅"));

        Click("Arrange_Btn_Album");
        Click("Arrange_Group_Album_ScrollGrid_Pages_Item_Btn_Furnish", "nil, 2");
        Assert.Equal(first, Rooms.GetRoomJson(0));
        // The player has only one such chair.
        Lua("local page = Home.Data().album[1] local pieces = Home.Pieces(page.layout) for _, piece in ipairs(pieces) do piece.id = FindRecord('HomeFurnitureFactory', '扶手椅') end page.layout = Home.Layout(pieces)");
        Click("Arrange_Btn_Album");
        Click("Arrange_Group_Album_ScrollGrid_Pages_Item_Btn_Furnish", "nil, 2");
        Assert.Single(Galley.floorFurniture, static piece => piece.ca.idCN == "扶手椅");
        Click("Arrange_Group_Album_Btn_Keep");
        Assert.Equal(Rooms.GetRoomJson(0), Lua("return Home.Data().album[1].layout"));
        foreach (var left in new[] { 1, 0 })
        {
            Click("Arrange_Group_Album_ScrollGrid_Pages_Item_Btn_Tear", "nil, 2");
            Assert.Equal(left + 1, Convert.ToInt32(Lua("return #Home.Data().album")));
            Lua("CommonTips.prompt.onYes()");
            Assert.Equal(left, Convert.ToInt32(Lua("return #Home.Data().album")));
        }
        // Nothing else shows the room as it was, so neither the end of the game nor another drawer's button keeps this one unasked.
        Lua("require('UIHome/UIHomeLuaBehaviour')[1].quit()");
        Assert.Equal(stored, Layout());
        Click("Arrange_Btn_Sale");
        Click("Arrange_Group_Sale_Btn_Done");
        Lua("CommonTips.prompt.onNo()");
        Assert.Equal(first, Rooms.GetRoomJson(0));
        AssertNothingFailed();
    }

    [Fact]
    public void Words_about_a_piece_lie_beside_it_or_above()
    {
        foreach (var piece in Galley.floorFurniture.Concat(Galley.wallFurniture).Where(piece => piece != Galley.floorFur && piece != Galley.wallFur))
        {
            piece.ClickUpAction(piece);
            var (x, y) = (Place("X"), Place("Y"));
            var (low, high) = (Rooms.GetUIPosition(piece.BoxBounds.Min), Rooms.GetUIPosition(piece.BoxBounds.Max));
            Assert.True(x + 170 <= low.x || x - 170 >= high.x || y >= high.y, $"{piece.ca.idCN}: {x}, {y} at {low} to {high}");
        }
        AssertNothingFailed();

        static float Place(string axis) => Convert.ToSingle(Lua($"return require('UIHome/UIHomeView').Group_Words.self:GetAnchoredPosition{axis}()"));
    }

    [Fact]
    public void A_closer_look_hides_only_what_covers_the_piece()
    {
        Lua("""
            local pieces = Home.Pieces(Home.Manager():GetRoomJson(0))
            for place, piece in ipairs { { "三张明信片", 15, 4 }, { "双人野餐篮", 22, 4 } } do
              pieces[#pieces + 1] = { id = FindRecord("HomeFurnitureFactory", piece[1]), ufid = 904 + place, skin = 0, x = piece[2], y = piece[3], z = 0 }
            end
            Home.Manager():LoadJson(0, Home.Layout(pieces))
            """);
        GameLoop.RunFor(0.1f);
        foreach (var (name, covering) in new (string, string[])[]
        {
            ("三张明信片", ["扶手椅", "圆桌"]),
            // The stove is lower than the pans, but its pipe isn't.
            ("铜锅", ["暖炉"]),
            ("圆桌", ["双人野餐篮"]),
            ("椭圆地毯", ["双人野餐篮"]),
            ("吊灯", []),
        })
        {
            LookCloser(name);
            Assert.Equal(covering, Hidden());
            // A lamp shines into the picture from outside of it.
            Assert.True(Placed().First(static piece => piece.ca.idCN == "吊灯").viewPart.IsLoaded);
            Click("Closer_Group_Paper_Btn_Back");
            Assert.Empty(Hidden());
        }
        AssertNothingFailed();

        static IEnumerable<string> Hidden() => Placed().Where(static piece => !piece.container!.Active).Select(static piece => piece.ca.idCN);
    }

    [Fact]
    public void The_great_lamp_stays_in_front_of_every_wallpaper()
    {
        var room = Rooms.GetRoom(1);
        var lamp = room.lstDoorAndBay.Find(static part => part.ca.idCN == "大灯的底座")!;
        Rooms.AddFurniture(1, 81300070, "905", false);
        Assert.InRange(HomeOrder.Of(lamp), HomeOrder.Of(room.wallFur!) + 1, HomeOrder.OnWall);
        Assert.True(lamp.viewPart.IsLoaded);
    }

    [Fact]
    public void A_closer_look_finds_the_fish_and_goes_back()
    {
        Buy("鱼缸");
        var tank = Piece("鱼缸");
        LookCloser("鱼缸");
        Assert.Equal((HomeMode.FocusMode, tank), (Rooms.homeMode, Rooms.focusFurniture));
        var oil = Oil();
        Click("Closer_Group_Paper_Group_Fish_Btn_Fish1");
        var fish = Assert.IsType<HomeFish>(Assert.Single(tank.viewPart.lstCreatures))._view!.GetBelow<Renderer>()!.Owner;
        // It is seen from the side, but for the moments in which it turns.
        var turned = 0;
        for (var frame = 0; frame < 600; frame++)
        {
            GameLoop.RunFor(Clock.Step);
            turned += MathF.Abs(fish.Right.x) < 0.99f ? 1 : 0;
        }
        Assert.InRange(turned, 0, 120);
        Assert.Equal(oil - 40, Oil());
        // Six have room in it.
        var button = Panels.GetPanel("UI/Home/Home")!.Owner.Find("Group_Closer/Group_Paper/Group_Fish/Btn_Fish1")!.Get<Button>()!;
        for (var count = 1; count < 6; count++)
        {
            Assert.True(button.Interactable);
            Click("Closer_Group_Paper_Group_Fish_Btn_Fish1");
        }
        Assert.False(button.Interactable);
        Start("Closer_Group_Paper_Btn_Back");
        // An impatient player doesn't begin the way back anew.
        for (var press = 0; press < 3; press++)
        {
            GameLoop.RunFor(0.3f);
            Start("Bar_Group_Header_Btn_Back");
        }
        GameLoop.RunFor(0.3f);
        Assert.Equal((HomeMode.TrainInnerMode, true), (Rooms.homeMode, Partner.Manager<HomeCharacterManager>().GetCharacterById(70000003)!.view!.Active));

        // An aquarium keeps its fish when the room is furnished again.
        Click("Look_Btn_Arrange");
        Click("Arrange_Group_Shelf_Btn_Undo");
        var creatures = Piece("鱼缸").viewPart.lstCreatures;
        Assert.Equal(6, creatures.Count);

        // Fish that were startled when the camera left are calm when they are used again.
        creatures.ForEach(static one => ((HomeFish)one).FastMove());
        for (var time = 0; time < 2; time++)
        {
            Piece("鱼缸").viewPart.UnloadRes();
            GameLoop.RunFor(0.1f);
        }
        Assert.All(creatures, static one => Assert.Equal((float)((HomeFish)one).ca.speed, ((HomeFish)one).speed));
        AssertNothingFailed();
    }

    [Fact]
    public void Fish_swim_about_their_tank_after_a_look_at_something_else_and_past_what_reaches_into_it()
    {
        Buy("鱼缸");
        var tank = Piece("鱼缸");
        Lua($"for _ = 1, 6 do Home.AddFish('{tank.ufid}', Records('HomeCreatureFactory')[1].id) end");
        Piece("扶手椅").view!.Position = tank.view!.Position;
        LookCloser("圆桌");
        Click("Closer_Group_Paper_Btn_Back");
        var places = tank.viewPart.lstCreatures.ConvertAll(static _ => new List<float>());
        for (var second = 0; second < 60; second++)
        {
            GameLoop.RunFor(1);
            for (var index = 0; index < 6; index++)
                places[index].Add(tank.viewPart.lstCreatures[index]._view!.LocalPosition.x);
        }
        Assert.All(places, static way => Assert.True(way.Min() > -3 && way.Max() < 3 && way.Max() - way.Min() > 1, string.Join(' ', way)));
        AssertNothingFailed();
    }

    [Fact]
    public void Whatever_the_player_does_in_a_coach_leaves_it_as_it_was()
    {
        Lua("PlayerData.Give(Config().goldItemId, 1000)");
        Buy("双人野餐篮");
        var before = Seen();
        foreach (var (what, act) in new (string, Action)[]
        {
            ("closer look", () => { LookCloser("圆桌"); Click("Closer_Group_Paper_Btn_Back"); }),
            ("picnic, with an eater held", () =>
            {
                LookCloser("双人野餐篮");
                World.FindAll<TouchHandler>().First(static touch => touch.data is HomeCharacter { view.Active: true }).longPressAcion?.Invoke();
                GameLoop.RunFor(15);
            }),
            ("chair put away and back", () =>
            {
                Click("Look_Btn_Arrange");
                Press(Piece("扶手椅"));
                Hand.Release();
                Click("Arrange_Group_Piece_Btn_Store");
                Click("Arrange_Group_Shelf_Btn_Undo");
            }),
            ("all put back with a chair in hand", () =>
            {
                Click("Look_Btn_Arrange");
                Press(Piece("扶手椅"));
                Hand.MoveTo(Input.Pointer.x + 60, Input.Pointer.y);
                Click("Arrange_Group_Shelf_Btn_Undo");
                Hand.Release();
            }),
            ("goods tried out", () =>
            {
                Click("Look_Btn_Furniture");
                foreach (var good in new[] { "书架", "夜空墙纸", "阅读灯" })
                    Try(good);
                Click("Arrange_Group_Sale_Btn_Done");
            }),
            ("another coach", () => { Click("Bar_Group_Train_Btn_Coach3"); Click("Bar_Group_Train_Btn_Coach1"); }),
            ("coaches in a hurry", () =>
            {
                Start("Bar_Group_Train_Btn_Coach3");
                GameLoop.RunFor(0.1f);
                Click("Bar_Group_Train_Btn_Coach1");
            }),
            ("a change of mind", () =>
            {
                Start("Look_Btn_Arrange");
                GameLoop.RunFor(0.1f);
                Click("Bar_Group_Header_Btn_Back");
            }),
        })
            for (var time = 1; time <= 2; time++)
            {
                act();
                GameLoop.RunFor(1);
                Assert.Equal($"After {what} {time}\n{before}", $"After {what} {time}\n{Seen()}");
            }
        AssertNothingFailed();
    }

    [Fact]
    public void Ripe_seeds_and_lost_gloves_wait_to_be_picked_up()
    {
        Lua("before, seeds = PlayerData.Num(FindRecord('ItemFactory', '左手手套')), PlayerData.Num(FindRecord('ItemFactory', '金盏花种子')) Home.Lose(1)");
        GameLoop.RunFor(0.5f);
        var tip = Piece("扶手椅").ClickButton!;
        Assert.Equal((1, false, true), (tip.Get<CanvasGroup>()!.Alpha, tip.buttonGet!.Owner.ActiveSelf, tip.buttonRubbish!.Owner.ActiveSelf));
        tip.CollectRubbish();
        GameLoop.RunFor(0.1f);
        Assert.False(tip.buttonRubbish.Owner.ActiveSelf);
        var planter = Rooms.GetRoom(2).floorFurniture.Find(static piece => piece.ca.idCN == "花箱")!.ClickButton!;
        Click("Bar_Group_Train_Btn_Coach3");
        Assert.True(planter.buttonGet!.Owner.ActiveSelf);
        planter.FurnitureShow();
        GameLoop.RunFor(0.1f);
        Assert.False(tip.buttonRubbish.Owner.ActiveSelf || planter.buttonGet.Owner.ActiveSelf);
        Assert.Equal("1 1", Lua("return PlayerData.Num(FindRecord('ItemFactory', '左手手套')) - before .. ' ' .. PlayerData.Num(FindRecord('ItemFactory', '金盏花种子')) - seeds"));
        AssertNothingFailed();
    }

    [Fact]
    public void The_inspector_pays_his_fine_once_and_gets_off_though_the_room_is_arranged()
    {
        Lua("""
            Home.Data().inspector = 'found'
            Inspector.Board()
            Home.screen.Talk = function(_, whenOver) whenOver() end
            tickets = PlayerData.Num(Config().ticketItemId)
            for _ = 1, 2 do PosClickHandler.OnSpecialCharacterTouch('icons/tickets') end
            """);
        Assert.Equal(8, Convert.ToInt32(Lua("return PlayerData.Num(Config().ticketItemId) - tickets")));
        Click("Look_Btn_Arrange");
        Click("Arrange_Group_Shelf_Btn_Done");
        GameLoop.RunFor(40);
        Assert.Null(Lua("return Manager('HomeCharacterManager'):GetCharacterById(FindRecord('HomeCharacterFactory', '查票员'))"));
        AssertNothingFailed();
    }

    [Fact]
    public void The_inspector_is_still_aboard_when_the_train_is_back_where_it_began()
    {
        Lua("PlayerData.ServerData.visits = { count = { [tostring(FindRecord('HomeStationFactory', '费罗'))] = 1 }, seen = {} } Inspector.Board()");
        Assert.NotNull(Lua("return Manager('HomeCharacterManager'):GetCharacterById(FindRecord('HomeCharacterFactory', '查票员'))"));
    }

    [Fact]
    public void A_layout_is_read_back_as_it_was_written()
    {
        Rooms.ChangeFurnitureSkin(0, Piece("扶手椅").ufid, Convert.ToInt32(Lua("return FindRecord('HomeFurnitureSkinFactory', '扶手椅（反）')")));
        var text = Rooms.GetRoomJson(0);
        Rooms.LoadJson(0, text);
        Assert.Equal(text, Rooms.GetRoomJson(0));
        Assert.NotNull(Galley.wallFur);
        Assert.NotNull(Galley.floorFur);
        Rooms.LoadJson(0, "{}");
        Assert.Equal(("{}", "[]"), (Rooms.GetRoomJson(0), Rooms.GetServerRoomJson(0)));
    }

    [Fact]
    public void A_wallpaper_makes_way_for_the_next_one()
    {
        var sage = CBus.Instance.GetFactory("HomeFurnitureFactory")!.GetCA("鼠尾草墙纸", false)!.id;
        Assert.Equal("", Rooms.AddFurniture(0, sage, "7", false));
        Assert.Equal("7", Rooms.AddFurniture(0, sage, "8", false));
        Assert.Equal("8", Galley.wallFur!.ufid);
        Assert.Single(Galley.wallFurniture, piece => piece.ca.type.id == HomeFurniture.WallPaperID);
    }

    /// <summary>What the player sees of the galley and its screen, where the camera is, and which cells are taken.</summary>
    private static string Seen()
    {
        List<SceneObject> things = [];
        Plume.Extension.FindChild(Galley.model!, things);
        Plume.Extension.FindChild(Panels.GetPanel("UI/Home/Home")!.Owner, things);
        var camera = Rooms.cam!.Owner;
        return string.Join('\n', [
            $"{camera.LocalPosition} {camera.LocalEulerAngles} {Rooms.homeMode} {Rooms.cam.isLock} {Rooms.cam.focusMode}",
            $"{Partner.Manager<HomeCharacterManager>().Everybody.Count(static one => one.view!.Active)} people",
            $"{Galley.floorMap.vo.grid.Cast<TileVO>().Sum(static tile => tile.homeFurniture.Count)} cells",
            .. things.Where(static thing => thing.Active).GroupBy(static thing => thing.Name).Select(static group => $"{group.Count()} {group.Key}").Order(),
        ]);
    }

    private static HomeFurniture Piece(string name) => Galley.floorFurniture.Find(piece => piece.ca.idCN == name)!;

    private static string Layout() => (string)Lua("return Home.Data().rooms[1].layout")!;

    private static int? OnShelf(string ufid) => Lua($"return Home.Data().stored['{ufid}']") is { } id ? Convert.ToInt32(id) : null;

    private static int Comfort() => Convert.ToInt32(Lua("return Home.Comfort(1)"));

    private static int Oil() => Convert.ToInt32(Lua("return PlayerData.Num(Config().goldItemId)"));

    private static void Try(string piece)
    {
        Lua($"for index, good in ipairs(Home.Goods()) do if good.idCN == '家具/{piece}' then chosen = index end end");
        Click("Arrange_Group_Sale_ScrollGrid_Goods_Item_Btn_Try", "nil, chosen");
    }

    private static void Buy(string piece)
    {
        Click("Look_Btn_Furniture");
        Try(piece);
        Click("Arrange_Group_Sale_Btn_Buy");
        Click("Arrange_Group_Sale_Btn_Done");
    }

    private static void Click(string button, string arguments = "")
    {
        Start(button, arguments);
        GameLoop.RunFor(1);
    }

    private static void Start(string button, string arguments = "") => Lua($"require('UIHome/UIHomeLuaBehaviour')[3].Home_Group_{button}_Click({arguments})");

    /// <summary>Whether it is the first piece under the pointer at one of nine places, whoever stands before it.</summary>
    private static bool CanBePressed(HomeFurniture piece) => Enumerable.Range(0, 9).Any(place =>
    {
        var (box, hits) = (piece.BoxBounds, new List<SceneObject>());
        var point = box.Centre + new Vector3(box.Extents.x * (place % 3 - 1), box.Extents.y * (place / 3 - 1), 0) * 0.5f;
        PointerEvents.FindAll((Vector2)Rooms.cam!.homeCamera!.WorldToScreen(point), hits);
        return hits.Select(static hit => hit.Get<TouchHandler>()?.data).OfType<HomeFurniture>().FirstOrDefault() == piece;
    });

    private static HomeFurniture[] Placed() => [.. Galley.floorFurniture, .. Galley.wallFurniture];

    private static void LookCloser(string name)
    {
        var piece = Placed().First(piece => piece.ca.idCN == name);
        Lua($"Home.screen.Look(CS.Engine.Vector3(0, 0, 0), '{piece.ufid}', {piece.ca.id})");
        Click("Words_Btn_Closer");
    }

    private static SceneObject Card(string piece)
    {
        var name = Lua($"return GetCA(FindRecord('HomeFurnitureFactory', '{piece}')).name");
        return Shelf.Children.Single(cell => cell.Active && cell.Find("Txt_Name")!.Get<Label>()!.Text == (string)name!).Find("Btn_Take")!;
    }

    /// <summary>Drags a card of the shelf, and holds it.</summary>
    private static void Drag(string piece, float right, float up)
    {
        Hand.MoveTo(Card(piece));
        Hand.Press();
        for (var step = 0; step < 10; step++)
            Hand.MoveTo(Input.Pointer.x + right / 10, Input.Pointer.y + up / 10);
    }

    private static void Press(HomeFurniture piece, float above = 1, float beside = 0)
    {
        var place = Rooms.cam!.homeCamera!.WorldToScreen(piece.view!.Position + new Vector3(beside, above, 0));
        Hand.MoveTo(place.x, place.y);
        Hand.Press();
    }
}
