using Plume;

namespace Game.Tests.ui;

/// <summary>Keys belong to what lies uppermost, wherever the player is.</summary>
public class EscapeTests : StartedGameTest
{
    // What may lie over a place, and whether Escape closes it. What it doesn't close stays, so that comes last.
    private static readonly (string Opening, bool Closes)[] Covers =
    [
        ("Panels():Open('UI/Settings/Settings')", true),
        ("Panels():Open('UI/Log/Log')", true),
        ("CommonTips.Ask { text = 'Well?', no = 'No' }", true),
        ("Ending.Play(function() end)", false),
        ("Panels():OpenLoading('', Json.encode { from = 'Viaduct', to = 'Saltlamp' }, function() end, '')", false),
    ];

    /// <summary>The place, and what is open there, but for hints and notes.</summary>
    private static string Seen() => $"{CBus.Instance.currentScene} {string.Join(' ', World.FindAll<LuaBehaviour>()
        .Where(static panel => panel is { Owner.Active: true, IsClosed: false, isGuidePanel: false, isSpecial: false }).Select(static panel => panel.Name).Order())}";

    private static void PressTwice(Key key = Key.Escape)
    {
        Hand.Tap(key);
        GameLoop.RunFor(0.1);
        Hand.Tap(key);
        GameLoop.RunFor(1);
    }

    [Fact]
    public void The_frame_is_larger_than_what_Tab_has_reached()
    {
        Lua("PlayerData.Enter('') Travel('Main', 'Viaduct', 'Saltlamp')");
        GameLoop.RunFor(4);
        Lua("Panels():Open('UI/Settings/Settings')");
        GameLoop.RunFor(1);
        var frame = World.FindAll<FocusFrame>().Single().Owner.Rect!;
        for (var presses = 0; presses < 10; presses++)
        {
            Hand.Tap(Key.Tab);
            var reached = PointerEvents.Sought!.Owner.Rect!;
            Assert.True(frame.Width > reached.Width && frame.Height > reached.Height, reached.Owner.Name);
        }
    }

    [Theory]
    [InlineData("MainUI")]
    [InlineData("Home", "Home.Enter()")]
    [InlineData("Works", "Home.Enter()", "Works.Enter()")]
    [InlineData("Journey", Experienced + "function Wayside.IsKnown() return true end Journey.Start()")]
    [InlineData("TestLevel", Experienced + "Battles.Start(20100001)")]
    public void A_double_press_closes_only_what_lies_uppermost(string screen, params string[] ways)
    {
        Lua("PlayerData.Enter('') Travel('Main', 'Viaduct', 'Saltlamp')");
        GameLoop.RunFor(4);
        foreach (var way in ways)
        {
            Lua(way);
            GameLoop.RunFor(9);
        }
        var place = Seen();
        Assert.EndsWith(" " + screen, place);
        foreach (var (opening, closes) in Covers)
        {
            Lua(opening);
            GameLoop.RunFor(1);
            var covered = Seen();
            Assert.NotEqual(place, covered);
            PressTwice();
            Assert.Equal(closes ? place : covered, Seen());
        }
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("Battles.Start(20100001)", Key.Escape)]
    [InlineData("Travel('Main', 'Viaduct', 'Saltlamp')", Key.Return)]
    public void A_double_press_doesnt_answer_the_question_that_it_has_raised(string way, Key key)
    {
        Lua($"PlayerData.Enter('') {Experienced}{way}");
        GameLoop.RunFor(8);
        if (key == Key.Return)
            PointerEvents.Select(Panels.GetPanel("UI/MainUI/MainUI")!.Owner.Find("Btn_Journey")!.Get<Button>());
        PressTwice(key);
        Assert.True(Panels.IsTipOpened("UI/Common/Prompt"));
    }

    [Fact]
    public void A_double_press_that_ends_the_arranging_doesnt_leave_the_coaches()
    {
        Lua("PlayerData.Enter('') Home.Enter()");
        GameLoop.RunFor(8);
        Lua("require('UIHome/UIHomeLuaBehaviour')[3].Home_Group_Look_Btn_Arrange_Click()");
        GameLoop.RunFor(1);
        Hand.Tap(Key.Escape);
        // The second press waits while the first one holds the game up.
        Input.SetKey(Key.Escape, true);
        GameLoop.Frame(0.8);
        Input.SetKey(Key.Escape, false);
        GameLoop.RunFor(3);
        Assert.Equal("Home Home", Seen());
    }

    [Fact]
    public void Return_below_a_window_doesnt_board_the_train()
    {
        Hand.Type("Hazel");
        Hand.Tap(Key.Tab);
        Lua("Panels():Open('UI/Notices/Notices')");
        GameLoop.RunFor(1);
        Hand.Tap(Key.Return);
        GameLoop.RunFor(1);
        Assert.Equal(false, Lua("return PlayerData.IsAboard()"));
    }
}
