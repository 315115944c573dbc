using Plume;

namespace Game.Tests.story;

/// <summary>What is told once counts at its end: a player who leaves in the middle gets it at the next visit, and nothing else twice.</summary>
public class CutOffTests : StartedGameTest
{
    private const int Saltlamp = 83000001, Deepcut = 83000005, LastFight = 20100002;
    private const string Won = """{"isWin":true,"duration":60,"deadRoleList":[],"roleInfoList":{}}""";

    public CutOffTests()
    {
        LocalAccounts.Enter("Hazel", "lamp");
        LocalAccounts.Keep("Hazel");
        Do("PlayerData.Enter('Hazel') PlayerData.SetGuide(99)", 0.1f);
    }

    private static bool IsFilming => World.FindAll<UIVideo>().Exists(static video => video.Owner.Name != "Video_Film");

    private static string Owned => (string)Lua("return Json.encode(PlayerData.ServerData.items)")!;

    [Fact]
    public void The_film_of_the_first_departure()
    {
        Do("Travel('Main', 'Viaduct', 'Saltlamp')", 5);
        Do("Journey.Start()", 1);
        Assert.True(IsFilming);
        var owned = Owned;
        LeaveAndBoard(1);
        Assert.True(IsFilming);
        GameLoop.RunFor(9);
        Assert.True(Partner.Manager<TrainManager>().IsInTrainMap);
        LeaveAndBoard(1);
        Assert.Equal((false, owned), (IsFilming, Owned));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(Deepcut)]
    [InlineData(Saltlamp)]
    public void The_last_story_and_the_ending_without_another_fight(int station)
    {
        Do($"PlayerData.ServerData.station = {station} PlayerData.See(GetCA({LastFight}).paragraphId) Battles.Start({LastFight})", 6);
        Do($"Battles.Finish('{Won}', true)", 1);
        var owned = Owned;
        Assert.True(Panels.IsPanelOpened("UI/Dialog/Dialog"));
        LeaveAndBoard(8);
        Assert.True(Panels.IsPanelOpened("UI/Dialog/Dialog"));
        // The film's own button lies at the same place.
        var skip = Panels.GetPanel("UI/Dialog/Dialog")!.Owner.Find("Btn_Skip")!;
        Hand.Click(skip);
        Hand.Click(skip);
        GameLoop.RunFor(2);
        Assert.True(Panels.IsPanelOpened("UI/Ending/Ending"));
        LeaveAndBoard(8);
        Assert.True(Panels.IsPanelOpened("UI/Ending/Ending"));
        Do("require('UIEnding/UIEndingLuaBehaviour')[3].Ending_Btn_Skip_Click()", 5);
        Assert.NotNull(World.Get("Saltlamp"));
        Assert.StartsWith("Home.", Panels.GetPanel("UI/Common/Notes")?.Owner.Find("Group_Note1/Txt_Words")?.Get<Label>()?.Text, StringComparison.Ordinal);
        GameLoop.RunFor(5);
        Assert.Equal((Saltlamp, owned), (Convert.ToInt32(Lua("return PlayerData.ServerData.station")), Owned));
        LeaveAndBoard(8);
        Assert.Equal("UI/MainUI/MainUI", Panels.GetCurrentPanelURL());
        AssertNothingFailed();
    }

