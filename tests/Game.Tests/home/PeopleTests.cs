using tarn.home;

namespace Game.Tests.home;

/// <summary>The crew at home: they stand in their coaches, walk, sit down, get up again and talk.</summary>
public class PeopleTests : StartedGameTest
{
    private const int Tam = 70000003;

    public PeopleTests()
    {
        Lua("PlayerData.Enter('') Home.Enter()");
        for (var tenths = 0; Rooms.homeMode != HomeMode.TrainInnerMode; tenths++)
        {
            Assert.True(tenths < 300, "The coaches never open.");
            GameLoop.RunFor(0.1f);
        }
    }

    private static HomeManager Rooms => Manager<HomeManager>();

    private static HomeCharacterManager People => Manager<HomeCharacterManager>();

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
        Assert.Equal("sit", tam.animePart!.Renderer!.Skeleton!.Animation!.Name);
        GameLoop.RunFor(2.5f);
        Assert.False(chair.IsUsing);
        // He may have found himself something else to do by now.
        Assert.NotSame(chair, tam.workPart!.curWork);
        AssertNothingFailed();
    }

    [Fact]
    public void Words_stay_over_a_head_for_their_time()
    {
        var talk = People.GetCharacterById(Tam)!.talkPart!;
        talk.DoChat("只炸了一小下。", "", 2, 1, null);
        GameLoop.RunFor(1);
        Assert.Equal((true, "只炸了一小下。"), (talk.talkBubble!.Owner.Active, talk.talkBubble.txt!.Text));
        GameLoop.RunFor(1.5f);
        Assert.Equal((false, false), (talk.talkBubble.Owner.Active, talk.isOver()));
        GameLoop.RunFor(1);
        Assert.True(talk.isOver());
        AssertNothingFailed();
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
    public void A_behaviour_sends_somebody_about()
    {
        var tam = People.GetCharacterById(Tam)!;
        var start = tam.curTile;
        tam.aiPart!.nextTree = "test:walk";
        // Behaviours rest by the system's clock, and draw what comes next.
        for (var seconds = 0; tam.curTile == start && seconds < 3000; seconds++)
            GameLoop.RunFor(1);
        Assert.True(tam.curTile != start);
        Assert.Equal("test:walk", tam.aiPart.BehaviorTree!.BehaviorName);
        AssertNothingFailed();
    }

    [Fact]
    public void All_live_through_a_few_minutes_and_a_rearranged_room()
    {
        GameLoop.RunFor(90);
        Rooms.DesignMode();
        GameLoop.RunFor(1);
        Assert.False(People.GetCharacterById(Tam)!.view!.Active);
        Rooms.FreeMode();
        GameLoop.RunFor(60);
        Assert.True(People.GetCharacterById(Tam)!.view!.Active);
        AssertNothingFailed();
    }
}
