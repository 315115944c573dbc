using Plume;
using R.MapEvent;

namespace Game.Tests.train;

/// <summary>The old signal box on the line to Ferrow, whose door runs a script.</summary>
public class SignalBoxTests : StartedGameTest
{
    private static MapSessionManager Sessions => Partner.Manager<MapSessionManager>();

    private static bool IsLetterOpen => Panels.GetPanel("UI/Letter/Letter") is { } letter && Alive(letter) && letter.Owner.Active;

    /// <summary>Whether the weather is muffled.</summary>
    private static bool IsIndoors => Partner.Manager<SoundManager>().GetAudioMixer("AudioMixer/MixOut Test01")!.Groups["Weather"].LowPass > 0;

    private static double Owned(string thing) => Convert.ToDouble(Lua($"return PlayerData.Num(FindRecord('ItemFactory', '{thing}'))"));

    private static void Click(string pin) => Sessions.OnClickNeddle(World.Find("Env_UI/" + pin)!.GetBelow<tarn.home.TouchHandler>()!.data);

    private static float Arm => MathF.IEEERemainder(World.Find("LeverRoom")!.Find("Arm")!.LocalEulerAngles.z, 360);

    private static void PullTwice(string lever)
    {
        var place = Camera.Main!.WorldToScreen(World.Find("LeverRoom")!.Find(lever)!.Position + Vector3.Up);
        Hand.Click(place.x, place.y);
        Hand.Click();
    }

    private static void StepBeforeTheDoor()
    {
        Lua($"PlayerData.Enter('') {Experienced}PlayerData.ServerData.station = 83000001 Travel('Main', 'Saltlamp', 'Saltlamp')");
        GameLoop.RunFor(3);
        Lua("Journey.Start()");
        GameLoop.RunFor(6);
        Lua("local trains = CS.CBus.Instance:GetManager('TrainManager') trains:LevelEventFinish() trains:NeedleEventFinish()");
        Partner.Manager<TrainManager>().InternalTrainManager!.ChangeBasicState(TrainState.Running, 0, 480 - 318, 160, 160);
        Click("Pin_1");
        GameLoop.RunFor(9);
    }

    private static void Answer(int answer)
    {
        Hand.Tap(Key.Return);
        GameLoop.RunFor(0.5);
        Lua($"local steps = require 'UIDialog/StorySteps' steps.Skip() steps.Answer({answer})");
        Lua("local steps = require 'UIDialog/StorySteps' steps.Skip()");
        GameLoop.RunFor(0.5);
    }

    [Theory]
    [InlineData(1, "红茶罐", 1)]
    [InlineData(2, "谢票", 4)]
    public void The_letter_gives_by_the_answer_and_only_once(int answer, string thing, int number)
    {
        StepBeforeTheDoor();
        // A view can't be entered twice, and the first time still counts.
        var view = Sessions.currentSession!;
        Exception? failure = null;
        view.OnApply(Sessions, null, null, null, (_, thrown) => failure = thrown);
        Assert.Equal((true, view), (failure is not null, Sessions.currentSession));
        var before = Owned(thing);
        Click("Pin_1_Door");
        GameLoop.RunFor(4);
        Assert.Equal((true, true), (IsLetterOpen, IsIndoors));
        Answer(answer);
        Assert.Equal(before + number, Owned(thing));
        // The second click of a double click doesn't push a lever back.
        PullTwice("Blue");
        PullTwice("Yellow");
        GameLoop.RunFor(1);
        Assert.Equal(-45, Arm, 0.1f);
        Assert.Equal("clear", Lua("return Wayside.Flag('signal', 'line')"));
        Sessions.Goback();
        GameLoop.RunFor(3);
        Assert.Equal((true, false), (World.Find("StopSignal(Clone)/Side/Green") is { Active: true }, IsIndoors));
        Click("Pin_1_Door");
        GameLoop.RunFor(4);
        Assert.False(IsLetterOpen);
        Assert.Equal(-45, Arm, 0.1f);
        AssertNothingFailed();
    }

    [Fact]
    public void The_rain_is_no_longer_muffled_on_the_train()
    {
        StepBeforeTheDoor();
        Sessions.GobackToMainScene();
        // No view lies between the room and the train if its script is run by hand.
        Sessions.ApplyProduct(60000001, null, null, null, null);
        GameLoop.RunFor(9);
        Assert.True(IsIndoors);
        Panels.GetPanel("UI/MapSession/MapSession")!.Owner.Find("Group_Header/Btn_Back")!.Get<UIBtn>()!.BtnClick();
        GameLoop.RunFor(1);
        Assert.Equal((null, false), (Sessions.currentSession, IsIndoors));
    }

    [Fact]
    public void A_player_who_closes_the_game_in_a_view_finds_the_train_beside_it()
    {
        StepBeforeTheDoor();
        var isLeftThere = false;
        GameLoop.Quitting += () => isLeftThere = Lua("local trip = PlayerData.ServerData.trip return trip.stands and trip.remain == Manager('TrainManager').RemainDistance") is true;
        GameLoop.ShutDown();
        Assert.True(isLeftThere);
    }

