namespace Game.Tests.ui;

public class NotesTests : StartedGameTest
{
    [Fact]
    public void Whoever_asks_again_reads_one_answer_and_counts_each_gift()
    {
        Lua("PlayerData.Enter('') Travel('Main', 'Viaduct', 'Saltlamp')");
        GameLoop.RunFor(3);
        for (var presses = 0; presses < 3; presses++)
        {
            Lua("CommonTips.Errand()");
            GameLoop.RunFor(0.2);
        }
        Assert.Equal(1, Shown);
        GameLoop.RunFor(2);
        Lua("for _ = 1, 2 do CommonTips.Got(Config().goldItemId, 5) end");
        GameLoop.RunFor(0.2);
        // What brings a gift has a sound of its own.
        Assert.False(IsHeard("notice"));
        Assert.Equal(3, Shown);
        AssertNothingFailed();
    }

    [Fact]
    public void The_call_to_break_through_goes_once_that_has_happened()
    {
        Lua("PlayerData.Enter('') Train.StrikeReadyStep1()");
        GameLoop.RunFor(0.5);
        Assert.Equal(1, Shown);
        Lua("Train.StrikeStart()");
        GameLoop.RunFor(0.5);
        Assert.Equal(0, Shown);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("Announcements.Begin(Journey.Station())", "station_chime")]
    [InlineData("Train.StrikeReadyStep1()", "whistle")]
    public void What_is_heard_anyway_rings_no_second_bell(string happens, string sound)
    {
        Lua($"PlayerData.Enter('') {happens}");
        GameLoop.RunFor(0.2);
        Assert.Equal((true, false, 1), (IsHeard(sound), IsHeard("notice"), Shown));
        AssertNothingFailed();
    }

    private static int Shown => Panels.GetPanel("UI/Common/Notes")!.Owner.Children.Count(static part => part.Name.StartsWith("Group_Note", StringComparison.Ordinal) && part.Get<CanvasGroup>()!.Alpha > 0.5f);

    [Fact]
    public void A_tooltip_goes_with_its_button()
    {
        GameLoop.RunFor(1);
        var button = World.FindFirst<Plume.ControlTip>()!.Owner;
        foreach (var leave in (Action[])[static () => Hand.MoveTo(0, 0), () => button.SetActive(false)])
        {
            Hand.MoveTo(button);
            GameLoop.RunFor(0.6);
            var tip = Panels.GetPanel("UI/Common/Tooltip")!.Owner;
            Assert.True(tip.Active);
            leave();
            GameLoop.RunFor(0.1);
            Assert.False(tip.Active);
        }
    }

    [Fact]
    public void A_tooltip_waits_for_its_screen_and_goes_with_it()
    {
        BeginFight();
        GameLoop.RunFor(2);
        var fight = Partner.Manager<BattleUIManager>().battleUI!;
        Hand.MoveTo(World.Find("BtnConfig")!);
        GameLoop.RunFor(0.6);
        Assert.False(fight.IsShown || IsShown());
        GameLoop.RunFor(3);
        Assert.True(IsShown());
        ((IBattleScreen)fight).OnState(BattleControlManager.State.Victory);
        GameLoop.RunFor(0.5);
        Assert.False(IsShown());
        AssertNothingFailed();

        static bool IsShown() => Panels.GetPanel("UI/Common/Tooltip") is { Owner.Active: true };
    }

    [Fact]
    public void The_pointer_reads_the_name_of_a_thing_that_stands_without_it()
    {
        Lua("PlayerData.Enter('') Panels():Open('UI/CrewMember/CrewMember', FindRecord('UnitFactory', '布鲁诺') .. 'Growth')");
        GameLoop.RunFor(1);
        Hand.MoveTo(Panels.GetPanel("UI/CrewMember/CrewMember")!.Owner.Find("Group_Page/Group_Growth/Group_Step/StaticGrid_Costs/Item_002")!);
        GameLoop.RunFor(0.6);
        Assert.Equal("Copper wire", Panels.GetPanel("UI/Common/Tooltip")!.Owner.Find("Group_Tip/Txt_Words")!.Get<Label>()!.Text);
        AssertNothingFailed();
    }
}
