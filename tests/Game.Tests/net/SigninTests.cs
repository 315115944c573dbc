namespace Game.Tests.net;

/// <summary>The post that comes once a day.</summary>
public sealed class SigninTests : StartedGameTest
{
    private const string Page = "UI/Signin/Signin";

    private static SceneObject Part(string path) => Panels.GetPanel(Page)!.Owner.Find("Group_Window/" + path)!;

    private static int Owned => Convert.ToInt32(Lua("local sum = 0 for _, num in pairs(PlayerData.ServerData.items) do sum = sum + num end return sum"));

    private static int Opened => Convert.ToInt32(Lua("local sum = 0 for _, row in ipairs(Signin.Letters()) do sum = sum + (row.isOpen and 1 or 0) end return sum"));

    private static void Take()
    {
        Part("Group_Sheet/Btn_Open").Get<Button>()!.Click();
        GameLoop.RunFor(0.5);
    }

    [Fact]
    public void Each_day_by_the_servers_clock_brings_one_letter()
    {
        Lua("PlayerData.Enter('Hazel') Panels():Open('UI/Signin/Signin')");
        GameLoop.RunFor(0.5);
        var before = Owned;
        Take();
        var afterFirst = Owned;
        Take();
        Assert.Equal((true, afterFirst, 1), (afterFirst > before, Owned, Opened));

        // A later day brings another letter, and a clock that is set back none. In the next month the box is empty again.
        Lua("PlayerData.serverTimeOffset = -2 * 86400 Panels():Open('UI/Signin/Signin')");
        Take();
        var afterSecond = Owned;
        Lua("PlayerData.serverTimeOffset = 0 Panels():Open('UI/Signin/Signin')");
        Take();
        Assert.Equal((true, afterSecond), (afterSecond > afterFirst, Owned));
        Lua("PlayerData.serverTimeOffset = -40 * 86400 Panels():Open('UI/Signin/Signin')");
        GameLoop.RunFor(0.5);
        Assert.Equal(0, Opened);
        // A month without letters, at the platform
        Lua("local year = GetCA(99900041).dailySigninList[1] for month in pairs(year) do year[month] = -1 end Travel('Main', 'Viaduct', PlayerData.ServerData.station)");
        GameLoop.RunFor(6);
        Assert.Equal(true, Lua("return Journey.isArranged and #Signin.Letters() == 0"));
        AssertNothingFailed();
    }

    [Fact]
    public void A_letter_that_comes_at_midnight_lies_in_the_open_box()
    {
        Lua("PlayerData.Enter('Hazel') Panels():Open('UI/Signin/Signin')");
        for (var day = 10; day < 13; day++)
        {
            PassTo(day);
            Assert.True(Part("Group_Sheet/Btn_Open").Active);
            Take();
            Assert.False(Part("Group_Sheet/Btn_Open").Active);
        }
        // An older letter stays while it is read.
        Lua("require('UISignin/UISigninLuaBehaviour')[3].Signin_Group_Window_ScrollGrid_List_Item_Btn_Read_Click(nil, '2')");
        var title = Part("Group_Sheet/Txt_Title").Get<Label>()!;
        var read = title.Text;
        PassTo(13);
        Assert.Equal((read, 3), (title.Text, Opened));

        static void PassTo(int day)
        {
            Lua($"PlayerData.serverTimeOffset = os.time() - os.time {{ year = 2040, month = 5, day = {day} }}");
            GameLoop.RunFor(1.5);
        }
    }

    [Fact]
    public void A_clock_that_was_a_year_behind_leaves_the_opened_letters()
    {
        Lua("PlayerData.Enter('Hazel') PlayerData.ServerData.post = { day = PlayerData.Today(), num = 4 } PlayerData.serverTimeOffset = 365 * 86400");
        Assert.Equal(false, Lua("return Signin.IsWaiting()"));
        Lua("PlayerData.serverTimeOffset = 0");
        Assert.Equal(4, Opened);
    }

    [Fact]
    public void Nobody_waits_longer_because_the_clock_was_ahead_for_a_while()
    {
        Lua("PlayerData.Enter('Hazel') PlayerData.ServerData.post = { day = '2099-12-24', num = 4 }");
        Assert.Equal(false, Lua("return Signin.IsWaiting()"));
        Lua("PlayerData.serverTimeOffset = -2 * 86400");
        Assert.Equal(true, Lua("return Signin.IsWaiting()"));
        Assert.Equal(true, Lua("""
            local flowers = { ripe = os.time() + 1000000 }
            return not PlayerData.HasCome(flowers, 'ripe', 600) and flowers.ripe <= os.time() + 600
            """));
    }
}
