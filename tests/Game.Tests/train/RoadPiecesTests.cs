using Plume;

namespace Game.Tests.train;

/// <summary>A line of two pieces, from Pinewatch through the woods and then up the gorge, which is laid from its far end.</summary>
public class RoadPiecesTests : StartedGameTest
{
    private static InternalTrainManager Journey => Partner.Manager<TrainManager>().InternalTrainManager!;

    private static InnerTrainCtrl Train => Journey.InnerTrainCtrl;

    private static float HeadPlace => Train.FirstTrain!.Controller.Owner.Position.x;

    public RoadPiecesTests()
    {
        Lua($"PlayerData.Enter('') {Experienced}PlayerData.ServerData.station = 83000004 Travel('Main', 'Saltlamp', 'Pinewatch')");
        GameLoop.RunFor(3);
        Lua("function Lamp.IsWanted() return false end Journey.Start()");
        GameLoop.RunFor(6);
    }

    [Fact]
    public void The_train_goes_on_to_the_next_piece_and_another_day_begins_there()
    {
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        var crate = World.Find("Box")!.Child(0);
        Journey.ChangeBasicState(TrainState.Running, 0, 6, 160, 160);
        GameLoop.RunFor(1.5);
        // The head of the train is on the next piece, its tail isn't.
        Assert.Equal((1, 0), (Train.FirstTrain!.PathIndex, Journey.InnerPathIndex));
        Assert.InRange(Journey.HeadRemain, -8, -4);
        GameLoop.RunFor(2);
        Assert.Equal(1, Journey.InnerPathIndex);
        Assert.InRange(HeadPlace, 260, 264);
        for (var index = 1; index < 4; index++)
            Assert.InRange(Train.Trains![index - 1].Controller.Owner.Position.x - Train.Trains[index].Controller.Owner.Position.x, 2, 3.2f);
        // The camera still looks at the same side, and the first piece has taken its crate along.
        var camera = Journey.MainCamera!.Owner;
        Assert.InRange(Vector3.Distance(camera.Position, new(HeadPlace + 1.6f, 0, -20)), 0, 0.1f);
        Assert.InRange(camera.Forward.z, 0.99f, 1.01f);
        Assert.False(Alive(crate));
        Assert.Equal("信号桥上的敲钟人", CBus.Instance.GetCA(Journey.EventCtrl.LevelCtrl.CurrEvent!.id)!.idCN);

        Lua("Journey.Remember() CS.CBus.Instance:GetManager('TrainManager'):TravelOver() WithEachPlayer(function() end) Journey.Go()");
        GameLoop.RunFor(5);
        Assert.Equal(1, Journey.InnerPathIndex);
        Assert.InRange(HeadPlace, 260, 300);
        AssertNothingFailed();
    }

    [Fact]
    public void What_waits_at_the_same_distance_on_another_piece_is_something_else()
    {
        Lua("""
            local trains = CS.CBus.Instance:GetManager('TrainManager')
            trains:TravelOver()
            trains:InitBasicEnv(Works.Train(), nil, {
              { name = 'Woods', length = 240, isForward = true, events = { { id = 82800001, distance = 50 } }, box_events = { { id = 82800002, distance = 20 } } },
              { name = 'Gorge', length = 240, isForward = false, events = { { id = 82800003, distance = 50 } } } }, 0, 200)
            """);
        Assert.Equal(1, World.Find("Box")!.ChildCount);
        Journey.InnerPathIndex = 1;
        GameLoop.RunFor(0.1);
        Assert.True(Alive(Journey.MainCamera));
        Assert.Equal(82800003, Train.StateCtrl.GetData<TrainBaseEventCA>("CurrBaseEventCA")!.id);
        Assert.Equal(0, World.Find("Box")!.ChildCount);
        Journey.InnerPathIndex = 0;
        Assert.Equal(82800001, Train.StateCtrl.GetData<TrainBaseEventCA>("CurrBaseEventCA")!.id);
        Assert.Equal(2, World.Find("Level")!.ChildCount);
        // Both face the train.
        Assert.All(World.Find("Level")!.Children, static foe => Assert.InRange(foe.Forward.x, -1.01f, -0.9f));

        // The map is still there, with its camera, but not what was on the road.
        Journey.TravelOver();
        GameLoop.RunFor(0.1);
        Assert.Equal((true, null), (Alive(Journey.MainCamera), Train.StateCtrl.GetData<PathEvent>("CurrEvent")));
        AssertNothingFailed();
    }

