using System.Text.Json;
using Plume;

namespace Game.Tests.app;

/// <summary>Starts the game with its real content and plays its first screens without a window.</summary>
public class StartUpTests : StartedGameTest
{
    private const string Title = "UI/Login/Login";
    private const string Story = "UI/Dialog/Dialog";
    private const string Platform = "UI/MainUI/MainUI";

    private static SceneObject Part(string panel, string path) => Panels.GetPanel(panel)!.Owner.Find(path)!;

    private static string Shown(string panel, string path) => Part(panel, path).Get<Label>()!.Text;

    private static string Noted => Shown("UI/Common/Notes", "Group_Note1/Txt_Words");

    private static void Click(string panel, string path)
    {
        Hand.Click(Part(panel, path));
        GameLoop.RunFor(0.1);
    }

    // Each note disappears before the next one, so that all show in the first place.
    private static void Wait() => GameLoop.RunFor(5);

    [Fact]
    public void One_click_changes_the_language_of_the_screen()
    {
        Assert.Equal("Board the train", Shown(Title, "Group_Form/Btn_Board/Txt_Label"));
        Hand.Type("Hazel");
        Click(Title, "Group_Language/Btn_Zh");
        Assert.Equal("上车", Shown(Title, "Group_Form/Btn_Board/Txt_Label"));
        Assert.Equal("Hazel", Part(Title, "Group_Form/InputField_Name").Get<InputField>()!.Text);
        Assert.Equal("zh", Preferences.GetText("LanguageType"));
        Click(Title, "Btn_Ticket");
        Assert.Contains("口令", Noted);
        Click(Title, "Group_Language/Btn_En");
        Wait();
        Click(Title, "Btn_Ticket");
        Assert.Contains("passphrase", Noted);
        AssertNothingFailed();
    }

    [Fact]
    public void A_new_conductor_boards_with_the_keyboard_and_is_known_the_next_time()
    {
        Assert.True(Panels.IsPanelOpened(Title), string.Join('\n', Logged));
        Hand.Type("Hazel");
        Hand.Tap(Key.Tab);
        Hand.Type("lamp");
        Click(Title, "Toggle_Keep");
        Click(Title, "Group_Form/InputField_Phrase");
        Hand.Tap(Key.Return);
        GameLoop.RunFor(3);
        Click(Story, "Btn_Skip");
        GameLoop.RunFor(1);
        Click(Story, "Group_Answers/Btn_1");
        Click(Story, "Btn_Skip");
        GameLoop.RunFor(2);
        Assert.Equal("Hazel", Shown(Platform, "Group_Player/Txt_Name"));
        Click(Platform, "Btn_Journey");
        Assert.Equal("120", Shown("UI/Common/Prompt", "Group_Paper/Group_Cost/Txt_Num"));
        Click("UI/Common/Prompt", "Group_Paper/Btn_No");

        Lua("Travel('Login', 'Saltlamp', 'Viaduct', PlayerData.ClearLua)");
        GameLoop.RunFor(3);
        Assert.Equal("Hazel", Part(Title, "Group_Form/InputField_Name").Get<InputField>()!.Text);
        Click(Title, "Group_Form/Btn_Board");
        GameLoop.RunFor(3);
        Assert.Equal(Platform, Panels.GetCurrentPanelURL());
        Assert.DoesNotContain("lamp", File.ReadAllText(Path.Combine(Home, "accounts.json")) + File.ReadAllText(Path.Combine(Home, "preferences.json")));
        AssertNothingFailed();
    }

    [Fact]
    public void A_slip_in_the_name_begins_no_other_game()
    {
        Assert.True(LocalAccounts.Enter("Hazel", "lamp"));
        Hand.Type("Hazle");
        Hand.Tap(Key.Tab);
        Hand.Type("lamp");
        Hand.Tap(Key.Return);
        GameLoop.RunFor(0.2);
        Hand.Tap(Key.Return);
        GameLoop.RunFor(1);
        Assert.Contains("Hazle", Shown("UI/Common/Prompt", "Group_Paper/Txt_Words"));
        Click("UI/Common/Prompt", "Group_Paper/Btn_No");
        Assert.Equal(Title, Panels.GetCurrentPanelURL());
        Assert.True(LocalAccounts.IsStranger("Hazle"));
    }

    /// <summary>The player has closed the other instance, and clicks twice within one slow frame.</summary>
    [Fact]
    public void A_second_instance_begins_once()
    {
        var begun = 0;
        SecondStart.Show(() => begun++);
        Hand.MoveTo(World.FindAll<SecondStart>().Single().look!.Owner);
        foreach (var isDown in new[] { true, false, true, false })
            Input.SetButton(0, isDown);
        GameLoop.RunFor(0.1);
        Assert.Equal(1, begun);
    }

