using Plume;

namespace Game.Tests.ui;

/// <summary>Panels that are made on the spot, with scripts to go with them.</summary>
public class PanelScriptTests : StartedGameTest
{
    private LuaBehaviour Open(string name, string inside, string? script = null)
    {
        if (script is not null)
        {
            Lua($"package.preload['UI{name}/UI{name}View'] = function() return {{}} end");
            Lua($"package.preload['UI{name}/UI{name}LuaBehaviour'] = function() {script} end");
        }
        Logged.Clear();
        var text = $"""<Object name="{name}" rect="fill"><Canvas overridesSorting="true" /><LuaBehaviour isCloseOtherPanel="false" />{inside}</Object>""";
        var panel = Template.Read(text, name, (_, _) => null).Instantiate(Panels.uiCanvas).Get<LuaBehaviour>()!;
        panel.url = name;
        Panels.Keep(name, panel);
        Panels.Open(name);
        GameLoop.RunFor(0.2);
        return panel;
    }

    private const string Buttons = """
        <Object name="Btn_Bad"><Image /><ButtonExtension /><UIBtn /></Object>
        <Object name="Btn_Good"><Image /><ButtonExtension /><UIBtn /></Object>
        """;

    [Fact]
    public void A_panel_without_scripts_shows_and_says_which_file_is_missing()
    {
        var panel = Open("Lost", Buttons);
        Assert.True(panel.IsActive);
        Assert.Contains("UILost/UILostView.lua", Logged[0]);
        Assert.Contains("'Lost'", Logged[1]);
        panel.Owner.Find("Btn_Good")!.Get<UIBtn>()!.BtnClick();
        panel.CloseUI();
        Assert.Equal(2, Logged.Count);
    }

    [Fact]
    public void What_fails_in_a_panel_names_its_place_and_leaves_the_rest_working()
    {
        var panel = Open("Torn", Buttons + """
            <Object name="Img_Lost"><Image /><UIImg resPath="ui/nowhere" /></Object>
            <Object name="Img_Empty" />
            <Object name="Txt_Lost"><Label /><UITxt _txtId="1" /></Object>
            """, """
            local functions = {}
            function functions.Torn_Btn_Bad_Click() local nothing; nothing.x = 1 end
            function functions.Torn_Btn_Good_Click() clicked = true end
            return { { update = function() error("no step") end }, nil, functions }
            """);
        foreach (var name in new[] { "Btn_Bad", "Btn_Bad", "Btn_Good" })
            panel.Owner.Find(name)!.Get<UIBtn>()!.BtnClick();
        Assert.Equal(true, Lua("return clicked"));
        foreach (var place in new[] { "Img_Lost", "Img_Empty", "Txt_Lost", "update", "Btn_Bad" })
            Assert.Matches("Torn.*" + place, Assert.Single(Logged, line => line.Contains(place)));
        Assert.Matches(@"Btn_Bad_Click: .+:\d+: attempt to index", Logged[^1]);
        Assert.Equal(5, Logged.Count(line => line.Contains("Torn")));
    }

    [Fact]
    public void Scripts_follow_a_drag()
    {
        Open("Slope", """<Object name="Drag_Area" rect="center 400 400"><DragGraphicExtension /><UIDrag /></Object>""", """
            told = ""
            local functions = {}
            for _, word in ipairs { "BeginDrag", "OnDrag", "EndDrag" } do
                functions["Slope_Drag_Area_" .. word] = function(_, place) told = told .. word .. place.x .. " " end
            end
            return { {}, nil, functions }
            """);
        Hand.MoveTo(900, 540, true);
        Hand.MoveTo(950, 540);
        Hand.MoveTo(960, 540);
        Hand.Release();
        Assert.Equal("BeginDrag950 OnDrag950 OnDrag960 EndDrag960 ", Lua("return told"));
    }

    [Fact]
    public void A_failing_end_of_a_tween_names_what_moved_and_ends_nothing_else()
    {
        var panel = Open("Stage", """<Object name="SkelAnimation_Wren"><SkeletonRenderer /><UISkelAnimation /></Object>""", "return { {}, nil, {} }");
        var figure = panel.Owner.Find("SkelAnimation_Wren")!.Get<UISkelAnimation>()!;
        ((ScriptFunction)Lua("""
            return function(figure)
                CS.TweenTools.DOFadeColorCallback(figure, CS.Engine.Color(1, 0, 0, 1), 1, function() error("no end") end)
                CS.TweenTools.Delay(1.2, function() CS.TweenTools.DOFadeSkelCallback(figure, "#0000ff", 1, 0, 1, nil) end)
            end
            """)!).Call(figure);
        GameLoop.RunFor(1.1);
        Assert.Equal(new(1, 0, 0, 1), figure.color);
        Assert.Matches("Error: A tween fails at 'Stage_SkelAnimation_Wren_Tween': .+ no end", Assert.Single(Logged));
        GameLoop.RunFor(1.2);
        Assert.Equal(new(0, 0, 1, 0), figure.color);
    }