    [Fact]
    public void A_train_is_moved_on_once_for_a_fight_that_counts_as_won()
    {
        Lua("""
            local trains = CS.CBus.Instance:GetManager('TrainManager')
            trains:TravelOver()
            trains:InitBasicEnv(Works.Train(), nil, {
              { name = 'Woods', length = 240, isForward = true, events = { { id = 82800001, distance = 150 }, { id = 82800003, distance = 50 } } } }, 0, 200)
            for _, fight in ipairs { 82800001, 82800003 } do
              local record = CS.CBus.Instance:GetCA(fight)
              record.isMove, record.disMove = true, 10
            end
            trains:LevelEventMaybeFinish()
            trains:LevelEventFinish()
            """);
        Assert.Equal((140, 82800003), (Journey.HeadRemain, Journey.EventCtrl.LevelCtrl.CurrEvent!.id));
        AssertNothingFailed();
    }

    [Fact]
    public void Victories_that_the_server_confirms_one_by_one_stay_won()
    {
        Lua("""
            local trains = CS.CBus.Instance:GetManager('TrainManager')
            trains:TravelOver()
            local fights = { { id = 82800001, distance = 150 }, { id = 82800001, distance = 100 }, { id = 82800003, distance = 50 } }
            trains:InitBasicEnv(Works.Train(), nil, { { name = 'Woods', length = 240, isForward = true, events = fights } }, 0, 200)
            trains:LevelEventMaybeFinish()
            trains:LevelEventMaybeFinish()
            """);
        for (var left = 2; left > 0; left--)
        {
            Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
            Assert.Equal((82800003, left), (Journey.EventCtrl.LevelCtrl.CurrEvent!.id, World.Find("Level")!.Children.Count(static foe => Alive(foe))));
        }
        AssertNothingFailed();
    }

    [Fact]
    public void Two_of_a_kind_at_one_place_are_met_one_after_the_other()
    {
        Lua("""
            local trains = CS.CBus.Instance:GetManager('TrainManager')
            trains:TravelOver()
            local twice = { { id = 82800001, distance = 50 }, { id = 82800001, distance = 50 } }
            trains:InitBasicEnv(Works.Train(), nil, { { name = 'Woods', length = 240, isForward = true, events = twice } }, 0, 200)
            trains:LevelEventFinish()
            """);
        Assert.Equal(1, World.Find("Level")!.ChildCount);
        AssertNothingFailed();
    }

    [Fact]
    public void Another_train_that_passes_takes_the_place_of_the_last_one()
    {
        foreach (var coaches in new int[][] { [70500011, 70500012], [70500011], [70500012] })
            Journey.InitBasicDisplayTrainEnv(coaches, false, 120, 160, 40, 50, 0, 0, 100, "");
        // One of the same length stays.
        Assert.Equal((1, 70500011), (World.Find("DisplayTrain")!.ChildCount, Journey.DisplayTrainCtrl.FirstTrain!.SkinId));
        float Pass()
        {
            Lua("math.randomseed(1) Others.Pass()");
            return Journey.DisplayTrainCtrl.FirstTrain!.Position;
        }
        var start = Pass();
        GameLoop.RunFor(2);
        Assert.Equal(start, Pass());
    }

