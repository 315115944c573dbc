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
        Assert.Equal(82800003, Train.StateCtrl.GetData<TrainBaseEventCA>("CurrBaseEventCA")!.id);
        Assert.Equal(0, World.Find("Box")!.ChildCount);
        Journey.InnerPathIndex = 0;
        Assert.Equal(82800001, Train.StateCtrl.GetData<TrainBaseEventCA>("CurrBaseEventCA")!.id);
        Assert.Equal(2, World.Find("Level")!.ChildCount);
        AssertNothingFailed();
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
        AssertNothingFailed();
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
        AssertNothingFailed();
    }
}
