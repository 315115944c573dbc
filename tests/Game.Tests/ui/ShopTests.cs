namespace Game.Tests.ui;

/// <summary>The shop on the platform.</summary>
public class ShopTests : StartedGameTest
{
    [Fact]
    public void Whoever_turns_to_another_good_buys_one_of_it()
    {
        Lua("""
            PlayerData.Enter('')
            for _, money in ipairs { Config().goldItemId, Config().premiumItemId, Config().ticketItemId } do PlayerData.Give(money, 5000) end
            Panels():Open('UI/Shop/Shop')
            """);
        GameLoop.RunFor(0.5f);
        Lua("""
            local trade = Shops.Trade
            function Shops.Trade(good, times)
              bought = times
              return trade(good, times)
            end
            """);
        foreach (var press in new[] { "Group_Detail_Slider_Times_Slider(nil, 3)", "ScrollGrid_Goods_Item_Btn_Look_Click(nil, '2')", "Group_Detail_Btn_Trade_Click()" })
            Lua("require('UIShop/UIShopLuaBehaviour')[3].Shop_Group_Window_" + press);
        Assert.Equal(1L, Lua("return bought"));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Its_tabs_can_be_pressed_after_the_window_was_turned_upright(bool isClosedMeanwhile)
    {
        Lua("PlayerData.Enter('') Panels():Open('UI/Shop/Shop')");
        GameLoop.RunFor(0.5f);
        if (isClosedMeanwhile)
            Panels.ClosePanel();
        GameLoop.RunFor(0.5f);
        Screen.WindowIs(1080, 1920);
        GameLoop.RunFor(0.1f);
        if (isClosedMeanwhile)
            Panels.Open("UI/Shop/Shop");
        GameLoop.RunFor(0.5f);
        var tabs = Panels.GetPanel("UI/Shop/Shop")!.Owner.Find("Group_Window/StaticGrid_Stores")!;
        foreach (var tab in new[] { 1, 2, 3 })
        {
            var button = tabs.Child(tab)!.Find("Btn_Enter")!;
            Hand.Click(button);
            Assert.True(button.Find("Img_Chosen")!.Active, $"Tab {tab}");
        }
    }

    [Theory]
    [InlineData("盐灯杂货")]
    [InlineData("回收")]
    public void A_shop_first_shows_what_a_beginner_can_trade(string shop)
    {
        Lua($"PlayerData.Enter('') PlayerData.Give(FindRecord('ItemFactory', '左手手套'), 1) Panels():Open('UI/Shop/Shop', '{shop}')");
        GameLoop.RunFor(0.5f);
        Assert.True(Panels.GetPanel("UI/Shop/Shop")!.Owner.Find("Group_Window/Group_Detail/Btn_Trade")!.Get<Button>()!.CanBeUsed);
    }

    [Fact]
    public void What_the_crew_need_to_grow_is_sold_only_once_it_is_chosen()
    {
        Lua("PlayerData.Enter('') wire = FindRecord('SourceMaterialFactory', '荆棘线') PlayerData.Give(wire, 5) Panels():Open('UI/Shop/Shop', '回收')");
        GameLoop.RunFor(0.5f);
        foreach (var (press, left) in new[] { ("Group_Detail_Btn_Trade_Click()", 5L), ("ScrollGrid_Goods_Item_Btn_Look_Click(nil, '2')", 5), ("Group_Detail_Btn_Trade_Click()", 4) })
        {
            Lua("require('UIShop/UIShopLuaBehaviour')[3].Shop_Group_Window_" + press);
            Assert.Equal(left, Lua("return PlayerData.Num(wire)"));
        }
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("盐灯杂货", 2)]
    [InlineData("回收", 1)]
    public void Quick_presses_buy_several_but_a_slow_double_click_sells_once(string shop, int trades)
    {
        Lua($"PlayerData.Enter('') PlayerData.Give(FindRecord('ItemFactory', '左手手套'), 5) Panels():Open('UI/Shop/Shop', '{shop}')");
        GameLoop.RunFor(0.5f);
        Lua("local trade = Shops.Trade trades = 0 function Shops.Trade(...) trades = trades + 1 return trade(...) end");
        Hand.Click(Panels.GetPanel("UI/Shop/Shop")!.Owner.Find("Group_Window/Group_Detail/Btn_Trade")!);
        GameLoop.RunFor(0.3);
        Hand.Click();
        Assert.Equal(trades, Convert.ToInt32(Lua("return trades")));
        AssertNothingFailed();
    }

    [Fact]
    public void What_is_saved_meanwhile_doesnt_move_the_slider()
    {
        Lua("PlayerData.Enter('') Panels():Open('UI/Shop/Shop')");
        GameLoop.RunFor(0.5f);
        var slider = Panels.GetPanel("UI/Shop/Shop")!.Owner.Find("Group_Window/Group_Detail/Slider_Times")!.Get<Slider>()!;
        slider.Value = 3;
        Lua("PlayerData.Save()");
        GameLoop.RunFor(0.5f);
        Assert.Equal(3, slider.Value);
    }

    [Fact]
    public void Midnight_refills_a_shop_that_is_open()
    {
        Lua("PlayerData.Enter('') PlayerData.Give(Config().ticketItemId, 50) Panels():Open('UI/Shop/Shop')");
        GameLoop.RunFor(1.5f);
        var button = Panels.GetPanel("UI/Shop/Shop")!.Owner.Find("Group_Window/Group_Detail/Btn_Trade")!.Get<Button>()!;
        for (var time = 0; button.CanBeUsed; time++)
        {
            Assert.True(time < 9, "It is never sold out.");
            Lua("require('UIShop/UIShopLuaBehaviour')[3].Shop_Group_Window_Group_Detail_Btn_Trade_Click()");
        }
        Lua("PlayerData.serverTimeOffset = -2 * 86400");
        GameLoop.RunFor(1.5f);
        Assert.True(button.CanBeUsed);
    }

    [Fact]
    public void Furniture_among_the_goods_is_described_too()
    {
        Lua("""
            PlayerData.Enter('')
            GetCA(FindRecord('StoreFactory', '盐灯杂货')).shopList[1].shopID = FindRecord('CommodityFactory', '家具/扶手椅')
            Panels():Open('UI/Shop/Shop')
            """);
        GameLoop.RunFor(0.5f);
        var words = Panels.GetPanel("UI/Shop/Shop")!.Owner.Find("Group_Window/Group_Detail/Txt_Words")!.Get<Label>()!.Text;
        Assert.StartsWith((string)Lua("return GetCA(FindRecord('HomeFurnitureFactory', '扶手椅')).describe")!, words);
        AssertNothingFailed();
    }
}