    [Fact]
    public void Another_train_keeps_its_coaches_in_a_row_from_piece_to_piece()
    {
        Journey.DisplayTrainCtrl.Dispose();
        Journey.InitBasicDisplayTrainEnv([70500011, 70500012, 70500012], false, 120, 160, 40, 50, 0, 1, 230, "");
        Journey.InitDisplayTrainSkin();
        Journey.ChangeDisplayState(DisplayTrainState.Running);
        float[] Places() => [.. Journey.DisplayTrainCtrl.Trains!.Select(static coach => coach.Skin!.view!.Position.x)];
        var before = Places();
        for (var tenths = 0; tenths < 50; tenths++)
        {
            GameLoop.RunFor(0.1);
            var now = Places();
            Assert.All(now.Zip(before), static moved => Assert.InRange(moved.Second - moved.First, 0.4f, 0.8f));
            Assert.All(now.Zip(now.Skip(1)), static pair => Assert.InRange(pair.Second - pair.First, 2, 3.2f));
            before = now;
        }
        Assert.Equal(0, Journey.DisplayPathIndex);
    }

    [Fact]
    public void The_bellman_rings_while_the_camera_turns_to_him_and_clicks_wait()
    {
        Journey.ChangeBasicState(TrainState.Running, 1, 90, 160, 160);
        GameLoop.RunFor(3);
        Assert.True(Panels.IsTipOpened("UI/Common/CommonMask"));
        Assert.InRange(Journey.TranCamera!.Forward.x, 0.05f, 0.2f);
        GameLoop.RunFor(4);
        Assert.False(Panels.IsTipOpened("UI/Common/CommonMask"));
        Assert.Equal((TrainState.Event, 0f), (Journey.CurrTrainState, Train.CurrSpeed));
        Assert.InRange(Journey.TranCamera.Forward.x, -0.02f, 0.02f);
        Panels.Open("UI/Common/CommonMask");
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        Assert.False(Panels.IsTipOpened("UI/Common/CommonMask"));
        AssertNothingFailed();
    }

    [Fact]
    public void Clicks_wait_no_longer_once_the_bellman_is_hidden()
    {
        Journey.ChangeBasicState(TrainState.Running, 1, 90, 160, 160);
        GameLoop.RunFor(3);
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventMaybeFinish()");
        GameLoop.RunFor(0.1);
        Assert.False(Panels.IsTipOpened("UI/Common/CommonMask"));
    }

    [Fact]
    public void Clicks_dont_wait_for_an_animation_that_the_model_lacks()
    {
        Partner.Factory<AFKEventFactory>().GetCA<TrainLevelEventCA>(82800010)!.animNamePlay = "gone";
        Journey.ChangeBasicState(TrainState.Running, 1, 90, 160, 160);
        GameLoop.RunFor(7);
        Assert.Equal((TrainState.Event, false), (Journey.CurrTrainState, Panels.IsTipOpened("UI/Common/CommonMask")));
    }

    [Fact]
    public void Whoever_halts_before_the_bellman_gets_the_old_view_back()
    {
        Journey.ChangeBasicState(TrainState.Running, 1, 81, 160, 160);
        Lua("Journey.Halt()");
        GameLoop.RunFor(3);
        Assert.InRange(Journey.TranCamera!.Forward.x, 0.05f, 0.5f);
        GameLoop.RunFor(8);
        Assert.Equal(TrainState.Stop, Journey.CurrTrainState);
        Assert.InRange(Journey.TranCamera.Forward.x, -0.01f, 0.01f);
        AssertNothingFailed();
    }

    [Fact]
    public void A_train_backs_over_the_joint_and_stops_on_the_piece_before()
    {
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        Journey.ChangeBasicState(TrainState.Running, 0, 6, 160, 160);
        GameLoop.RunFor(1.5);
        Hand.Tap(Key.S);
        GameLoop.RunFor(60);
        Assert.Equal(TrainState.Stop, Journey.CurrTrainState);
        Assert.InRange(HeadPlace, 160, 235);
        // The next time it backs from there.
        var place = HeadPlace;
        Hand.Tap(Key.S);
        GameLoop.RunFor(30);
        Assert.InRange(place - HeadPlace, 40, 60);
        AssertNothingFailed();
    }
}
