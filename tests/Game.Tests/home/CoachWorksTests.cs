using tarn.home;

namespace Game.Tests.home;

/// <summary>How the player's coaches look: the land around them, and the paint from the works.</summary>
public class CoachWorksTests : StartedGameTest
{
    private static HomeTrainManager Train => Partner.Manager<HomeTrainManager>();

    [Theory]
    [InlineData("盐灯港", "coast")]
    [InlineData("费罗", "hills")]
    [InlineData("玻璃滩", "flats")]
    [InlineData("松望", "pinewatch")]
    [InlineData("深谷", "gorge")]
    public void The_land_of_the_station_lies_outside_the_crews_coach(string station, string land)
    {
        Lua($"PlayerData.Enter('') PlayerData.ServerData.station = FindRecord('HomeStationFactory', '{station}') Panels():Open('UI/Crew/Crew')");
        Assert.Equal(land + "_lit_middle", Panels.GetPanel("UI/Crew/Crew")!.Owner.Find("Group_Coach/Group_Land/Img_Middle")!.Get<Image>()!.Sprite!.Name);
    }

    [Fact]
    public void A_coach_is_seen_in_a_paint_and_keeps_it_once_it_is_paid_for()
    {
        Lua("PlayerData.Enter('') PlayerData.ServerData.errand.id = FindRecord('QuestFactory', '茶点') Works.Enter()");
        GameLoop.RunFor(8);
        Assert.Equal(["金盏花号", "邮政厨房车", "灯油车", "温室车", "卧铺车"], Looks());
        Assert.Equal(0, MiddleOf(1), 0.1f);

        Click("Group_Paint2_Btn_Try");
        Assert.Equal("邮政厨房车/冷杉绿", Looks()[1]);
        Click("Btn_Coach4");
        Assert.Equal("邮政厨房车", Looks()[1]);
        Assert.Equal(0, MiddleOf(4), 0.1f);

        var oil = Oil();
        Click("Group_Paint3_Btn_Try");
        Click("Btn_Buy");
        Click("Btn_Coach1");
        Assert.Equal((oil - 450, "卧铺车/花楸红", 1L), (Oil(), Looks()[4], Lua("return PlayerData.ServerData.errand.num")));
        // What the player has is put on without a word.
        Click("Btn_Coach4");
        Click("Group_Paint1_Btn_Try");
        Click("Group_Paint3_Btn_Try");
        Assert.Equal(oil - 450, Oil());
        Assert.Equal(70500026L, Convert.ToInt64(Lua("return Works.Train()[5]")));
        Lua("Home.Enter()");
        GameLoop.RunFor(8);
        Assert.False(Train.isOtherUse);
        AssertNothingFailed();
    }

    [Fact]
    public void The_works_have_room_for_more_coaches_and_paints_than_there_are_and_for_fewer()
    {
        Lua("GetCA(70500026).coachType, Home.Coaches()[3].templateId = GetCA(70500002).coachType, -1 PlayerData.Enter('') Works.Enter()");
        GameLoop.RunFor(8);
        var works = Panels.GetPanel("UI/Works/Works")!.Owner;
        foreach (var (coach, isFull) in new[] { (1, true), (3, false) })
        {
            Click("Btn_Coach" + coach);
            Assert.Equal((isFull, false), (works.Find("Group_Paint3")!.Active, works.Find("Btn_Coach4")!.Active));
        }
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_wants_a_coach_painted_finds_it_in_the_works_and_comes_back_into_it()
    {
        void Press(string screen, string button, float seconds)
        {
            Lua($"require('UI{screen}/UI{screen}LuaBehaviour')[3].{screen}_{button}_Click()");
            GameLoop.RunFor(seconds);
        }
        Lua("PlayerData.Enter('') Home.Enter()");
        GameLoop.RunFor(8);
        foreach (var coach in new[] { 3, 2 })
        {
            Press("Home", $"Group_Bar_Group_Train_Btn_Coach{coach}", 1);
            Press("Home", "Group_Look_Btn_Paint", 0.2f);
            // Too late to turn back
            Hand.Tap(Key.Escape);
            GameLoop.RunFor(8);
            Assert.Equal(0, MiddleOf(coach), 0.1f);
            Press("Works", "Group_Header_Btn_Back", 8);
            var rooms = Partner.Manager<HomeManager>();
            Assert.Equal((coach - 1, coach - 1), (rooms.camRoom, rooms.GetCamRoomIndex()));
        }
        AssertNothingFailed();
    }

    [Fact]
    public void Works_that_are_closed_before_they_are_there_leave_the_train_alone()
    {
        Lua("PlayerData.Enter('') Travel('Main', 'Saltlamp', 'Saltlamp')");
        GameLoop.RunFor(8);
        Train.trainTran = new("Row");
        Train.LoadTrains([70500001, 70500002], 0);
        Train.MoveTrain(0.5f, 0.1f, 9, 0, null, null);
        GameLoop.RunFor(0.5f);
        Train.LoadTrains([70500001, 70500002], 0);
        Assert.Equal(Vector3.Zero, Train.trainTran.LocalPosition);

        var (works, stage) = (Partner.Manager<HomeCoachFactoryManager>(), Partner.Manager<MainManager>());
        works.Create("CoachWorks", null);
        works.Recycle();
        GameLoop.RunFor(2);
        Assert.Equal(("CoachWorks", false), (stage.curSceneName, Train.isOtherUse));
        // The coaches went with the scene; nothing may wait for them.
        Train.SetTrainParent(null);
        stage.SetTrainMode(false, "Saltlamp", 0, null);
        GameLoop.RunFor(2);
        Assert.Equal("Saltlamp", stage.curSceneName);
    }

    [Fact]
    public void Paint_stays_on_its_coach_when_another_one_is_coupled_before_it()
    {
        Lua("PlayerData.Enter('') PlayerData.ServerData.paint = { owned = {}, worn = { ['3'] = 70500026 } }");
        Assert.Equal([70500001, 70500002, 70500005, 70500003, 70500026], ((string)Lua("return table.concat(Works.Train(), ' ')")!).Split(' ').Select(int.Parse));
    }

    private static string[] Looks() => [.. Enumerable.Reverse(Train.trains).Select(static coach => coach.ca.idCN)];

    private static float MiddleOf(int index) => Train.CentreOf(index) + (float)Train.trains.Find(coach => coach.Index == index)!.ca.skinSize / 2;

    private static int Oil() => Convert.ToInt32(Lua("return PlayerData.Num(Config().goldItemId)"));

    private static void Click(string button)
    {
        Lua($"require('UIWorks/UIWorksLuaBehaviour')[3].Works_{button}_Click()");
        GameLoop.RunFor(1.5f);
    }
}