    [Fact]
    public void One_boards_only_where_a_light_burns()
    {
        Click(Title, "Group_Form/Btn_Server");
        Click(Title, "Group_Lines/StaticGrid_Places/Item_002/Btn_Choose");
        Assert.Contains("Still dark: Ferrow", Noted);
        Assert.True(Part(Title, "Group_Lines").Active);
        Click(Title, "Group_Lines/StaticGrid_Places/Item_001/Btn_Choose");
        Assert.False(Part(Title, "Group_Lines").Active);
        Assert.Equal("Saltlamp", Shown(Title, "Group_Form/Btn_Server/Txt_Server"));
        Click(Title, "Group_Form/Btn_Server");
        Hand.Tap(Key.Return);
        Assert.False(Part(Title, "Group_Lines").Active);
        AssertNothingFailed();
    }

    [Fact]
    public void Another_phrase_opens_nothing_until_a_lost_one_is_replaced()
    {
        Assert.True(LocalAccounts.Enter("Hazel", "lamp") && LocalAccounts.Enter("Tam", "wick"));
        LocalAccounts.Keep("Tam");
        Hand.Type("Hazel");
        Hand.Tap(Key.Tab);
        Hand.Type("oil");
        Hand.Tap(Key.Return);
        Assert.Contains("not the phrase", Noted);
        Assert.Equal(Title, Panels.GetCurrentPanelURL());
        Click(Title, "Btn_Lost");
        GameLoop.RunFor(0.3);
        Click("UI/Common/Prompt", "Group_Paper/Btn_Yes");
        // It is Hazel's that is lost, not Tam's.
        var name = Part(Title, "Group_Form/InputField_Name").Get<InputField>()!;
        foreach (var conductor in new[] { "Tam", "Hazel" })
        {
            name.Text = conductor;
            Hand.Type("oil");
            Hand.Tap(Key.Return);
            GameLoop.RunFor(3);
            Assert.Equal(conductor == "Hazel" ? "Hazel" : "", Lua("return PlayerData.name"));
        }
        // Nobody is to be known the next time.
        Assert.Equal("", LocalAccounts.Kept);
        Assert.Equal((true, false), (LocalAccounts.Enter("Hazel", "oil"), LocalAccounts.Enter("Hazel", "lamp")));

        // Another phrase also ends a stay on board.
        LocalAccounts.Keep("Hazel");
        Assert.Equal("Hazel", LocalAccounts.Kept);
        LocalAccounts.Choose("Hazel", "wick");
        Assert.Equal("", LocalAccounts.Kept);
        LocalAccounts.Keep("Hazel");
        LocalAccounts.Forget();
        Assert.Equal("", LocalAccounts.Kept);
    }

    [Fact]
    public void A_name_is_enough()
    {
        Lua("visits = 0 local enter = PlayerData.Enter function PlayerData.Enter(name) visits = visits + 1 enter(name) end");
        Hand.Type("Hazel");
        Hand.Tap(Key.Tab);
        for (var time = 0; time < 9; time++)
            Hand.Tap(Key.Return);
        GameLoop.RunFor(3);
        Assert.Equal("Hazel", Lua("return PlayerData.name"));
        Assert.Equal(1, Convert.ToInt32(Lua("return visits")));
        Assert.True(LocalAccounts.Enter("Hazel", "lamp"));
        Lua("Travel('Login', 'Saltlamp', 'Viaduct', PlayerData.ClearLua)");
        GameLoop.RunFor(3);
        // The next player doesn't board by that name.
        Assert.Equal("", Part(Title, "Group_Form/InputField_Name").Get<InputField>()!.Text);
        AssertNothingFailed();
    }

    [Fact]
    public void Each_who_has_played_here_presses_the_own_name()
    {
        const string Plates = "StaticGrid_Conductors";
        string Name() => Part(Title, "Group_Form/InputField_Name").Get<InputField>()!.Text;
        foreach (var (name, phrase) in new[] { ("Hazel", "lamp"), ("Tam", "") })
        {
            LocalAccounts.Enter(name, phrase);
            Panels.DestroyTemplate(Title);
            Panels.Open(Title);
            GameLoop.RunFor(0.1);
            Assert.Equal(("", true), (Name(), Part(Title, Plates).Active));
        }
        // As after a change to its script
        Panels.GetPanel(Title)!.ShowAnew();
        Assert.Equal(["Hazel", "Tam"], Part(Title, Plates).Children.Where(static plate => plate.Active).Select(static plate => plate.Find("Btn_Name/Txt_Label")!.Get<Label>()!.Text));
        Click(Title, Plates + "/Item_002/Btn_Name");
        GameLoop.RunFor(3);
        Assert.Equal("Tam", Lua("return PlayerData.name"));

        Lua("Travel('Login', 'Saltlamp', 'Viaduct', PlayerData.ClearLua)");
        GameLoop.RunFor(3);
        Assert.Equal("", Name());
        Click(Title, Plates + "/Item_001/Btn_Name");
        Assert.Equal(Title, Panels.GetCurrentPanelURL());
        Hand.Type("lamp");
        Hand.Tap(Key.Return);
        GameLoop.RunFor(3);
        Assert.Equal("Hazel", Lua("return PlayerData.name"));
        AssertNothingFailed();
    }