    [Fact]
    public void On_another_day_the_pin_is_there_before_a_train_that_stands_beside_it()
    {
        Lua($"PlayerData.Enter('') {Experienced}PlayerData.ServerData.trip = {{ remain = 169, met = {{ ['2'] = true, ['4'] = true }}, stands = true }} Travel('Main', 'Viaduct', 'Saltlamp')");
        GameLoop.RunFor(9);
        Assert.Equal(0, Partner.Manager<TrainManager>().CurrSpeed);
        Assert.True(World.Find("Env_UI/Pin_1") is { Active: true });
        AssertNothingFailed();
    }

    [Fact]
    public void The_box_is_looked_at_without_passing_the_signal()
    {
        Lua($"PlayerData.Enter('') {Experienced}PlayerData.ServerData.trip = {{ remain = 175, met = {{ ['2'] = true, ['4'] = true }}, stands = true }} Travel('Main', 'Viaduct', 'Saltlamp')");
        GameLoop.RunFor(9);
        Click("Pin_1");
        GameLoop.RunFor(3);
        Assert.Equal((175f, 318f), (Partner.Manager<TrainManager>().RemainDistance, Camera.Main!.Owner.Position.x));
        AssertNothingFailed();
    }

    [Fact]
    public void A_fight_that_a_pin_offers_gives_the_view_back_to_whoever_declines()
    {
        StepBeforeTheDoor();
        Sessions.ApplyProduct(20100001, null, null, null, null);
        GameLoop.RunFor(1);
        Assert.True(Panels.IsPanelOpened("UI/Squads/Squads"));
        Panels.GoBack();
        // The view doesn't begin anew.
        GameLoop.RunFor(0.1);
        Assert.True(Panels.GetPanel("UI/MapSession/MapSession")!.Owner.Find("Btn_Drive")!.Active);
        Click("Pin_1_Door");
        GameLoop.RunFor(4);
        Assert.True(IsLetterOpen);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void The_room_fills_a_window_that_becomes_wider(double seconds)
    {
        StepBeforeTheDoor();
        Click("Pin_1_Door");
        GameLoop.RunFor(seconds);
        Screen.WindowIs(3840, 1080);
        GameLoop.RunFor(4);
        Assert.Equal(MathF.Tan(15.1f * MathF.PI / 180) * 16 / 9, Camera.Main!.HalfHeight(1) * Camera.Main.Aspect, 0.001f);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("", 1)]
    [InlineData("", 2)]
    [InlineData($"{Experienced}PlayerData.ServerData.freed = 83000002 ", 2)]
    public void Nothing_else_stops_the_first_train_than_the_signal_which_the_player_answers(string before, int answer)
    {
        Lua($"PlayerData.Enter('') {before}Travel('Main', 'Saltlamp', 'Saltlamp')");
        GameLoop.RunFor(3);
        Lua("Journey.Start()");
        GameLoop.RunFor(6);
        var train = Partner.Manager<TrainManager>();
        train.InternalTrainManager!.ChangeBasicState(TrainState.Running, 0, 480 - 285, 160, 160);
        for (var tenths = 0; train.CurrSpeed > 0; tenths++)
        {
            Assert.True(tenths < 80, "The train never halts.");
            GameLoop.RunFor(0.1f);
        }
        // The crew haven't spoken yet, and neither the keys nor a view can prevent that.
        Hand.Tap(Key.W);
        Click("Pin_1");
        GameLoop.RunFor(3);
        Assert.Equal((0f, true), (train.CurrSpeed, Panels.IsPanelOpened("UI/Dialog/Dialog")));
        // The keys can't drive on meanwhile, and whoever leaves now is asked again.
        Hand.Tap(Key.W);
        GameLoop.RunFor(0.5);
        Assert.Equal((0f, false), (train.CurrSpeed, Lua("return Wayside.IsKnown(FindRecord('AFKEventFactory', '停车信号'))")));
        Lua($"local steps = require 'UIDialog/StorySteps' steps.Skip() steps.Answer({answer}) steps.Skip()");
        if (answer == 1)
        {
            // The box is looked at from where the train stands.
            GameLoop.RunFor(2);
            Assert.Equal((0f, 318f), (train.CurrSpeed, Camera.Main!.Owner.Position.x));
            Hand.MoveTo(Panels.GetPanel("UI/MapSession/MapSession")!.Owner.Find("Btn_Drive")!);
            Hand.Click();
        }
        GameLoop.RunFor(3);
        Assert.InRange(train.CurrSpeed, 1, 8.1f);
        Assert.Equal(true, Lua("return Wayside.IsKnown(FindRecord('AFKEventFactory', '停车信号'))"));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(0.2)]
    [InlineData(1)]
    [InlineData(2.2)]
    public void Whoever_leaves_in_the_middle_is_asked_the_next_time(double seconds)
    {
        StepBeforeTheDoor();
        Click("Pin_1_Door");
        GameLoop.RunFor(seconds);
        Lua("CS.CBus.Instance:GetManager('MapSessionManager'):GobackToMainScene()");
        GameLoop.RunFor(5);
        Assert.False(IsLetterOpen);
        Lua("Journey.Drive()");
        GameLoop.RunFor(2);
        Assert.True(Partner.Manager<TrainManager>().CurrSpeed > 0);
        Click("Pin_1");
        GameLoop.RunFor(9);
        Click("Pin_1_Door");
        GameLoop.RunFor(4);
        Assert.True(IsLetterOpen);
        AssertNothingFailed();
    }
}
