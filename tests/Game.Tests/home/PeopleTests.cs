using QV.Core.IO.Protocol;
using QV.Core.Utils;
using Simple.BehaviorTree;
using tarn.home;

namespace Game.Tests.home;

/// <summary>The crew at home: they stand in their coaches, walk, sit down, get up again and talk.</summary>
public class PeopleTests : StartedGameTest
{
    private const int Tam = 70000003, Joan = 70000004, Bruno = 70000001, Wren = 70000063;
    private const int ForTwo = 12600601, Counter = 12600602, Warm = 12600604, Seat = 12600606, Crate = 81300055;

    public PeopleTests()
    {
        Lua("PlayerData.Enter('') Home.Enter()");
        for (var tenths = 0; Rooms.homeMode != HomeMode.TrainInnerMode; tenths++)
        {
            Assert.True(tenths < 300, "The coaches never open.");
            GameLoop.RunFor(0.1f);
        }
        // People choose their activities at random, so the test stops that and gives the orders.
        BehaviorTreeMgr.instance!.PauseAll();
        // The loading screen leaves.
        GameLoop.RunFor(1);
    }

    private static HomeManager Rooms => Partner.Manager<HomeManager>();

    private static HomeCharacterManager People => Partner.Manager<HomeCharacterManager>();

    [Fact]
    public void Somebody_goes_to_his_chair_sits_there_for_his_time_and_gets_up()
    {
        Assert.Equal([2, 1, 1, 1], Enumerable.Range(0, 4).Select(People.GetRoleCountByRoomIdx));
        var tam = People.GetCharacterById(Tam)!;
        tam.SetTile(tam.GetTile(40, 4)!);
        var chair = Rooms.GetRoom(0).floorFurniture.Find(piece => piece.ca.idCN == "扶手椅")!;
        People.StartOp(tam, chair.ufid, 0, 8);
        GameLoop.RunFor(1);
        Assert.True(tam.movePart!.IsMoving);
        Assert.InRange(tam.view!.LocalPosition.x - Rooms.GetRoom(0).model!.Position.x, 18, 40);
        GameLoop.RunFor(5);
        Assert.Equal((enCharacterStates.work, true), (tam.stateMachine!.curState!.staType, chair.IsUsing));
        Assert.Equal("sit", AnimationOf(tam));
        GameLoop.RunFor(2.5f);
        Assert.Equal((false, null), (chair.IsUsing, tam.workPart!.curWork));
        Assert.Equal("crew:day", tam.aiPart!.BehaviorTree!.BehaviorName);
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_changes_seats_gets_up_at_the_same_time()
    {
        var (tam, room) = (People.GetCharacterById(Tam)!, Rooms.GetRoom(0));
        var (chair, other) = (room.floorFurniture.Find(static piece => piece.ca.idCN == "扶手椅")!, room.floorFurniture.Find(static piece => piece.ca.idCN == "暖炉")!);
        other.skinCA!.tagList.AddRange(chair.skinCA!.tagList);
        People.InitContinuousOp(tam, chair.ufid, 0, 4);
        People.ChangeContinuousOp(Tam, other.ufid, 0);
        Assert.Equal((true, false, other.GetOpTileVoAry()[0]), (other.IsUsing, chair.IsUsing, tam.curTile));
        GameLoop.RunFor(5);
        Assert.Equal((false, null), (other.IsUsing, tam.workPart!.curWork));
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_gets_up_with_a_last_movement_remembers_the_seat_each_time()
    {
        var (tam, chair) = (People.GetCharacterById(Tam)!, Rooms.GetRoom(0).floorFurniture.Find(static piece => piece.ca.idCN == "扶手椅")!);
        for (var time = 0; time < 2; time++)
        {
            tam.workPart!.SetLastWork(null);
            People.InitContinuousOp(tam, chair.ufid, 0, 100);
            var (place, isUp) = (tam.PlaceAt(chair)!, false);
            place.actionAfterName1 = "dorm_wave";
            tam.stateMachine!.GotoState(enCharacterStates.idle, chair, true, () => isUp = true);
            place.actionAfterName1 = "";
            tam.workPart.ResetOpData();
            Assert.False(isUp);
            GameLoop.RunFor(5);
            Assert.Equal((true, chair), (isUp, tam.workPart.lastWork));
        }
    }

    [Fact]
    public void Whoever_gets_up_with_a_last_movement_ends_it_whatever_others_say_to_him()
    {
        var tam = People.GetCharacterById(Tam)!;
        People.InitContinuousOp(tam, Stove.ufid, 0, -1);
        var place = tam.PlaceAt(Stove)!;
        place.actionAfterName1 = "dorm_wave";
        People.StopOp(tam);
        place.actionAfterName1 = "";
        GameLoop.RunFor(0.1f);
        tam.stateMachine!.GotoState(enCharacterStates.emoj, ("dorm_interact", 1f));
        GameLoop.RunFor(5);
        Assert.True(tam.aiPart!.IsPlaying);
    }

    [Fact]
    public void Words_stay_over_a_head_for_their_time()
    {
        var talk = People.GetCharacterById(Tam)!.talkPart!;
        // He was talking to himself.
        talk.DoAutomaticTalk([new() { words = "…", chatTime = 0.5 }, new() { words = "…", chatTime = 9 }], null);
        talk.DoChat("只炸了一小下。", "", 2, 1, null);
        GameLoop.RunFor(1);
        Assert.Equal((true, "只炸了一小下。"), (talk.talkBubble!.txt!.Owner.Active, talk.talkBubble.txt.Text));
        GameLoop.RunFor(1.5f);
        Assert.Equal((false, false), (talk.talkBubble.Owner.Active, talk.isOver()));
        GameLoop.RunFor(1);
        Assert.True(talk.isOver());
        AssertNothingFailed();
    }

    [Fact]
    public void Nobody_says_the_same_twice_running()
    {
        var (tam, last) = (People.GetCharacterById(Tam)!, "");
        for (var time = 0; time < 12; time++)
        {
            Play(tam, new DoAutomaticTalkCA());
            GameLoop.RunFor(0.3f);
            var words = tam.talkPart!.talkBubble!.automaticTalk!.Find("Txt_content")!.Get<TextRenderer>()!.Text;
            Assert.NotEqual(last, words);
            last = words;
        }
    }

    [Fact]
    public void A_monologue_that_was_cut_off_moves_nobody()
    {
        var (tam, joan) = (People.GetCharacterById(Tam)!, People.GetCharacterById(Joan)!);
        foreach (var lines in tam.ca.speakDefaultList.Select(static entry => entry.id.GetCA<HomeChatBubbleCA>()!.chatList))
            lines.AddRange([lines[0], lines[0]]);
        joan.ca.speakDefaultList.Clear();
        Play(joan, new WaitCA());
        Play(tam, new DoAutomaticTalkCA());
        GameLoop.RunFor(0.5f);
        tam.aiPart!.Stop();
        tam.stateMachine!.GotoState(enCharacterStates.idle, null, true);
        joan.talkPart!.DoChat("…", "", 20, 0, null);
        Play(joan, new DoAutomaticTalkCA());
        for (var second = 0; second < 12; second++)
        {
            GameLoop.RunFor(1);
            Assert.False(joan.IsIn(enCharacterStates.emoj) || tam.IsIn(enCharacterStates.emoj));
        }
    }

    [Fact]
    public void What_somebody_picks_up_can_be_put_down_again()
    {
        var (tam, chair) = (People.GetCharacterById(Tam)!, Rooms.GetRoom(0).floorFurniture.Find(static piece => piece.ca.idCN == "扶手椅")!);
        chair.ca.pickAble = true;
        ValueFurniture found = new(enValueRegion.tree) { name = "found" };
        Play(tam, new SequenceCA
        {
            children =
            [
                new FindFurnitureByTagCA { tag = new(Seat, enValueRegion.constant), furniture = found, tile = Tile("seat") },
                new PickUpCA { target = found },
                new WaitCA { waitTime = new(1, enValueRegion.constant) },
                new FindFurnitureSetTileCA { furniture = found, tile = Tile("place") },
                new SetFurnitureCA { fur = found, targetTile = Tile("place") },
                new WaitCA { waitTime = new(100, enValueRegion.constant) },
            ],
        }, new ValueFurniture(enValueRegion.constant) { name = "found" }, Place("seat"), Place("place"));
        GameLoop.RunFor(2);
        var place = tam.aiPart!.BehaviorTree!.GetValue<TileVO>("place")!.ShareVal!;
        Assert.Equal((place.x, place.y, Quaternion.Identity), (chair.PosX, chair.PosY, chair.container!.LocalRotation));
        AssertNothingFailed();
    }

    [Fact]
    public void What_two_say_at_once_can_both_be_read()
    {
        float[] Edges(int id, int cell)
        {
            var one = People.GetCharacterById(id)!;
            one.SetTile(one.GetTile(cell, 4)!);
            one.talkPart!.DoChat("只炸了一小下，下次会更小。", "", 9, 1, null);
            GameLoop.RunFor(1);
            return [.. one.talkPart.talkBubble!.Owner.GetAllBelow<SpriteRenderer>().SelectMany(static paper => new[] { paper.Bounds.Min.x, paper.Bounds.Max.x })];
        }
        Edges(Tam, 20);
        var right = Edges(Joan, 23).Min();
        Assert.True(Edges(Tam, 20).Max() < right);
    }

    [Fact]
    public void A_wish_during_a_change_waits_and_only_the_last_one_counts()
    {
        var states = People.GetCharacterById(Tam)!.stateMachine!;
        Assert.True(states.GotoState(enCharacterStates.emoj, ("dorm_wave", 2f), true));
        Assert.False(states.GotoState(enCharacterStates.wait));
        Assert.True(states.GotoState(enCharacterStates.wait, null, true));
        GameLoop.RunFor(0.1f);
        Assert.Equal(enCharacterStates.wait, states.curState!.staType);
    }

    [Fact]
    public void Nobodys_feet_slide()
    {
        foreach (var one in People.Everybody)
        {
            one.animePart!.Play("dorm_walk", true);
            var figure = one.animePart.Renderer!;
            var walk = figure.Skeleton!.Animation!;
            Assert.Equal(walk.Travel * figure.Scale / walk.Length * Clock.Step, one.ca.moveSpeed, 0.001);
        }
    }

    [Fact]
    public void Two_who_want_to_talk_wait_to_be_heard()
    {
        var (tam, joan, quill) = (People.GetCharacterById(Tam)!, People.GetCharacterById(Joan)!, People.GetPassenger("1")!);
        quill.SetTile(quill.GetTile(5, 4)!);
        ValueCharacter other = new(enValueRegion.tree) { name = "other" };
        Play(tam, new SequenceCA
        {
            children =
            [
                new FindRoleByRangeCA { character1 = other },
                new FindChatTileCA { character1 = other, character2 = new(enValueCharacter.none), tileA = Tile("mine"), tileB = Tile("his"), distance = new(7, enValueRegion.constant) },
                new MoveCA { target = Tile("mine") },
                new MoveCA { mover = other, target = Tile("his") },
                new DoChatCA { talker2 = other, chatTime = new(60, enValueRegion.constant) },
                new WaitCA(),
            ],
        }, new ValueCharacter(enValueRegion.constant) { name = "other" }, Place("mine"), Place("his"));
        GameLoop.RunFor(8);
        Assert.Equal((7, 0), (Math.Abs(tam.curTile!.x - joan.curTile!.x), tam.curTile.y - joan.curTile.y));
        Assert.True(tam.talkPart!.talkBubble!.talkBtn!.Active);
        // He is called away before the talk and in the middle of it, and waits to be heard each time.
        foreach (var isHeard in new[] { false, true })
        {
            tam.IsChatClick = isHeard;
            GameLoop.RunFor(0.5f);
            tam.aiPart!.Pause();
            Assert.False(tam.talkPart.talkBubble.talkBtn.Active);
            GameLoop.RunFor(9);
            tam.aiPart.RePlay(true);
            GameLoop.RunFor(3);
            Assert.True(tam.talkPart.talkBubble.talkBtn.Active);
        }

        tam.IsChatClick = true;
        GameLoop.RunFor(1);
        var first = new[] { tam, joan }.Single(static one => !one.talkPart!.isOver());
        GameLoop.RunFor(3);
        Assert.True(first.talkPart!.isOver());
        Assert.False(first == tam ? joan.talkPart!.isOver() : tam.talkPart.isOver());
        GameLoop.RunFor(12);
        Assert.Equal((false, false), (tam.IsChat, joan.IsChat));

        tam.IsChatClick = true;
        GameLoop.RunFor(3);
        Assert.True(joan.IsChat);
        People.StartOp(joan, Stove.ufid, 0, -1);
        GameLoop.RunFor(0.3f);
        Assert.False(joan.IsChat, "He goes on talking to somebody who has left.");
        AssertNothingFailed();
    }

    [Fact]
    public void A_table_for_two_brings_two_together_until_they_have_had_enough()
    {
        var (tam, joan) = (People.GetCharacterById(Tam)!, People.GetCharacterById(Joan)!);
        ShareTable(tam);
        GameLoop.RunFor(14);
        Assert.Equal(TableForTwo.GetOpTileVoAry(), [tam.curTile!, joan.curTile!]);
        Assert.True(tam.IsIn(enCharacterStates.work) && joan.IsIn(enCharacterStates.work));
        Assert.NotEqual(tam.flipPart!.faceToRight, joan.flipPart!.faceToRight);
        GameLoop.RunFor(18);
        Assert.False(tam.groupPart!.CheckExist() || joan.groupPart!.CheckExist() || joan.IsIn(enCharacterStates.work));

        // Nobody waits for a leader who does something else, or at a table that others have reserved meanwhile.
        Meet();
        Play(tam, new WaitCA { waitTime = new(100, enValueRegion.constant) });
        Assert.False(joan.groupPart.CheckExist());
        Meet();
        TableForTwo.user.AddRange([People.GetCharacterById(Bruno)!, People.GetCharacterById(Wren)!]);
        GameLoop.RunFor(14);
        Assert.False(joan.groupPart.CheckExist());
        AssertNothingFailed();

        void Meet()
        {
            ShareTable(tam);
            for (var tenths = 0; !joan.groupPart.CheckExist(); tenths++)
            {
                Assert.True(tenths < 140, "They never meet.");
                GameLoop.RunFor(0.1f);
            }
        }
    }

    [Fact]
    public void Two_meet_at_a_table_although_one_is_carried_off_and_neither_waits_for_one_who_is_sent_away()
    {
        var (tam, joan) = (People.GetCharacterById(Tam)!, People.GetCharacterById(Joan)!);
        ShareTable(tam);
        GameLoop.RunFor(6);
        Point(joan.view!.Position + new Vector3(0, 4, 0));
        Hand.Press();
        GameLoop.RunFor(1);
        Point(joan.view.Position + new Vector3(6, 4, 0));
        Hand.Release();
        GameLoop.RunFor(0.5f);
        Assert.True(joan.facePart!.curTime > 0, "She doesn't look surprised.");
        GameLoop.RunFor(20);
        Assert.True(tam.IsIn(enCharacterStates.work) && joan.IsIn(enCharacterStates.work));
        People.StartOp(tam, Rooms.GetRoom(0).floorFurniture.Find(static piece => piece.ca.idCN == "暖炉")!.ufid, 0, -1);
        Assert.False(joan.groupPart!.CheckExist());
        AssertNothingFailed();
    }

    [Fact]
    public void A_seat_is_free_again_when_somebody_is_carried_off_on_his_way_there_and_whoever_is_put_into_it_is_left_alone()
    {
        var (tam, joan, chair) = (People.GetCharacterById(Tam)!, People.GetCharacterById(Joan)!, Rooms.GetRoom(0).floorFurniture.Find(static piece => piece.ca.idCN == "扶手椅")!);
        var seat = chair.GetOpTileVoAry()[0];
        ValueFurniture found = new(enValueRegion.tree) { name = "seat" };
        tam.SetTile(tam.GetTile(44, 4)!);
        joan.SetTile(joan.GetTile(5, 4)!);
        Play(tam, new SequenceCA
        {
            children =
            [
                new FindFurnitureByTagCA { tag = new(Seat, enValueRegion.constant), furniture = found, tile = Tile("place") },
                new SetTargetFurnitureCA { furniture = found, tile = Tile("place") },
            ],
        }, new ValueFurniture(enValueRegion.constant) { name = "seat" }, Place("place"));
        GameLoop.RunFor(0.5f);
        Assert.Contains(tam, chair.user);
        Put(tam, tam.GetTile(40, 4)!);
        Assert.Empty(chair.user);

        ShareTable(tam);
        GameLoop.RunFor(0.5f);
        Put(joan, joan.GetTile(chair.PosX, chair.PosY)!);
        for (var tenths = 0; tenths < 100; tenths++)
        {
            GameLoop.RunFor(0.1f);
            Assert.Equal((seat, false), (joan.curTile, joan.groupPart!.CheckExist()));
        }
        AssertNothingFailed();

        static void Put(HomeCharacter one, TileVO place)
        {
            one.stateMachine!.GotoState(enCharacterStates.pick, null, true);
            Rooms.GetRoom(0).SetCharacter(place.x, place.y, one);
            Rooms.moveCharacter = null;
            GameLoop.RunFor(0.1f);
            one.stateMachine.GotoState(enCharacterStates.normal);
            GameLoop.RunFor(0.1f);
        }
    }

    [Fact]
    public void Nobody_stands_for_ever_before_furniture_that_bars_the_way()
    {
        var (tam, joan, quill) = (People.GetCharacterById(Tam)!, People.GetCharacterById(Joan)!, People.GetPassenger("1")!);
        foreach (var row in new[] { 0, 2, 4 })
            Rooms.GetRoom(0).FirstInitFurniture(Crate, 30, row, 0, $"9{row}", 0);
        tam.SetTile(tam.GetTile(10, 4)!);
        joan.SetTile(joan.GetTile(40, 4)!);
        quill.SetTile(quill.GetTile(5, 4)!);
        ShareTable(tam);
        GameLoop.RunFor(10);
        // He asks her again and again.
        for (var tenths = 0; joan.groupPart!.CheckExist(); tenths++)
        {
            Assert.True(tenths < 50, "They wait for each other.");
            GameLoop.RunFor(0.1f);
        }
        tam.aiPart!.Stop();
        GameLoop.RunFor(4);

        joan.targetCharacter = quill;
        Play(joan, new SelectorCA { children = [new TraceCA { target = new(enValueCharacter.target) }, new WaitCA { waitTime = new(100, enValueRegion.constant) }] });
        GameLoop.RunFor(1);
        Assert.Equal(enNodeState.failure, joan.aiPart!.BehaviorTree!.GetNode(1).State);

        quill.aiPart!.Play("passenger:leave");
        GameLoop.RunFor(60);
        Assert.True(quill.isRecycled);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(35, 28, 38)]
    [InlineData(36, 32, 37)]
    public void Whoever_is_shut_in_by_furniture_walks_about_there(int place, int left, int right)
    {
        var tam = People.GetCharacterById(Tam)!;
        foreach (var column in new[] { left, right })
            foreach (var row in new[] { 0, 2, 4 })
                Rooms.GetRoom(0).FirstInitFurniture(Crate, column, row, 0, $"9{column}{row}", 0);
        tam.SetTile(tam.GetTile(place, 5)!);
        Play(tam, new SequenceCA { children = [new FindRandomTileCA { tile = Tile("place") }, new WaitCA { waitTime = new(100, enValueRegion.constant) }] }, Place("place"));
        GameLoop.RunFor(1);
        Assert.Equal(enNodeState.success, tam.aiPart!.BehaviorTree!.GetNode(1).State);
        AssertNothingFailed();
    }

    [Fact]
    public void A_queue_serves_one_after_the_other()
    {
        HomeCharacter[] guests = [People.GetCharacterById(Tam)!, People.GetCharacterById(Joan)!];
        var counter = Rooms.GetRoom(0).floorFurniture.Find(static piece => piece.ca.idCN == "碗柜")!;
        ValueFurniture found = new(enValueRegion.tree) { name = "counter" };
        foreach (var guest in guests)
            Play(guest, new SequenceCA
            {
                children =
                [
                    new FindFurnitureByTagCA { tag = new(Counter, enValueRegion.constant), furniture = found, tile = Tile("place") },
                    new FindQueueTileCA { furniture = found },
                    new CheckQueueCA { furniture = found, time = new(4, enValueRegion.constant) },
                    new WaitCA { waitTime = new(100, enValueRegion.constant) },
                ],
            }, new ValueFurniture(enValueRegion.constant) { name = "counter" }, Place("place"));
        GameLoop.RunFor(1);
        Assert.Equal(guests, counter.orderQueue);
        var served = new List<HomeCharacter>();
        for (var tenths = 0; tenths < 300 && counter.orderQueue.Count > 0; tenths++)
        {
            var head = counter.orderQueue.Peek();
            GameLoop.RunFor(0.1f);
            if (!counter.orderQueue.Contains(head))
                served.Add(head);
        }
        Assert.Equal(guests.ToHashSet(), served.ToHashSet());
        Assert.Equal(2, served.Count);

        Play(guests[0], new SequenceCA
        {
            children =
            [
                new FindFurnitureByTagCA { tag = new(Counter, enValueRegion.constant), furniture = found, tile = Tile("place") },
                new FindQueueTileCA { furniture = found, behaviourType = enBehaviourType.takePhoto },
                new CheckQueueCA { furniture = found, behaviourType = enBehaviourType.takePhoto, time = new(100, enValueRegion.constant) },
            ],
        }, new ValueFurniture(enValueRegion.constant) { name = "counter" }, Place("place"));
        GameLoop.RunFor(6);
        Assert.False(guests[0].animePart!.model!.ActiveSelf);
        guests[0].aiPart!.Stop();
        Assert.True(guests[0].animePart!.model!.ActiveSelf);
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_is_lifted_hangs_from_the_pointer_and_sits_down_where_he_is_put()
    {
        var tam = People.GetCharacterById(Tam)!;
        tam.SetTile(Places.FarFromAll(0)!);
        Point(tam.view!.Position + new Vector3(0, 4, 0));
        Hand.Press();
        GameLoop.RunFor(1);
        Assert.True(tam.IsIn(enCharacterStates.pick));
        var chair = Rooms.GetRoom(0).floorFurniture.Find(static piece => piece.ca.idCN == "扶手椅")!;
        Point(chair.view!.Position + new Vector3(0, 4, 0));
        GameLoop.RunFor(0.5f);
        Hand.Release();
        GameLoop.RunFor(1);
        Assert.Equal(("crew:landed", true), (tam.aiPart!.curTree, chair.IsUsing));
        GameLoop.RunFor(15);
        Assert.Equal("crew:day", tam.aiPart.curTree);

        // The room is rearranged just as the character returns to his usual activities, from where the player had sent him.
        tam.inClickNav = true;
        Rooms.DesignMode();
        tam.aiPart.nextTree = "crew:day";
        GameLoop.RunFor(1);
        Rooms.FreeMode();
        GameLoop.RunFor(1);
        Assert.False(tam.inClickNav);
        AssertNothingFailed();
    }

    [Fact]
    public void Others_pass_in_front_of_a_sitter_and_are_carried_in_front_of_all()
    {
        var (tam, joan, room) = (People.GetCharacterById(Tam)!, People.GetCharacterById(Joan)!, Rooms.GetRoom(0));
        var chair = room.floorFurniture.Find(static piece => piece.ca.idCN == "扶手椅")!;
        People.InitContinuousOp(tam, chair.ufid, 0, 5);
        joan.SetTile(tam.GetTile(tam.curTile!.x + 2, tam.curTile.y)!);
        GameLoop.RunFor(1);
        Assert.InRange(Order(tam), HomeOrder.Of(chair) + 1, Order(joan) - 1);

        joan.stateMachine!.GotoState(enCharacterStates.pick, null, true);
        room.SetCharacter(chair.PosX, 0, joan);
        GameLoop.RunFor(0.1f);
        Assert.InRange(Order(joan), room.floorFurniture.Max(HomeOrder.Of) + 1, HomeOrder.Front - 1);
        joan.stateMachine.GotoState(enCharacterStates.normal);
        GameLoop.RunFor(6);
        Assert.Equal((HomeOrder.Of(tam.curTile!), HomeOrder.Of(joan.curTile!)), (Order(tam), Order(joan)));

        static int Order(HomeCharacter one) => one.animePart!.Renderer!.SortingOrder;
    }

    [Fact]
    public void Whoever_is_carried_into_the_frame_of_a_room_steps_out_of_it()
    {
        var (tam, room) = (People.GetCharacterById(Tam)!, Rooms.GetRoom(0));
        tam.stateMachine!.GotoState(enCharacterStates.pick, null, true);
        room.SetCharacter(-3, 4, tam);
        Assert.Equal(0, tam.curTile!.x);
        tam.stateMachine.GotoState(enCharacterStates.normal);
        Assert.InRange(tam.curTile.x, 3, 44);
    }

    [Fact]
    public void A_random_cell_is_any_free_one()
    {
        var grid = Rooms.GetRoom(0).floorMap.vo.grid;
        TileVO[] free = [People.GetCharacterById(Tam)!.curTile!, grid[0, 0]];
        foreach (var cell in grid)
            if (free.Contains(cell))
                cell.homeFurniture.Clear();
            else
                cell.homeFurniture.Add(Stove);
        Assert.Equal(free.ToHashSet(), Enumerable.Range(0, 40).Select(_ => Rooms.GetRandomWalkTile(0)!).ToHashSet());
    }

    [Fact]
    public void A_worker_who_is_carried_off_walks_back_and_is_free_after_his_work()
    {
        var (tam, stove) = (People.GetCharacterById(Tam)!, Rooms.GetRoom(0).floorFurniture.Find(static piece => piece.ca.idCN == "暖炉")!);
        tam.SetTile(tam.GetTile(40, 4)!);
        tam.movePart!.MovePos(tam.GetTile(20, 4)!);
        GameLoop.RunFor(0.1f);
        Assert.True(tam.movePart.IsMoving);
        People.InitContinuousOp(tam, stove.ufid, 0, -1);
        Assert.False(tam.movePart.IsMoving);
        var place = tam.curTile;
        Point(tam.view!.Position + new Vector3(0, 4, 0));
        Hand.Press();
        GameLoop.RunFor(1);
        // Somebody goes on talking to him.
        tam.stateMachine!.GotoState(enCharacterStates.emoj, ("dorm_interact", 2f));
        Assert.True(tam.IsIn(enCharacterStates.pick));
        Point(tam.view.Position + new Vector3(9, 4, 0));
        Assert.NotSame(place, tam.curTile);
        Hand.Release();
        GameLoop.RunFor(8);
        Assert.Same(place, tam.curTile);
        Assert.True(tam.IsIn(enCharacterStates.work));
        People.StopOp(tam);
        GameLoop.RunFor(1);
        Assert.True(tam.aiPart!.IsPlaying);
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_is_called_away_from_a_meal_leaves_it()
    {
        var tam = People.GetCharacterById(Tam)!;
        ValueFurniture table = new(enValueRegion.tree) { name = "table" };
        tam.pickPart!.SetOrderFood("Home/Food/Soup", true);
        Play(tam, new SequenceCA
        {
            children =
            [
                new WaitCA { waitTime = new(0.5f, enValueRegion.constant) },
                new FindFurnitureByTagCA { tag = new(ForTwo, enValueRegion.constant), furniture = table, tile = Tile("place") },
                new SetTargetFurnitureCA { furniture = table, tile = Tile("place") },
                new DoEatCA { fur = table, time = new(60, enValueRegion.constant) },
            ],
        }, new ValueFurniture(enValueRegion.constant) { name = "table" }, Place("place"));
        GameLoop.RunFor(14);
        Assert.Equal((true, true), (tam.IsIn(enCharacterStates.work), Alive(tam.pickPart.foodObj)));
        tam.aiPart!.Pause();
        Assert.False(Alive(tam.pickPart.foodObj));

        tam.aiPart.RePlay(false);
        GameLoop.RunFor(0.3f);
        Assert.False(tam.IsIn(enCharacterStates.work));

        // Nor does anybody carry a cup for ever who was asked something before he could drink.
        FetchCup(tam);
        GameLoop.RunFor(14);
        Assert.True(Alive(tam.pickPart.dirnkObj));
        tam.aiPart.Pause();
        tam.aiPart.RePlay(false);
        GameLoop.RunFor(0.3f);
        Assert.False(Alive(tam.pickPart.dirnkObj));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_hand_is_lowered_with_its_cup(bool isHidden)
    {
        var tam = People.GetCharacterById(Tam)!;
        Play(tam, new SequenceCA
        {
            children =
            [
                new DoDrinkCA { animName = new("dorm_interact", enValueRegion.constant), time = new(1, enValueRegion.constant) },
                new WaitCA { waitTime = new(60, enValueRegion.constant) },
            ],
        });
        GameLoop.RunFor(0.5);
        Assert.Equal("talk", AnimationOf(tam));
        if (isHidden)
            tam.view!.SetActive(false);
        else
            GameLoop.RunFor(1);
        Assert.Equal("stand", AnimationOf(tam));
    }

    [Fact]
    public void Whoever_is_asked_something_at_the_counter_lowers_his_hand()
    {
        var tam = People.GetCharacterById(Tam)!;
        FetchCup(tam);
        for (var tenths = 0; AnimationOf(tam) != "talk"; tenths++)
        {
            Assert.True(tenths < 200, "He never orders.");
            GameLoop.RunFor(0.1f);
        }
        tam.aiPart!.Pause();
        Assert.Equal("stand", AnimationOf(tam));
    }

    [Theory]
    [InlineData("碗柜", 6, 3)]
    [InlineData("扶手椅", 10, 5)]
    public void A_counter_without_room_for_its_second_line_serves_everybody_too(string moved, int x, int y)
    {
        Put(Rooms.GetRoom(0).floorFurniture.Find(piece => piece.ca.idCN == moved)!, x, y);
        HomeCharacter[] guests = [People.GetCharacterById(Tam)!, People.GetCharacterById(Joan)!];
        foreach (var guest in guests)
            FetchCup(guest);
        for (var tenths = 0; !Array.TrueForAll(guests, static guest => Alive(guest.pickPart!.dirnkObj)); tenths++)
        {
            Assert.True(tenths < 300, "Somebody gets no cup.");
            Assert.False(guests[0].curTile == guests[1].curTile && Array.TrueForAll(guests, static guest => guest.IsIn(enCharacterStates.idle)));
            Assert.DoesNotContain(guests, static guest => guest.movePart!.IsMoving && AnimationOf(guest) == "stand");
            GameLoop.RunFor(0.1f);
        }
        AssertNothingFailed();
    }

    [Fact]
    public void A_place_may_lie_within_its_own_furniture()
    {
        (Stove.skinCA!.opPosList[0].offsetX, Stove.skinCA.opPosList[0].offsetY) = (3, 1);
        Assert.Equal([Stove], Stove.GetOpTileVoAry()[0].homeFurniture);
        Assert.Equal(true, Lua("return Home.AnyPiece(1, Jobs.Fits)"));
    }

    [Fact]
    public void Furniture_is_used_only_where_there_is_room_for_it()
    {
        var (tam, joan) = (People.GetCharacterById(Tam)!, People.GetCharacterById(Joan)!);
        Put(Rooms.GetRoom(0).floorFurniture.Find(static piece => piece.ca.idCN == "扶手椅")!, Stove.PosX + 4, Stove.PosY + 2);
        // One of its places lies outside the coach.
        Put(TableForTwo, 0, 4);
        WarmUp(tam);
        ShareTable(joan);
        for (var tenths = 0; tenths < 200; tenths++)
        {
            GameLoop.RunFor(0.1f);
            Assert.False(tam.IsIn(enCharacterStates.work) || joan.IsIn(enCharacterStates.work) || tam.groupPart!.CheckExist());
        }
        Assert.Equal(false, Lua("return Home.AnyPiece(1, Jobs.Fits)"));
        AssertNothingFailed();
    }

    [Fact]
    public void Nobody_waits_for_somebody_who_was_sent_to_work()
    {
        var (tam, joan, stove) = (People.GetCharacterById(Tam)!, People.GetCharacterById(Joan)!, Stove);
        ShareTable(tam);
        GameLoop.RunFor(0.5f);
        People.StartOp(joan, stove.ufid, 0, -1);
        GameLoop.RunFor(20);
        Assert.Equal((false, stove), (joan.groupPart!.CheckExist(), (joan.stateMachine!.curState as tarn.home.state.WorkState)?.homeFurniture));
        Assert.Contains(joan.curTile!, stove.GetOpTileVoAry());

        tam.targetCharacter = joan;
        foreach (var isLed in new[] { false, true })
        {
            if (isLed)
                People.StopOp(joan);
            joan.inClickNav = isLed;
            Play(tam, new SequenceCA
            {
                children =
                [
                    new FindRandomTileCA { tile = Tile("place") },
                    new SelectorCA { children = [new MoveCA { mover = new(enValueCharacter.target), target = Tile("place") }, new WaitCA { waitTime = new(100, enValueRegion.constant) }] },
                ],
            }, Place("place"));
            GameLoop.RunFor(1);
            Assert.Equal(enNodeState.failure, tam.aiPart!.BehaviorTree!.GetNode(3).State);
        }
        AssertNothingFailed();
    }

    [Fact]
    public void A_new_activity_releases_everything_that_the_last_one_held()
    {
        var (wren, chair) = (People.GetCharacterById(Wren)!, Rooms.GetRoom(0).floorFurniture.Find(static piece => piece.ca.idCN == "扶手椅")!);
        ValueFurniture counter = new(enValueRegion.tree) { name = "counter" };
        (string Name, Action Begin)[] deeds =
        [
            ("warms herself", () => WarmUp(wren)),
            ("is sent to work", () => People.StartOp(wren, Stove.ufid, 0, -1)),
            ("works", () => People.InitContinuousOp(wren, Stove.ufid, 0, -1)),
            ("looks for company", () => ShareTable(wren)),
            ("queues", () => Play(wren, new SequenceCA
            {
                children =
                [
                    new FindFurnitureByTagCA { tag = new(Counter, enValueRegion.constant), furniture = counter, tile = Tile("place") },
                    new FindQueueTileCA { furniture = counter },
                    new CheckQueueCA { furniture = counter, time = new(100, enValueRegion.constant) },
                ],
            }, new ValueFurniture(enValueRegion.constant) { name = "counter" }, Place("place"))),
            ("is led", () =>
            {
                Point(wren.GetTile(wren.curTile!.x > 24 ? 12 : 36, 5)!.centerPosition);
                Hand.Click();
                Assert.True(wren.inClickNav);
            }),
        ];
        (string Name, Action Begin, HomeFurniture? Takes)[] calls =
        [
            ("goes on with her day", () => wren.ResetAIPart(), null),
            ("is sent to a chair", () => People.StartOp(wren, chair.ufid, 0, -1), chair),
            ("is put into a chair", () => People.InitContinuousOp(wren, chair.ufid, 0, -1), chair),
            ("sees the room arranged", () =>
            {
                Rooms.DesignMode();
                Rooms.FreeMode();
            }, null),
            ("goes away", () => People.DestroyCharacter(wren), null),
        ];
        foreach (var call in calls)
            foreach (var deed in deeds)
                foreach (var seconds in new[] { 0.5f, 8 })
                {
                    if (wren.isStop)
                        wren = People.CreateCharacter(Wren, 0, new(false, false, true, 0, 0, ""))!;
                    wren.ResetAIPart();
                    wren.SetTile(wren.GetTile(24, 5)!);
                    deed.Begin();
                    GameLoop.RunFor(seconds);
                    wren.aiPart!.nextTree = "crew:landed";
                    wren.talkPart!.DoChat("…", "", 9, 1, null);
                    call.Begin();
                    GameLoop.RunFor(0.1f);
                    var taken = Rooms.GetRoom(0).floorFurniture.Where(piece => piece.user.Contains(wren) || piece.orderQueue.Contains(wren));
                    Assert.Equal((deed.Name, call.Name, call.Takes, call.Takes is null ? 0 : 1, false, false, false),
                        (deed.Name, call.Name, taken.SingleOrDefault(), wren.tagPart!.Find(TagPart.Busy), wren.inClickNav, wren.groupPart!.CheckExist(), wren.talkPart.talkBubble!.Owner.ActiveSelf));
                }
        AssertNothingFailed();
    }

    [Fact]
    public void A_click_on_the_floor_leads_the_captain_who_then_goes_on_to_work()
    {
        var wren = People.GetCharacterById(Wren)!;
        Lua($"Jobs.Send({Wren}, Home.Manager():GetRoom(0):GetFurniture('{Stove.ufid}'))");
        GameLoop.RunFor(0.5f);
        Point(wren.GetTile(36, 5)!.centerPosition);

        // A button above the floor takes the click, even if its panel closes at once, and also the second one of a double click.
        var panel = new SceneObject("Panel");
        panel.Add<Canvas>();
        new SceneObject("Paper", panel).Add<Image>().Rect.Fill();
        panel.Child(0)!.Add<Button>().Clicked += () => panel.SetActive(false);
        GameLoop.RunFor(0.1f);
        Hand.Click();
        Hand.Click();
        Assert.Equal((false, false), (panel.Active, wren.inClickNav));

        GameLoop.RunFor(0.4f);
        Hand.Click();
        Assert.Equal((true, null), (wren.inClickNav, wren.workPart!.opTile));
        GameLoop.RunFor(25);
        Assert.Equal((false, true), (wren.inClickNav, wren.IsIn(enCharacterStates.work)));

        // If there is no way to where the second click points, she follows her own behaviour again.
        Lua($"Jobs.CallOff({Wren})");
        Hand.Click();
        Assert.True(wren.inClickNav);
        foreach (var tile in Rooms.GetRoom(0).floorMap.vo.grid.Cast<TileVO>().Where(static tile => tile.x == 24))
            tile.homeFurniture.Add(TableForTwo);
        Hand.Click();
        Assert.Equal((false, true), (wren.inClickNav, wren.aiPart!.IsPlaying));
        AssertNothingFailed();
    }

    [Fact]
    public void Nobody_works_where_he_only_passes_by()
    {
        var tam = People.GetCharacterById(Tam)!;
        ValueFurniture seat = new(enValueRegion.tree) { name = "seat" };
        tam.SetTile(tam.GetTile(40, 5)!);
        Play(tam, new SequenceCA
        {
            children =
            [
                new FindFurnitureByTagCA { tag = new(Seat, enValueRegion.constant), furniture = seat, tile = Tile("place") },
                new DoWorkCA { fur = seat, time = new(100, enValueRegion.constant) },
            ],
        }, new ValueFurniture(enValueRegion.constant) { name = "seat" }, Place("place"));
        tam.movePart!.MovePos(tam.GetTile(5, 5)!);
        GameLoop.RunFor(0.3f);
        Assert.Equal(enCharacterStates.move, tam.stateMachine!.curState!.staType);
    }

    [Fact]
    public void Whoever_follows_somebody_among_furniture_stops_at_the_nearest_free_place()
    {
        var (tam, joan, room) = (People.GetCharacterById(Tam)!, People.GetCharacterById(Joan)!, Rooms.GetRoom(0));
        tam.SetTile(room.floorMap.vo.grid.Cast<TileVO>().First(place => room.GetEmptyAroundTile(place, 1) is { } free && Math.Max(Math.Abs(free.x - place.x), Math.Abs(free.y - place.y)) > 1));
        joan.targetCharacter = tam;
        Play(joan, new SequenceCA { children = [new TraceCA { target = new(enValueCharacter.target) }, new WaitCA { waitTime = new(100, enValueRegion.constant) }] });
        GameLoop.RunFor(15);
        Assert.Equal((enNodeState.success, false), (joan.aiPart!.BehaviorTree!.GetNode(1).State, joan.IsIn(enCharacterStates.move)));
    }

    [Fact]
    public void All_live_through_a_few_minutes_and_a_rearranged_room()
    {
        BehaviorTreeMgr.instance!.PlayAll();
        GameLoop.RunFor(90);
        // The screen lets no guest in while a room is arranged, but here it isn't asked.
        Lua("Guests.Welcome = function() end");
        Rooms.DesignMode();
        GameLoop.RunFor(1);
        Assert.False(People.GetCharacterById(Tam)!.view!.Active);
        Rooms.FreeMode();
        GameLoop.RunFor(60);
        Assert.True(People.GetCharacterById(Tam)!.view!.Active);
        AssertNothingFailed();
    }

    [Fact]
    public void A_guest_comes_through_the_next_coach_and_leaves_the_same_way()
    {
        var quill = People.GetPassenger("1")!;
        Assert.Equal((0, "passenger:ride"), (quill.RoomIdx, quill.aiPart!.curTree));
        var tickets = Tickets();
        quill.aiPart.nextTree = "passenger:leave";
        GameLoop.RunFor(40);
        Assert.True(quill.isRecycled);
        // He won't come back before the next stop.
        Assert.Equal((true, false), (Lua("return Guests.HasLeft(1)"), Lua("PlayerData.ServerData.station = Journey.Next().id return Guests.HasLeft(1)")));
        // One for travelling, two for the coach, and two for its fern
        Assert.Equal(tickets + 5, Tickets());
        var next = Enumerable.Range(1, 5).Where(static number => number != 2).Select(static number => People.GetPassenger($"{number}")).Single(static one => one is not null)!;
        Assert.Equal((0, "passenger:ride"), (next.RoomIdx, next.aiPart!.curTree));
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_is_asked_aboard_comes_into_the_coach_and_is_there_again_later()
    {
        // The second press of a double click
        Lua("Guests.Invite(4, 2) Guests.Invite(4, 2)");
        Assert.Equal(3, CBus.Instance.GetFactory("HomeCharacterFactory")!.Products.Count(static one => one is HomeCharacter { isRecycled: false } who && who.tagPart?.IsHaveTag("乘客") == true));
        Assert.Equal((2, "passenger:ride"), (People.GetPassenger("4")!.RoomIdx, People.GetPassenger("4")!.aiPart!.curTree));
        People.RecycleAll();
        Lua("Home.Board()");
        Assert.Equal([0, 3, 2], new[] { "1", "2", "4" }.Select(static number => People.GetPassenger(number)!.RoomIdx));
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_minds_the_stove_is_still_at_it_after_a_restart_and_has_wicks_to_show_for_it()
    {
        var stove = Rooms.GetRoom(0).floorFurniture.Find(static piece => piece.ca.idCN == "暖炉")!;
        // He lives in the next coach.
        Lua($"Jobs.Send({Bruno}, Home.Manager():GetRoom(0):GetFurniture('{stove.ufid}'))");
        GameLoop.RunFor(2);
        Assert.True(People.GetCharacterById(Bruno)!.movePart!.IsMoving);
        GameLoop.RunFor(25);
        Assert.Contains(People.GetCharacterById(Bruno)!, stove.user);
        People.RecycleAll();
        Assert.Empty(stove.user);
        Lua("Home.Board()");
        GameLoop.RunFor(60);
        Assert.True(People.GetCharacterById(Bruno)!.IsIn(enCharacterStates.work));

        var wicks = Wicks();
        Lua($"Jobs.Of({Bruno}).till = 0 Jobs.Step()");
        Assert.Equal((wicks + 3, false), (Wicks(), People.GetCharacterById(Bruno)!.IsIn(enCharacterStates.work)));
        Assert.Empty(stove.user);

        // Somebody else relieves him.
        foreach (var next in new[] { Bruno, Tam })
            Lua($"Jobs.Send({next}, Home.Manager():GetRoom(0):GetFurniture('{stove.ufid}'))");
        Assert.Equal((null, stove.ufid), (Lua($"return Jobs.Of({Bruno})"), Lua($"return Jobs.Of({Tam}).ufid")));
        Assert.Equal(Tam, Assert.Single(stove.user).ca.id);
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_minds_the_stove_has_it_for_herself()
    {
        var (wren, joan) = (People.GetCharacterById(Wren)!, People.GetCharacterById(Joan)!);
        WarmUp(joan);
        GameLoop.RunFor(0.1f);
        Assert.Equal(joan, Assert.Single(Stove.user));
        Lua($"Jobs.Send({Wren}, Home.Manager():GetRoom(0):GetFurniture('{Stove.ufid}'))");
        Assert.Equal(wren, Assert.Single(Stove.user));

        // The player leads her away, and Joan takes her place until she comes back.
        wren.inClickNav = true;
        wren.workPart!.ResetOpData();
        wren.Halt();
        joan.Halt();
        joan.SetTile(Stove.GetOpTileVoAry()[0]);
        WarmUp(joan);
        GameLoop.RunFor(0.5f);
        Assert.True(joan.IsIn(enCharacterStates.work));
        GameLoop.RunFor(25);
        Assert.True(wren.IsIn(enCharacterStates.work));
        Assert.Equal(wren, Assert.Single(Stove.user));
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_is_hidden_at_work_ends_it_before_anything_else()
    {
        var joan = People.GetCharacterById(Joan)!;
        joan.SetTile(Stove.GetOpTileVoAry()[0]);
        WarmUp(joan, 9, new ShowAnimeCA { animeName = "dorm_wave" });
        GameLoop.RunFor(4);
        People.HideAll();
        People.ReShowAll();
        GameLoop.RunFor(4);
        Assert.Equal((true, joan), (joan.IsIn(enCharacterStates.work), Assert.Single(Stove.user)));
        GameLoop.RunFor(6);
        Assert.False(joan.IsIn(enCharacterStates.work));
        Assert.Empty(Stove.user);
        AssertNothingFailed();
    }

    [Fact]
    public void Clothes_are_put_on_at_once_and_worn_again_later()
    {
        Assert.False(WearsScarf());
        Lua("Wardrobe.Wear(1, true)");
        Assert.True(WearsScarf());
        People.RecycleAll();
        Lua("Home.Board()");
        Assert.True(WearsScarf());
        Lua("Wardrobe.Wear(1, false)");
        Assert.False(WearsScarf());

        // Whoever changes in the middle of a gesture still ends it.
        var wren = People.GetCharacterById(Wren)!;
        wren.stateMachine!.GotoState(enCharacterStates.emoj, ("dorm_wave", -1f), true);
        People.RefreshRoleInCoachSkin(Wren, wren.animePart!.resPath);
        GameLoop.RunFor(5);
        Assert.False(wren.IsIn(enCharacterStates.emoj));
        AssertNothingFailed();
    }

    [Fact]
    public void On_the_platform_two_talk_and_others_pass()
    {
        Assert.NotNull(People.SetChangeSkinCharacter(Tam));
        Lua("Home.Leave()");
        GameLoop.RunFor(8);
        // The last one went with its scene, and may be somebody else by now.
        Assert.Null(People.changeSkinCharacter);
        Assert.NotNull(People.SetChangeSkinCharacter(Tam));
        People.RecycleChangeSkinCharacter();
        var platform = Partner.Manager<MainSceneCharacterManager>();
        Assert.Equal([false, true], platform.npcs.Select(static one => one.flipPart!.faceToRight));
        Assert.NotEmpty(platform.passengers);
        platform.InitNpcPos();
        var first = platform.passengers[0];
        var start = first.view!.LocalPosition.x;
        GameLoop.RunFor(2);
        Assert.InRange(first.view.LocalPosition.x, start - 30, start - 8);
        Assert.All(platform.npcs, static one => Assert.True(Alive(one.view)));
        GameLoop.RunFor(40);
        Assert.True(first.isRecycled);
        // People who have left are removed when new ones are created, which otherwise happens at random times.
        platform.CreatePassengers([], true);
        Assert.DoesNotContain(first, platform.passengers);
        var two = platform.npcs.ConvertAll(static one => one.ca.id);
        for (var look = 0; look < 3; look++)
        {
            Lua("Panels():Open('UI/Crew/Crew')");
            GameLoop.RunFor(1);
            Lua("Panels():GoBack()");
            GameLoop.RunFor(1);
            Assert.Equal(two, platform.npcs.Select(static one => one.ca.id));
        }
        // While a question holds the game, nobody could make room for others.
        var count = platform.passengers.Count;
        Lua("CommonTips.Ask { text = 'Try again?', holdsGame = true }");
        GameLoop.RunFor(40);
        Assert.Equal(count, platform.passengers.Count);
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_is_asked_stays_until_he_has_been_heard()
    {
        var cat = Rooms.homeTran!.Children.Single(static one => one.Name == "煤球").Get<BehaviorTree>()!;
        var quill = People.GetPassenger("1")!;
        quill.SetTile(quill.GetTile(40, 5)!);
        BehaviorTreeMgr.instance!.PlayAll();
        Point(quill.view!.Position + new Vector3(0, 6, 0));
        Hand.Click();
        Assert.Equal((false, true), (quill.aiPart!.IsPlaying, cat.IsPlaying));
        GameLoop.RunFor(6);
        Assert.True(quill.aiPart.IsPlaying);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(1, "煤球")]
    [InlineData(6, "塔姆")]
    public void An_animal_takes_no_press_above_it(float height, string hit)
    {
        var (cat, tam) = (People.Everybody.OfType<HomePet>().Single(), People.GetCharacterById(Tam)!);
        cat.SetTile(tam.GetTile(tam.curTile!.x, tam.curTile.y + 1)!);
        Point(cat.view!.Position + Vector3.Up * height);
        Assert.Equal(hit, PointerEvents.Pointer.Hit?.Parent?.Name);
    }

    [Fact]
    public void A_guest_takes_no_press_on_the_furniture_beside_him()
    {
        var (quill, asked) = (People.GetPassenger("1")!, 0);
        Partner.Manager<LuaManager>().PassengerClick = (_, _, _) => asked++;
        quill.SetTile(Rooms.GetRoom(0).floorFurniture.Find(static piece => piece.ca.idCN == "暖炉")!.GetOpTileVoAry()[0]);
        // Above his outstretched hand hangs a cupboard.
        Point(quill.animePart!.Renderer!.Bounds.Max - new Vector3(1, 1, 0));
        Assert.Equal("碗柜", (PointerEvents.Pointer.Hit?.Get<TouchHandler>()?.data as HomeFurniture)?.ca.idCN);
        Hand.Click();
        Assert.Equal(0, asked);

        Point(quill.view!.Position + new Vector3(0, 6, 0));
        Hand.Press();
        Input.LetGo();
        GameLoop.Frame(Clock.Step);
        Assert.Equal(0, asked);
        Hand.Click();
        Assert.Equal(1, asked);
    }

    [Fact]
    public void An_animal_that_was_tapped_waits_where_it_is()
    {
        var cat = People.Everybody.OfType<HomePet>().Single();
        cat.SetTile(People.GetCharacterById(Tam)!.curTile!);
        var place = cat.curTile;
        cat.aiPart!.RePlay(false);
        cat.movePart!.MovePos(cat.GetTile(5, 4)!);
        cat.animePart!.model!.Get<TouchHandler>()!.clickUpAction!(null);
        GameLoop.RunFor(1.5f);
        Assert.Equal((true, place), (cat.IsIn(enCharacterStates.idle), cat.curTile));
    }

    [Fact]
    public void A_guest_who_is_asked_in_his_seat_goes_on_after_the_last_answer_only()
    {
        var (quill, chair) = (People.GetPassenger("1")!, Rooms.GetRoom(0).floorFurniture.Find(static piece => piece.ca.idCN == "扶手椅")!);
        quill.SetTile(chair.GetOpTileVoAry()[0]);
        quill.stateMachine!.GotoState(enCharacterStates.work, chair, true);
        quill.aiPart!.RePlay(false);
        var answers = new List<Action>();
        Partner.Manager<LuaManager>().PassengerClick = (_, _, answer) => answers.Add(answer);
        var touch = quill.animePart!.model!.Get<TouchHandler>()!;
        touch.clickUpAction!(null);
        touch.clickUpAction(null);
        answers[0]();
        Assert.Equal((false, true), (quill.aiPart.IsPlaying, quill.workPart!.workPause));
        answers[1]();
        Assert.Equal((true, false), (quill.aiPart.IsPlaying, quill.workPart.workPause));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("last", "crew:day")]
    [InlineData("", "")]
    public void Whoever_changes_what_another_does_goes_on_after_it(string wish, string activity)
    {
        var (tam, joan) = (People.GetCharacterById(Tam)!, People.GetCharacterById(Joan)!);
        Play(joan, new WaitCA { waitTime = new(100, enValueRegion.constant) });
        tam.targetCharacter = joan;
        Play(tam, new SequenceCA { children = [new ChangeTreeCA { target = new(enValueCharacter.target), aiTree = wish }, new WaitCA { waitTime = new(100, enValueRegion.constant) }] });
        GameLoop.RunFor(1);
        Assert.Equal((enNodeState.success, activity), (tam.aiPart!.BehaviorTree!.GetNode(1).State, joan.aiPart!.BehaviorTree!.BehaviorName));
    }

    [Fact]
    public void Every_kind_of_node_can_be_written_read_and_run()
    {
        var tam = People.GetCharacterById(Tam)!;
        foreach (var kind in BehaviorTreeFactory.Types)
        {
            var written = new BehaviorTreeFileCfg { trees = [new() { name = "one", root = new SequenceCA { children = [(NodeCA)Activator.CreateInstance(kind.cfgType)!] } }] };
            var read = JsonMapper.ToObject<BehaviorTreeFileCfg>(JsonMapper.ToJson(written))!.trees[0].root as SequenceCA;
            Assert.IsType(kind.cfgType, read!.children[0]);
            Play(tam, read);
            GameLoop.RunFor(0.3f);
            if (tam.isRecycled)
                tam = People.CreateCharacter(Tam, 0, new(false, false, true, 0, 0, ""))!;
        }
        Assert.Equal(98, BehaviorTreeFactory.Types.Count);
        Assert.DoesNotContain(Logged, static line => line.StartsWith("Exception"));
    }

    private static ValueTile Tile(string name) => new(enValueRegion.tree) { name = name };

    private static ValueTile Place(string name) => new(enValueRegion.constant) { name = name };

    private static void Play(HomeCharacter who, NodeCA root, params ValueBase[] values)
    {
        var file = BehaviorTreeMgrCfg.instance.GetFile("tests")!;
        var behaviour = new BehaviorTreeCfg { name = $"{file.trees.Count}", root = root };
        behaviour.valueMgrCfg.m_value.AddRange(values);
        file.trees.Add(behaviour);
        file.Reset();
        who.aiPart!.Play(behaviour.BehaviorName);
    }

    /// <summary>Somebody orders a cup at the counter, waits for it, and goes elsewhere with it.</summary>
    private static void FetchCup(HomeCharacter one)
    {
        ValueFurniture counter = new(enValueRegion.tree) { name = "counter" };
        Value<string> cup = new("Home/Food/Cup", enValueRegion.constant);
        Play(one, new SequenceCA
        {
            children =
            [
                new FindFurnitureByTagCA { tag = new(Counter, enValueRegion.constant), furniture = counter, tile = Tile("place") },
                new FindQueueTileCA { furniture = counter },
                new CheckQueueCA { furniture = counter, time = new(2, enValueRegion.constant) },
                new FindQueueTileCA { furniture = counter, behaviourType = enBehaviourType.takeOrder },
                new CheckQueueCA { furniture = counter, behaviourType = enBehaviourType.takeOrder, orderType = enOrderFoodType.drink, time = new(2, enValueRegion.constant), orderPath1 = cup, orderPath2 = cup, orderPath3 = cup },
                new FindRandomTileCA { tile = Tile("place") },
                new MoveCA { target = Tile("place") },
                new WaitCA { waitTime = new(100, enValueRegion.constant) },
            ],
        }, new ValueFurniture(enValueRegion.constant) { name = "counter" }, Place("place"));
    }

    private static string AnimationOf(HomeCharacter one) => one.animePart!.Renderer!.Skeleton!.Animation!.Name;

    private static void Put(HomeFurniture piece, int x, int y)
    {
        piece.ReleaseTileVOContain();
        piece.LoadBuild(x, y, 0, null);
    }

    private static HomeFurniture Stove => Rooms.GetRoom(0).floorFurniture.Find(static piece => piece.ca.idCN == "暖炉")!;

    private static HomeFurniture TableForTwo => Rooms.GetRoom(0).floorFurniture.Find(static piece => piece.ca.idCN == "圆桌")!;

    /// <summary>Somebody goes to the stove unasked.</summary>
    private static void WarmUp(HomeCharacter one, float seconds = 100, params NodeCA[] before)
    {
        ValueFurniture stove = new(enValueRegion.tree) { name = "stove" };
        Play(one, new SequenceCA
        {
            children =
            [
                .. before,
                new FindFurnitureByTagCA { tag = new(Warm, enValueRegion.constant), furniture = stove, tile = Tile("place") },
                new SetTargetFurnitureCA { furniture = stove, tile = Tile("place") },
                new DoWorkCA { fur = stove, time = new(seconds, enValueRegion.constant) },
            ],
        }, new ValueFurniture(enValueRegion.constant) { name = "stove" }, Place("place"));
    }

    /// <summary>Somebody looks for company at the table for two.</summary>
    private static void ShareTable(HomeCharacter one)
    {
        ValueFurniture table = new(enValueRegion.tree) { name = "table" };
        ValueGroup group = new(enValueRegion.tree) { name = "group" };
        Play(one, new SequenceCA
        {
            children =
            [
                new FindFurnitureByTagCA { tag = new(ForTwo, enValueRegion.constant), furniture = table, tile = Tile("place") },
                new MakeGroupCA { target = table },
                new CheckGroupCA { furniture = table, group = group },
                new GroupMoveCA { group = group, fur = table },
                // By default, it is the owner's own group.
                new GroupDoWorkCA { fur = table },
                new WaitCA { waitTime = new(100, enValueRegion.constant) },
            ],
        }, new ValueFurniture(enValueRegion.constant) { name = "table" }, new ValueGroup(enValueRegion.constant) { name = "group" }, Place("place"));
    }

    private static void Point(Vector3 at)
    {
        var place = Rooms.cam!.homeCamera!.WorldToScreen(at);
        Hand.MoveTo(place.x, place.y);
    }

    private static bool WearsScarf()
    {
        var figure = People.GetCharacterById(Wren)!.animePart!.Renderer!.Skeleton!;
        var slot = figure.Data.FindSlot("scarf");
        return figure.Skin?.Find(slot, "scarf") is { } worn && worn != figure.Data.DefaultSkin.Find(slot, "scarf");
    }

    private static int Wicks() => Convert.ToInt32(Lua("return PlayerData.Num(FindRecord('SourceMaterialFactory', '灯芯'))"));

    private static int Tickets() => Convert.ToInt32(Lua("return PlayerData.Num(Config().ticketItemId)"));
}