    [Fact]
    public void A_volume_can_be_dragged_by_the_edge_of_its_knob()
    {
        Click(Title, "Btn_Settings");
        GameLoop.RunFor(1);
        Hand.MoveTo(Part("UI/Settings/Settings", "Group_Window/Group_Music/Slider_Level/Track/Knob"));
        Hand.MoveTo(Input.Pointer.x + 12, Input.Pointer.y, true);
        Hand.MoveTo(Input.Pointer.x - 100, Input.Pointer.y);
        Hand.Release();
        Assert.InRange(Partner.Manager<SoundManager>().GetVolume("Music"), 1, 80);
    }

    [Fact]
    public void What_an_input_method_writes_unseen_makes_no_other_player()
    {
        Hand.Type("　小明 ");
        Hand.Tap(Key.Tab);
        Hand.Type("《20￥》！");
        Hand.Tap(Key.Return);
        GameLoop.RunFor(3);
        Assert.Equal("小明", Lua("return PlayerData.name"));
        Assert.Equal((true, false), (LocalAccounts.Enter("小明", "<20$>!"), LocalAccounts.Enter("小明", "20$!")));
    }

    [Fact]
    public void The_dots_for_one_conductor_are_no_phrase_for_the_next()
    {
        Assert.True(LocalAccounts.Enter("Tam", "wick"));
        LocalAccounts.Keep("Tam");
        Panels.DestroyTemplate(Title);
        Panels.Open(Title);
        Part(Title, "Group_Form/InputField_Name").Get<InputField>()!.Text = "Hazel";
        Hand.Tap(Key.Return);
        GameLoop.RunFor(1);
        Click("UI/Common/Prompt", "Group_Paper/Btn_Yes");
        GameLoop.RunFor(3);
        Assert.Equal("Hazel", Lua("return PlayerData.name"));
        Assert.True(LocalAccounts.Enter("Hazel", ""));
    }

    [Fact]
    public void A_new_phrase_stays_typed_when_the_language_changes()
    {
        Assert.True(LocalAccounts.Enter("Tam", "wick"));
        LocalAccounts.Keep("Tam");
        Panels.DestroyTemplate(Title);
        Panels.Open(Title);
        Click(Title, "Btn_Lost");
        GameLoop.RunFor(1);
        Click("UI/Common/Prompt", "Group_Paper/Btn_Yes");
        GameLoop.RunFor(1);
        Hand.Type("snuffer");
        Click(Title, "Group_Language/Btn_Zh");
        Click(Title, "Group_Form/Btn_Board");
        GameLoop.RunFor(3);
        Assert.Equal("Tam", Lua("return PlayerData.name"));
        Assert.Equal((true, false), (LocalAccounts.Enter("Tam", "snuffer"), LocalAccounts.Enter("Tam", "wick")));
    }

    [Fact]
    public void The_title_keeps_only_what_was_typed_last()
    {
        (string, string) Typed() => (Part(Title, "Group_Form/InputField_Name").Get<InputField>()!.Text, Part(Title, "Group_Form/InputField_Phrase").Get<InputField>()!.Text);
        LocalAccounts.Enter("Tam", "");
        Hand.Type("Hazel");
        Hand.Tap(Key.Tab);
        Hand.Type("lamp");
        Click(Title, "Group_Language/Btn_Zh");
        Click(Title, "Btn_Settings");
        GameLoop.RunFor(1);
        Hand.Tap(Key.Escape);
        GameLoop.RunFor(1);
        Assert.Equal(("Hazel", "lamp"), Typed());
        Click(Title, "Btn_Ticket");
        Click(Title, "Group_Language/Btn_En");
        Assert.Equal(("", ""), Typed());
    }

    /// <summary>Some accounts were made when spaces and wide characters still counted.</summary>
    [Fact]
    public void Who_has_boarded_with_such_signs_still_can()
    {
        File.WriteAllText(Path.Combine(Home, "accounts.json"), JsonSerializer.Serialize(new Dictionary<string, PhraseShadow> { ["Tam "] = PhraseShadow.Of("20！") }));
        // Some keyboards write an accent as a sign of its own.
        Assert.Equal(["Tam ", "Tam", "Zo\u00eb"], new[] { "Tam ", " Tam", "Zoe\u0308" }.Select(LocalAccounts.NameOf));
        Assert.Equal((true, false), (LocalAccounts.Enter("Tam ", "20！"), LocalAccounts.Enter("Tam ", "20")));
    }

    [Fact]
    public void Scripts_hear_of_every_step()
    {
        var steps = 0;
        as3.MethodClosure count = new as3.ActionClosure1<as3.flash.events.Event>(this, _ => steps++);
        var dispatcher = new as3.flash.events.EventDispatcher();
        dispatcher.addEventListener(as3.flash.events.Event.ENTER_FRAME, count);
        GameLoop.RunFor(0.5);
        dispatcher.removeEventListener(as3.flash.events.Event.ENTER_FRAME, count);
        Assert.InRange(steps, 29, 31);
    }

    // A stale list would only show as long frames.
    [Fact]
    public void The_program_has_nearly_all_methods_that_the_title_precompiles() => Assert.InRange(PrecompiledShare(), 0.97, 1);

    // Not awaited: that would continue on the game's main thread, which has stopped.
    private static double PrecompiledShare() => CodeAhead.Prepare().Result;
}