    [Fact]
    public void A_part_of_a_panel_comes_when_it_is_needed()
    {
        Panels.templateMap = new() { ["Halt_splited/Group_Platform"] = "UI/MainUI/Platform" };
        var panel = Open("Halt", """
            <Object name="Img_First"><Image /><UIImg /></Object>
            <Object name="Group_Platform" rect="center 5 -7 100 50" />
            <Object name="Img_Last"><Image /><UIImg /></Object>
            """, "return { {}, nil, {} }");
        var view = (ScriptTable)Lua("return require 'UIHalt/UIHaltView'")!;
        Assert.Null(view.Get<object>("Group_Platform"));
        var part = Panels.LoadSplitTemplate(view, "Halt", "Group_Platform")!;
        Assert.Same(part, Panels.LoadSplitTemplate(view, "Halt", "Group_Platform"));
        Assert.Equal(["Img_First", "Group_Platform", "Img_Last"], panel.Owner.Children.Select(child => child.Name));
        Assert.Equal((new(5, -7), new(100, 50)), (part.Rect!.AnchoredPosition, part.Rect.Size));
        Assert.NotNull(part.Find("Skel_Wren")!.Get<SkeletonGraphic>()!.Data);
        Assert.Same(part, view.Get<ScriptTable>("Group_Platform")!.Get<Component>("self")!.Owner);
        Logged.Clear();
        Assert.Null(Panels.LoadSplitTemplate(view, "Halt", "Group_Nowhere"));
        Assert.Contains("Group_Nowhere", Assert.Single(Logged));
    }

    [Fact]
    public void All_scripts_of_a_screen_begin_anew_with_its_panel_but_for_its_data()
    {
        foreach (var part in new[] { "Bell", "UIPierDataModel" })
            Lua($"package.preload['UIPier/{part}'] = function() return {{ count = 0 }} end");
        const string script = """
            local bell, data = require "UIPier/Bell", require "UIPier/UIPierDataModel"
            local functions = {}
            function functions.Pier_Btn_Good_Click()
                bell.count, data.count = bell.count + 1, data.count + 1
                told = bell.count .. " " .. data.count
            end
            return { {}, nil, functions }
            """;
        static object? Click(LuaBehaviour panel)
        {
            panel.Owner.Find("Btn_Good")!.Get<UIBtn>()!.BtnClick();
            return Lua("return told");
        }

        var panel = Open("Pier", Buttons, script);
        Assert.Equal(["1 1", "2 2"], [Click(panel), Click(panel)]);
        panel.HotFix();
        Assert.Equal(["1 3", "2 4"], [Click(panel), Click(panel)]);
        panel.Owner.DestroyNow();
        Assert.Equal("1 5", Click(Open("Pier", Buttons)));
    }

    [Fact]
    public void A_reloaded_screen_ends_what_it_has_begun()
    {
        var panel = Open("Ferry", "", """
            aboard = aboard or 0
            local own = 0
            return { {
                deserialize = function() own, aboard = own + 1, aboard + 1 end,
                disenable = function() own, aboard = 0, aboard - own end,
            }, nil, {} }
            """);
        panel.ShowAnew();
        Assert.Equal("1", Lua("return aboard .. ''"));
        panel.SetActive(false);
        Assert.Equal("0", Lua("return aboard .. ''"));
    }

    [Fact]
    public void A_saved_script_counts_at_once_and_a_broken_one_not_at_all()
    {
        var folder = Path.Combine(Home, "Scripts");
        var saved = DateTime.UtcNow.AddHours(-1);
        void Save(string part, string text)
        {
            var path = Path.Combine(folder, "UIDraft", $"UIDraft{part}.lua");
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllText(path, text);
            File.SetLastWriteTimeUtc(path, saved = saved.AddMinutes(1));
            GameLoop.RunFor(1.2);
        }

        ScriptWatch.Begin(folder);
        Save("View", "return { {}, nil, {} }");
        Save("DataModel", "return { count = 0 }");
        const string behaviour = """
            local data = require "UIDraft/UIDraftDataModel"
            local functions = {}
            function functions.Draft_Btn_Good_Click() data.count = data.count + 1 end
            return { { awake = function() awoken = (awoken or 0) + 1 end, deserialize = function(text) shown = text end }, nil, functions }
            """;
        Save("LuaBehaviour", behaviour);
        var button = Open("Draft", Buttons).Owner.Find("Btn_Good")!.Get<UIBtn>()!;
        button.BtnClick();
        Save("LuaBehaviour", behaviour.Replace("+ 1 end\n", "+ 10 end\n").Replace("shown = text", "shown = 'anew'"));
        button.BtnClick();
        Logged.Clear();
        Save("LuaBehaviour", "return {");
        button.BtnClick();
        Assert.Equal("21 1 anew", Lua("return require('UIDraft/UIDraftDataModel').count .. ' ' .. awoken .. ' ' .. shown"));
        Assert.Single(Logged, line => line.Contains("UIDraftLuaBehaviour.lua:1"));

        // Another program may hold a file for a moment after it was saved.
        Logged.Clear();
        using (new FileStream(Path.Combine(folder, "UIDraft/UIDraftView.lua"), FileMode.Open, FileAccess.Read, FileShare.None))
            Save("LuaBehaviour", behaviour.Replace("+ 1 end\n", "+ 100 end\n"));
        GameLoop.RunFor(1.2);
        button.BtnClick();
        Assert.Equal("121", Lua("return require('UIDraft/UIDraftDataModel').count .. ''"));
    }
}
