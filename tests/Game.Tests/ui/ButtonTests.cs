using Plume;

namespace Game.Tests.ui;

/// <summary>A button under the player's finger.</summary>
public class ButtonTests : ScriptedPanelTest
{
    private const string Script = """
        for _, word in ipairs { "Click", "LongPress", "MoveEnter", "MoveExit" } do
          Functions["Door_Btn_Bell_" .. word] = function(_, param) Tell(word .. param) end
        end
        """;

    private UIBtn Make(string settings = "")
    {
        var panel = Open("Door", $"<Object name='Btn_Bell' rect='center 200 200'><HitArea /><ButtonExtension /><UIBtn {settings} /></Object>", Script);
        Hand.MoveTo(0, 0);
        return panel.Owner.GetBelow<UIBtn>()!;
    }

    private static void Hold(float seconds)
    {
        Hand.MoveTo(960, 540, true);
        Wait(seconds);
        Hand.Release();
    }

    // Presses are measured in real time, also while the game stands still.
    private static void Wait(float seconds)
    {
        for (var end = Clock.RealNow + seconds; Clock.RealNow < end;)
            Frames();
        Frames();
    }

    [Fact]
    public void A_long_press_is_no_click()
    {
        Make("isCanLongPress='true' longPressDuration='0.05' isMove='true'").SetClickParam("!");
        Hold(0.06f);
        Hold(0);
        Hand.MoveTo(0, 0);
        Assert.Equal("MoveEnter!, LongPress!, Click!, MoveExit!", Told());
    }

    [Fact]
    public void Who_leaves_no_longer_presses()
    {
        Make("isCanLongPress='true' longPressDuration='0.05'");
        Hand.MoveTo(960, 540, true);
        Hand.MoveTo(0, 0);
        Hand.MoveTo(960, 540);
        Wait(0.06f);
        Assert.Equal("", Told());
    }

    [Fact]
    public void A_button_that_is_hidden_under_the_finger_forgets_the_press()
    {
        var button = Make("isCanLongPress='true' longPressDuration='0.05' isMove='true'");
        Hand.MoveTo(960, 540, true);
        button.SetActive(false);
        Hand.Release();
        Hand.MoveTo(0, 0);
        button.SetActive(true);
        Wait(0.06f);
        Assert.Equal("MoveEnter, MoveExit", Told());
        Hand.MoveTo(960, 540);
        button.Btn!.Interactable = false;
        Hand.Click();
        Hand.MoveTo(0, 0);
        Assert.Equal("MoveEnter, MoveExit", Told());
    }

    [Fact]
    public void While_its_panel_fades_out_it_does_nothing()
    {
        var panel = Make().root!;
        Hand.MoveTo(960, 540);
        panel.Close(false);
        Hand.Click();
        Assert.Equal("", Told());
        panel.Deserialize("");
        Hand.Click();
        Assert.Equal("Click", Told());
    }

    [Fact]
    public void A_double_click_uses_one_button_only()
    {
        const string Button = "rect='center 200 200'><HitArea /><ButtonExtension /><UIBtn /></Object>";
        Open("Door", $"<Object name='Btn_Behind' {Button}<Object name='Btn_Front' {Button}", """
            function Functions.Door_Btn_Front_Click(button) Tell "front" button:SetActive(false) end
            function Functions.Door_Btn_Behind_Click() Tell "behind" end
            """);
        Hand.Click(960, 540);
        Hand.Click();
        Assert.Equal("front", Told());
        Wait(0.4f);
        Hand.Click();
        Assert.Equal("behind", Told());
    }

    [Fact]
    public void A_double_click_uses_one_button_only_when_the_first_click_holds_the_game_up_or_replaces_the_button()
    {
        const string Button = "rect='center 200 200'><HitArea /><ButtonExtension /><UIBtn /></Object>";
        var panel = Open("Door", $"<Object name='Btn_Behind' {Button}<Object name='Btn_Front' {Button}", """
            function Functions.Door_Btn_Front_Click(button) Tell "front" button.Owner:Destroy() end
            function Functions.Door_Btn_Behind_Click() Tell "behind" end
            """);
        Hand.Click(960, 540);
        Input.SetButton(0, true);
        GameLoop.Frame(0.8);
        Hand.Release();
        Assert.Equal("front", Told());
        Hand.Click();
        Assert.Equal("behind", Told());
    }

    [Fact]
    public void Quick_presses_use_nothing_behind_a_button_that_goes_away()
    {
        const string Button = "rect='center 200 200'><HitArea /><ButtonExtension /><UIBtn /></Object>";
        Open("Door", $"<Object name='Btn_Behind' {Button}<Object name='Btn_Front' {Button}", """
            local left = 3
            function Functions.Door_Btn_Front_Click(button) Tell "front" left = left - 1 button:SetActive(left > 0) end
            function Functions.Door_Btn_Behind_Click() Tell "behind" end
            """);
        Hand.MoveTo(960, 540);
        for (var press = 0; press < 4; press++)
        {
            Hand.Click();
            Wait(0.15f);
        }
        Assert.Equal("front, front, front", Told());
        Wait(0.25f);
        Hand.Click();
        Assert.Equal("behind", Told());
    }

    [Fact]
    public void Clicks_that_come_too_soon_are_dropped()
    {
        Make("clickIntervalTime='0.1'");
        Hold(0);
        Hold(0);
        Wait(0.1f);
        Hold(0);
        Assert.Equal("Click, Click", Told());
    }

    [Fact]
    public void While_the_player_is_led_only_the_awaited_button_answers()
    {
        var button = Make("isCanLongPress='true' longPressDuration='0.05'");
        button.SetBtnInteractable(false);
        button.BtnClick();
        button.SetBtnInteractable(true);
        button.SetGuideState(true);
        Hold(0.06f);
        button.GuideSuccessCallBack = () => Board.Lua.Run("Tell('led')");
        foreach (var awaited in new[] { "Door_Btn_Gate_Click", "Door_Btn_Bell_Click" })
        {
            button.CurrFunction = awaited;
            button.BtnClick();
        }
        Assert.Equal("led, Click", Told());
    }
}
