namespace Game.Tests.tools;

/// <summary>What testers can give the player of a game without a server.</summary>
public sealed class GMToolTests : StartedGameTest
{
    private readonly GMTool _panel;

    public GMToolTests()
    {
        Lua("PlayerData.Enter('')");
        GMTool.Begin();
        _panel = GMTool.instance!;
        Press(Key.F2);
    }

    private static void Press(Key key)
    {
        foreach (var isDown in new[] { true, false })
        {
            Input.SetKey(key, isDown);
            GameLoop.RunFor(0.05);
        }
    }

    private SceneObject Part(string path) => _panel.Owner.Find(path)!;

    private void Click(string path)
    {
        Assert.True(Part(path).Active);
        Part(path).Get<Button>()!.Click();
        GameLoop.RunFor(0.05);
    }

    private void Write(string path, string text) => Part($"BG/{path}/InputField").Get<InputField>()!.Text = text;

    private void Choose(string name) =>
        Part("Select/Content").Children.First(cell => cell.ActiveSelf && cell.Find("Text")!.Get<Label>()!.Text == name).Get<Button>()!.Click();

    private static long Own(string thing) => (long)Lua($"return PlayerData.Num({thing})")!;

    [Fact]
    public void Gold_and_things_are_in_the_purse_at_once()
    {
        var gold = Own("Config().goldItemId");
        Write("Up/SetGold", "500");
        Write("Up/SetGrade", "30");
        Click("BG/Middle/GetProp/Button");
        Choose("红茶罐");
        Write("Middle/GetProp", "5");
        var tins = Own("11400004");
        Click("BG/Middle/Enter");
        Assert.Equal((gold + 500, tins + 5, 30L), (Own("Config().goldItemId"), Own("11400004"), Lua("return PlayerData.ServerData.lv")));
        Assert.False(Part("BG").Active);

        // The next time nothing is chosen yet.
        Press(Key.F2);
        Write("Middle/GetProp", "5");
        Click("BG/Middle/Enter");
        Assert.Equal(tins + 5, Own("11400004"));
        AssertNothingFailed();
    }

    [Fact]
    public void Every_button_does_something_that_works()
    {
        foreach (var button in Part("BG").GetAllBelow<Button>().ToArray())
        {
            if (!Part("BG").Active)
                Press(Key.F2);
            button.Click();
            if (Part("Select").Active && Part("Select/Content").Children is [_, { ActiveSelf: true } cell, ..])
            {
                cell.Get<Button>()!.Click();
                Part("Select/Content").Children[0].Get<Button>()!.Click();
            }
            GameLoop.RunFor(0.05);
        }
        Assert.Equal(true, Lua("return PlayerData.IsMale() and next(PlayerData.ServerData.roles) ~= nil"));
        AssertNothingFailed();
    }

    [Fact]
    public void Who_draws_often_enough_gets_everybody()
    {
        for (var draws = 0; draws < 30; draws++)
            Part("BG/Others/GachaOnce").Get<Button>()!.Click();
        Assert.Equal(true, Lua("""
            for _, person in ipairs(Records 'UnitFactory') do
              if person.mod == '玩家角色' and not Crew.Role(person.id) then return person.idCN end
            end
            return true
            """));
    }

    [Fact]
    public void A_hand_keeps_its_size_during_a_fight()
    {
        var size = GameSetting.Instance.handCardNumMax;
        BeginFight();
        GameLoop.RunFor(6);
        Write("Up/SetHandCount", $"{size + 1}");
        Click("BG/Middle/Enter");
        Assert.Equal(size, GameSetting.Instance.handCardNumMax);
    }

    [Fact]
    public void On_the_title_screen_nobody_can_get_anything()
    {
        Lua("PlayerData.ServerData = {}");
        Write("Up/SetGold", "500");
        Click("BG/Middle/Enter");
        Press(Key.F2);
        Click("BG/Others/GachaOnce");
        Assert.Equal(true, Lua("return next(PlayerData.ServerData) == nil"));
        AssertNothingFailed();
    }

    [Fact]
    public void Insert_opens_the_console_and_Escape_leads_out_again()
    {
        Lua("Home.Enter()");
        GameLoop.RunFor(8);
        Press(Key.Insert);
        Assert.Equal(ConsoleStatus.Lite, ZNConsoleBase.curStatus);
        Assert.Equal("隐藏", Lua("local console = CS.ExternTarnConsole return console.externCommandDic['commandMode'] and console.externCommandNameDic['hide']"));
        // A double press closes only one of the two.
        Press(Key.Escape);
        Press(Key.Escape);
        Assert.Equal((ConsoleStatus.Close, true), (ZNConsoleBase.curStatus, Part("BG").ActiveSelf));
        // The last command isn't executed unseen.
        ZNConsoleBase.Inst!.commadList.Add("lua pulled = true");
        Press(Key.Up);
        Press(Key.Return);
        GameLoop.RunFor(0.3);
        Press(Key.Escape);
        Press(Key.Escape);
        Assert.Equal((false, null), (Part("BG").ActiveSelf, Lua("return pulled")));
        GameLoop.RunFor(2);
        Assert.Equal("UI/Home/Home", Panels.GetCurrentPanelURL());
    }

    [Fact]
    public void What_is_typed_in_the_console_doesnt_steer_the_train()
    {
        Lua("PlayerData.SetGuide(99) PlayerData.See('video/departure') Travel('Main', 'Viaduct', 'Saltlamp')");
        GameLoop.RunFor(6);
        Lua("Journey.Start()");
        GameLoop.RunFor(9);
        // A newcomer's first journey begins with a talk, during which the keys do nothing.
        Lua("function Journey.IsCovered() return false end");
        var speed = Lua("return Manager('TrainManager').CurrSpeed");
        Press(Key.Insert);
        Press(Key.Space);
        GameLoop.RunFor(1);
        Assert.Equal(speed, Lua("return Manager('TrainManager').CurrSpeed"));
        Press(Key.Escape);
        Press(Key.Space);
        GameLoop.RunFor(1);
        Assert.NotEqual(speed, Lua("return Manager('TrainManager').CurrSpeed"));
    }
}
