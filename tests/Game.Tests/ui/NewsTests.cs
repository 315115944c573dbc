namespace Game.Tests.ui;

/// <summary>The small lamp that leads to what is new.</summary>
public sealed class NewsTests : StartedGameTest
{
    private const string Platform = "UI/MainUI/MainUI";

    private static SceneObject Door(string name) => Panels.GetPanel(Platform)!.Owner.Find("Btn_" + name)!;

    private static string Lit() => string.Join(' ', new[] { "Errand", "Signin", "Crew", "Bag", "Notices" }.Where(name => Door(name).Find("Group_New")!.Active));

    private static string Look(string name)
    {
        Door(name).Get<Button>()!.Click();
        GameLoop.RunFor(0.5);
        Panels.GoHome();
        GameLoop.RunFor(0.5);
        return Lit();
    }

    [Fact]
    public void One_lamp_at_a_time_is_lit_and_goes_out_once_the_player_has_looked()
    {
        Lua("PlayerData.serverTimeOffset = os.time() - os.time { year = 2040, month = 5, day = 10 }");
        Lua("PlayerData.Enter('Hazel') PlayerData.SetGuide(99) PlayerData.Enter('Hazel') Travel('Main', 'Saltlamp', 'Saltlamp')");
        GameLoop.RunFor(5);
        Assert.Equal("Signin", Lit());
        Assert.Equal(["Crew", "Notices", ""], new[] { Look("Signin"), Look("Crew"), Look("Notices") });

        // What comes later lights it again, and an errand's reward comes first.
        Lua("PlayerData.Give(FindRecord('ItemFactory', '时刻表'), 1)");
        GameLoop.RunFor(0.1);
        Assert.Equal("Bag", Lit());
        Lua("PlayerData.ServerData.errand.num = PlayerData.Errand().num PlayerData.Save()");
        GameLoop.RunFor(0.1);
        Assert.Equal("Errand", Lit());
        Assert.Equal("Bag", Look("Errand"));
        Assert.Equal("", Look("Bag"));
        // Nor does the bag itself mark it again.
        Assert.Equal(false, Lua("return PlayerData.IsNew(FindRecord('ItemFactory', '时刻表'))"));
        // Another day's notice may have the same picture.
        Lua("Notices.list[1].time = Notices.list[1].time .. '+1' PlayerData.Save()");
        GameLoop.RunFor(0.1f);
        Assert.Equal("Notices", Lit());
        // So does a letter that was looked at and not opened, on each day.
        Lua("PlayerData.serverTimeOffset = PlayerData.serverTimeOffset - 86400");
        GameLoop.RunFor(1.5);
        Assert.Equal("Signin", Lit());
        // No letter is left when a month has more days than letters.
        Lua("PlayerData.ServerData.post = { day = '2040-05-10', num = 31 } PlayerData.Save()");
        GameLoop.RunFor(0.1);
        Assert.Equal("Notices", Lit());
        AssertNothingFailed();
    }
}
