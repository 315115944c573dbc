using Plume;

namespace Game.Tests.ui;

/// <summary>The scripts that are generated from a template, and how they change with the template and with manual edits.</summary>
public class ScreenWritingTests : GameTest
{
    private readonly SceneObject screen;

    public ScreenWritingTests()
    {
        GameSetting.Instance.luaFileAddress = Home;
        var canvas = new SceneObject("Canvas");
        canvas.SetActive(false);
        screen = new("Bag", canvas);
        screen.Add<LuaBehaviour>();
        Add<UIBtn>("Btn_Use", Add<UIGroup>("Group_Top", screen).Owner).IsCanLongPress = true;
        Add<UIBtn>("Btn_Hidden", new("Plain", screen));
        var list = new SceneObject("ScrollGrid_Items", screen);
        list.Add<GridController>();
        list.Add<UIScrollGrid>();
        var cells = new SceneObject("Grid", new("Viewport", list));
        for (var number = 1; number <= 2; number++)
            Add<UIBtn>("Btn_Sell", Add<UIGroup>("Item_00" + number, cells).Owner);
        list.Get<GridController>()!.Cell = cells.Children[0].Get<UIBase>();
    }

    private static T Add<T>(string name, SceneObject parent) where T : Component, new() => new SceneObject(name, parent).Add<T>();

    private string Write(string part)
    {
        screen.Get<LuaBehaviour>()!.GenerateLuaCode();
        return Read(part);
    }

    private string PathOf(string part) => Path.Combine(Home, "UIBag", $"UIBag{part}.lua");

    private string Read(string part) => File.ReadAllText(PathOf(part)).ReplaceLineEndings("\n");

    [Fact]
    public void Every_callback_gets_its_function_and_every_widget_its_place()
    {
        Assert.Equal("""
            local View = require("UIBag/UIBagView")
            local DataModel = require("UIBag/UIBagDataModel")
            local ViewFunction = {
                Bag_Group_Top_Btn_Use_Click = function(btn, str)
                end,
                Bag_Group_Top_Btn_Use_LongPress = function(btn, str)
                end,
                Bag_ScrollGrid_Items_SetGrid = function(element, elementIndex)
                end,
                Bag_ScrollGrid_Items_Item_Btn_Sell_Click = function(btn, str)
                end,
            }
            return ViewFunction

            """, Write("ViewFunction"));
        Assert.Contains("""
                ScrollGrid_Items = {
                    self = nil,
                    grid = {
                        self = nil,
                        Btn_Sell = nil,
                    },
                },
            """, Read("View"));
        using var lua = new LuaEnvironment();
        lua.AddLoader((ref string name) => File.ReadAllBytes(Path.Combine(Home, name + ".lua")));
        Assert.Equal(3, lua.Run("return #require('UIBag/UIBagLuaBehaviour')") is [long count] ? count : 0);
    }

    [Fact]
    public void An_empty_template_has_a_view_too()
    {
        foreach (var child in screen.Children.ToArray())
            child.DestroyNow();
        using var lua = new LuaEnvironment();
        Assert.IsType<ScriptTable>(lua.Run(Write("View"))[0]);
    }

    [Fact]
    public void What_people_wrote_survives_whatever_words_it_holds()
    {
        const string own = """
            -- Everything is sold here.
            local price = 3
            local ViewFunction = {
                -- for the formats of all forms
                Bag_Group_Top_Btn_Use_Click = function(btn, str) local f = function() return "end" end
                    if str == "while" then return end

                    --[[ function end ]] for index = 1, price do print(index) end
                end,
                helper = function() end, limit = 4,
                Bag_Btn_Old_Click = function() print("old") end
            }
            function ViewFunction.Later() end
            return ViewFunction
            """;
        Directory.CreateDirectory(Path.Combine(Home, "UIBag"));
        File.WriteAllText(PathOf("ViewFunction"), own);
        var merged = Write("ViewFunction");
        foreach (var part in own.Split("    Bag_Btn_Old_Click"))
            Assert.Contains(part.Replace(" = function() print(\"old\") end\n", ""), merged);
        Assert.Matches("(?s)Btn_Use_LongPress = .*目前无用的.*\n    Bag_Btn_Old_Click = function.. print..old.. end,\n}", merged);
        Assert.Equal(merged, Write("ViewFunction"));

        // A function that is called again moves back above the marker.
        Add<UIBtn>("Btn_Old", screen);
        Assert.DoesNotContain("目前无用的", Write("ViewFunction"));
        using var lua = new LuaEnvironment();
        lua.AddLoader((ref string name) => File.ReadAllBytes(Path.Combine(Home, name + ".lua")));
        Assert.Equal("function", lua.Run("return type(require('UIBag/UIBagViewFunction').Bag_Btn_Old_Click)")[0]);
    }

    [Fact]
    public void A_file_of_another_kind_stays_as_it_is()
    {
        Directory.CreateDirectory(Path.Combine(Home, "UIBag"));
        File.WriteAllText(PathOf("ViewFunction"), "return {}");
        Assert.Equal("return {}", Write("ViewFunction"));
    }
}
