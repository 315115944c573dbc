using Plume;

namespace Game.Tests.app;

/// <summary>Opens every screen that the platform leads to.</summary>
public class ScreensTests : StartedGameTest
{
    /// <summary>All words that an open panel shows.</summary>
    private static List<string> Words(string panel) =>
        [.. Panels.GetPanel(panel)!.Owner.GetAllBelow<Label>().Where(label => label.Text != "").Select(label => label.Text)];

    [Theory]
    [InlineData("en")]
    [InlineData("zh")]
    public void Every_screen_speaks_the_chosen_language(string language)
    {
        Partner.Manager<LanguageManager>().ChangeLanguage(language);
        Lua("PlayerData.Enter('Hazel') Travel('Main', 'Viaduct', 'Saltlamp')");
        GameLoop.RunFor(3);
        foreach (var (panel, parameters) in new[] { ("MainUI", ""), ("Crew", ""), ("CrewMember", "10000001"), ("Bag", ""), ("Notices", ""), ("Settings", "") })
        {
            var url = $"UI/{panel}/{panel}";
            if (panel != "MainUI")
                Panels.Open(url, parameters);
            GameLoop.RunFor(1);
            Assert.True(Panels.IsPanelOpened(url), url);
            var chinese = Words(url).Count(words => words.Any(letter => letter is >= '\u4e00' and < '\u9fff'));
            if (language == "zh")
                Assert.True(chinese > 3, url);
            else
                Assert.Equal(0, chinese);
        }
        AssertNothingFailed();
    }

    [Fact]
    public void Guests_on_the_platform_also_step_out_from_behind_the_boards_when_the_window_gets_narrower()
    {
        Lua("PlayerData.Enter('') Travel('Main', 'Viaduct', 'Saltlamp')");
        GameLoop.RunFor(8);
        var guests = Partner.Manager<MainSceneCharacterManager>().npcPosObj!.Find("Talk")!;
        Assert.Equal((2, 0f), (guests.ChildCount, guests.LocalPosition.x));
        Screen.WindowIs(1440, 1080);
        GameLoop.RunFor(0.1);
        Assert.Equal(4, guests.LocalPosition.x);
        AssertNothingFailed();
    }
}