    [Fact]
    public void What_the_fight_has_brought_after_the_film_of_a_chapter()
    {
        const int tollkeeper = 20100006;
        Do($"PlayerData.See(GetCA({tollkeeper}).paragraphId) PlayerData.See(GetCA({tollkeeper}).afterParagraphId) Battles.Start({tollkeeper})", 6);
        Do($"Battles.Finish('{Won}', false)", 1);
        var found = (string)Lua("return NameThings(Battles.gain.found)")!;
        var owned = Owned;
        LeaveAndBoard(8);
        Assert.True(Panels.IsPanelOpened("UI/Ending/Ending"));
        Do("require('UIEnding/UIEndingLuaBehaviour')[3].Ending_Btn_Skip_Click()", 2);
        Assert.EndsWith(found, Panels.GetPanel("UI/Common/Notes")!.Owner.Find("Group_Note1/Txt_Words")!.Get<Label>()!.Text);
        Assert.Equal(owned, Owned);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void The_page_that_follows_the_first_card_of_a_fight(bool isRead, bool isCovered)
    {
        const int junction = 20100007, colours = 20300007;
        const string page = "UI/Battle/Tutorial/Battle_tutorial";
        Do($"PlayerData.ServerData.won = {{ ['20100001'] = 'won' }} PlayerData.See(GetCA({junction}).paragraphId) Battles.Start({junction})", 9);
        var cards = Partner.Manager<BattleControlManager>().currentPlayerTeamData!.cardSystem;
        Partner.Manager<EventManager>().Broadcast(Enum_Event.GuildanceCondition_UseCard, cards.GetCardPropertyByHandIndex(0)!);
        GameLoop.RunFor(isRead ? 2 : 0.5);
        if (isRead)
        {
            // This click was meant for a card.
            Hand.Click(Panels.GetPanel(page)!.Owner.Find("Group_Paper/Btn_Next")!);
            GameLoop.RunFor(2);
        }
        Assert.Equal(isRead, Panels.IsTipOpened(page));
        if (isCovered)
            Panels.Open("UI/CardYardOnBattle/CardYard");
        else if (isRead)
            Panels.GetPanel(page)!.Owner.Find("Group_Paper/Btn_Next")!.Get<Button>()!.Click();
        else
            Partner.Manager<LevelManager>().GameOver(false, true);
        GameLoop.RunFor(3);
        Assert.Equal((!isRead, false), (Lua($"return PlayerData.IsNew({colours})"), Panels.IsTipOpened(page)));
        if (isCovered)
            Panels.ClosePanel(false, "UI/CardYardOnBattle/CardYard");
        Assert.False(isRead && OEF.Instance.isSysPause);
        AssertNothingFailed();
    }

    [Fact]
    public void A_hint_that_shows_when_the_game_closes()
    {
        Do("PlayerData.See('video/departure') PlayerData.Enter('Hazel') Travel('Main', 'Viaduct', 'Saltlamp')", 5);
        // The player has been through an earlier lesson since coming aboard.
        Do("Net.SendGuideNO(nil, 99) Journey.Start()", 9);
        Assert.True(Panels.IsPanelOpened("UI/Guidance/Hint"));
        GameLoop.ShutDown();
        AssertNothingFailed();
    }

    [Fact]
    public void The_hint_after_the_first_story()
    {
        Do("PlayerData.SetGuide(0) PlayerData.See(20700001) PlayerData.Enter('Hazel') Travel('Main', 'Viaduct', 'Saltlamp')", 6);
        Assert.True(Panels.IsPanelOpened("UI/Guidance/Hint"));
        GameLoop.ShutDown();
        Assert.Contains("\"guide\":0", LocalPlayers.Read("Hazel"), StringComparison.Ordinal);
        AssertNothingFailed();
    }

    [Fact]
    public void The_hints_of_the_first_journey_when_a_fight_begins()
    {
        Do($"{Experienced}PlayerData.See('video/departure') PlayerData.Enter('Hazel') Travel('Main', 'Viaduct', 'Saltlamp')", 5);
        Do("isFoggy = true function Lamp.IsWanted() return isFoggy end Net.SendGuideNO(nil, 99) Journey.Start()", 7);
        var halt = Hint();
        Assert.NotNull(halt);
        Fight();
        Assert.Equal(halt, Hint());
        foreach (var words in new[] { "This stops us here", "Crates, or somebody waving?" })
        {
            Assert.StartsWith(words, Hint(), StringComparison.Ordinal);
            Hand.Click(Panels.GetPanel("UI/Guidance/Hint")!.Owner.Find("Group_Words")!);
            GameLoop.RunFor(1);
        }
        // The last one waits until the train can go faster.
        for (var fights = 0; fights < 2; fights++)
        {
            Assert.Null(Hint());
            Fight();
        }
        Assert.Null(Hint());
        Do("isFoggy = false", 1);
        Assert.StartsWith("In a hurry?", Hint(), StringComparison.Ordinal);
        AssertNothingFailed();

        static string? Hint() => Panels.GetPanel("UI/Guidance/Hint")?.Owner.Find("Group_Words") is { Active: true } words ? words.Find("Txt_Words")!.Get<Label>()!.Text : null;

        static void Fight()
        {
            Do("Journey.Fight(20100001, { met = '0' })", 6);
            Do("Manager('LevelManager'):GameOver(true, true)", 5);
            Do("Battles.Leave()", 2);
        }
    }

    private static void LeaveAndBoard(float seconds)
    {
        CBus.Instance.NewLogout();
        GameLoop.RunFor(4);
        Do("require('UILogin/UILoginLuaBehaviour')[3].Login_Group_Form_Btn_Board_Click()", seconds);
    }

    private static void Do(string script, float seconds)
    {
        Lua(script);
        GameLoop.RunFor(seconds);
    }
}
