using Plume;

namespace Game.Tests.ui;

/// <summary>A double click on a button that takes something from the player.</summary>
public class PayingButtonTests : StartedGameTest
{
    [Theory]
    [InlineData("Panels():Open('UI/Shop/Shop', '盐灯杂货')", "UI/Shop/Shop", "Btn_Trade")]
    [InlineData("Panels():Open('UI/CrewMember/CrewMember', '10000002Growth')", "UI/CrewMember/CrewMember", "Btn_Up")]
    public void It_pays_once(string open, string screen, string name)
    {
        Lua("PlayerData.Enter('') PlayerData.SetGuide(99) Travel('Main', 'Viaduct', 'Saltlamp')");
        GameLoop.RunFor(5);
        Lua($"for _, kind in ipairs {{ 'ItemFactory', 'SourceMaterialFactory' }} do for _, item in ipairs(Records(kind)) do PlayerData.Give(item.id, 1000) end end");
        Lua($"PlayerData.ServerData.roles['10000002'].lv = 60 {open}");
        GameLoop.RunFor(1);
        var button = Panels.GetPanel(screen)!.Owner.GetAllBelow<UIBtn>().First(each => each.Owner.Name == name).Owner;
        string Owned() => (string)Lua("return Json.encode(PlayerData.ServerData.items)")!;
        var before = Owned();
        Hand.Click(button);
        var after = Owned();
        Hand.Click();
        Assert.NotEqual(before, after);
        Assert.Equal(after, Owned());
        GameLoop.RunFor(0.5f);
        Hand.Click();
        Assert.NotEqual(after, Owned());
        AssertNothingFailed();
    }
}
