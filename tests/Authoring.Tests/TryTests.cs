using Authoring.Build;
using Authoring.Check;

namespace Authoring.Tests;

public class TryTests
{
    [Fact]
    public void What_fails_is_told_with_its_place_and_the_rest_is_tried_too()
    {
        var build = BundleCommand.FromArguments([]);
        using (var game = new TryCommand(build))
        {
            game.Try("a story", () => game.Watch("PlayStory(20700002, function() isOver = true end)"));
            game.Try("a script", () => game.Watch("error 'no oil'"));
            game.Try("a letter", () => game.Watch("Panels():Open 'UI/Letter/Letter' isOver = true"));
            game.Try("a list", () => game.Watch("Panels():Open 'UI/Shop/Shop' require('UIShop/UIShopView').Group_Window.StaticGrid_Stores.grid.self:SetDataCount(99) isOver = true"));
            game.Try("a label", () => game.Watch("Panels():Open 'UI/Shop/Shop' require('UIShop/UIShopView').Group_Window.Group_Detail.Txt_Words:SetText(('oil '):rep(100)) CS.OEF.Instance:DelayCall(30, function() isOver = true end)"));
            game.Try("the end", () => game.Watch("CS.CBus.Instance:ShowError 'the lamp is out'"));
            game.Try("a figure", () => game.Watch("CS.Engine.Log.Warning 'nobody comes' isOver = true"));
            game.Try("a journey", () => game.Watch("local show = Journey.Show function Journey.Show() show() isOver = true end Journey.Start()"));
        }
        Assert.Equal(
        [
            "a figure: nobody comes",
            $"a label: Shop_Group_Window_Group_Detail_Txt_Words_Text has no room for '{string.Concat(Enumerable.Repeat("oil ", 100))}'.",
            "a letter: The panel 'Letter' fails at deserialize: UILetter/UILetterLuaBehaviour.lua:6: attempt to index a nil value with 'text'",
            "a list: 这种行为是非常奇怪和诡异的，不符合静态grid的设计思想，如果要改，直接从prefab上面改: Shop_Group_Window_StaticGrid_Stores_SetGrid",
            "a script: chunk:1: no oil",
            "the end: the lamp is out",
        ], build.Faults.All);
    }

    [Fact]
    public void A_screen_is_tried_by_its_name()
    {
        var (told, output) = (new StringWriter(), Console.Out);
        Console.SetOut(told);
        TryCommand.Run(["UI/Bag/Bag.xml"]);
        Console.SetOut(output);
        Assert.EndsWith("1 tried, 0 faults\n", told.ToString().ReplaceLineEndings("\n"));
    }
}
