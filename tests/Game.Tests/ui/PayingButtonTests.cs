using Plume;

namespace Game.Tests.ui;

/// <summary>What takes something from the player takes it once, and only from whoever has all of it.</summary>
public class PayingButtonTests : StartedGameTest
{
    [Theory]
    [InlineData("Panels():Open('UI/Shop/Shop', '盐灯杂货')", "UI/Shop/Shop", "Btn_Trade", 0.1)]
    [InlineData("Panels():Open('UI/CrewMember/CrewMember', '10000002Growth')", "UI/CrewMember/CrewMember", "Btn_Up", 0.1)]
    [InlineData("Panels():Open('UI/CrewMember/CrewMember', '10000002Gear')", "UI/CrewMember/CrewMember", "Btn_Wear", 0.3)]
    [InlineData("Squads.Open(20100105)", "UI/Squads/Squads", "Btn_Go", 0.3)]
    public void A_double_click_counts_once(string open, string screen, string name, double untilNext)
    {
        Lua("PlayerData.Enter('') PlayerData.SetGuide(99) Travel('Main', 'Viaduct', 'Saltlamp')");
        GameLoop.RunFor(5);
        Lua($"for _, kind in ipairs {{ 'ItemFactory', 'SourceMaterialFactory', 'EquipmentFactory' }} do for _, item in ipairs(Records(kind)) do PlayerData.Give(item.id, 1000) end end");
        Lua($"PlayerData.ServerData.roles['10000002'].lv = 60 {open}");
        GameLoop.RunFor(1);
        var button = Panels.GetPanel(screen)!.Owner.GetAllBelow<UIBtn>().First(each => each.Owner.Name == name).Owner;
        string Stored() => (string)Lua("return Json.encode(PlayerData.ServerData)")!;
        var before = Stored();
        Hand.Click(button);
        var after = Stored();
        GameLoop.RunFor(0.2);
        Hand.Click();
        Assert.NotEqual(before, after);
        Assert.Equal(after, Stored());
        GameLoop.RunFor(untilNext);
        Hand.Click();
        Assert.NotEqual(after, Stored());
        AssertNothingFailed();
    }

    [Fact]
    public void Skipping_a_story_once_more_than_needed_pays_for_nothing_behind_it()
    {
        Lua("PlayerData.Enter('') PlayerData.SetGuide(99) PlayerData.See('video/departure') Travel('Main', 'Saltlamp', 'Saltlamp')");
        GameLoop.RunFor(5);
        Lua("Journey.Start()");
        GameLoop.RunFor(8);
        Lua("PlayStory(FindRecord('ParagraphFactory', '归途/高架桥/之前'), function() end)");
        GameLoop.RunFor(1.5);
        var owned = Lua("return Json.encode(PlayerData.ServerData.items)");
        Hand.Click(Panels.GetPanel("UI/Dialog/Dialog")!.Owner.Find("Btn_Skip")!);
        GameLoop.RunFor(0.5);
        Hand.Click();
        Assert.Equal(("UI/Journey/Journey", owned), (Panels.GetCurrentPanelURL(), Lua("return Json.encode(PlayerData.ServerData.items)")));
        GameLoop.RunFor(1);
        Hand.Click();
        Assert.NotEqual(owned, Lua("return Json.encode(PlayerData.ServerData.items)"));
    }

    [Theory]
    [InlineData(90, "", "Shops.Trade(GetCA(40200011))")]
    [InlineData(120, "", "Journey.Start(function() end)")]
    [InlineData(15, "Stores.Enter()", "require('UIEatery/UIEateryLuaBehaviour')[3].Eatery_Group_Menu_Btn_Dish1_Click()")]
    [InlineData(10, "Journey.Start()", "Journey.Rush()")]
    [InlineData(15, "Journey.Start()", "Train.PolluteClickEvent(FindRecord('AFKEventFactory', '静默潭'), 0, 80800002) CommonTips.prompt.onYes()")]
    public void The_exact_price_is_enough_and_less_buys_nothing(int price, string place, string action)
    {
        Lua("PlayerData.Enter('') PlayerData.SetGuide(99) PlayerData.See('video/departure') Travel('Main', 'Saltlamp', 'Saltlamp')");
        GameLoop.RunFor(5);
        Lua(place);
        GameLoop.RunFor(8);
        foreach (var (owned, left) in new[] { (price - 1, price - 1), (price, 0) })
        {
            Lua($"oil = Config().goldItemId PlayerData.Give(oil, {owned} - PlayerData.Num(oil)) {action}");
            Assert.Equal(left, Convert.ToInt32(Lua("return PlayerData.Num(oil)")));
        }
        AssertNothingFailed();
    }
}
