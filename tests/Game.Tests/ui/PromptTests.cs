namespace Game.Tests.ui;

/// <summary>Each prompt gives its caller one answer, however it closes.</summary>
public class PromptTests : StartedGameTest
{
    private const string Ask = "CommonTips.Ask { text = 'Stay?', no = 'No', holdsGame = true, onYes = function() answer = answer .. 'yes' end, onNo = function() answer = answer .. 'no' end }";

    public PromptTests() => Lua("answer = ''");

    [Theory]
    [InlineData("Panels():Open('UI/Notices/Notices')", "no")]
    [InlineData("CommonTips.Ask { text = 'Sure?' }", "no")]
    [InlineData("Manager('LanguageManager'):ChangeLanguage('zh')", "no")]
    [InlineData("require('UIPrompt/UIPromptLuaBehaviour')[3].Prompt_Group_Paper_Btn_Yes_Click() Panels():Open('UI/Notices/Notices')", "yes")]
    [InlineData("PlayerData.Enter('') CS.CBus.Instance:ChangeScene('Main')", "")]
    public void A_prompt_that_something_else_closes_is_answered_and_lets_the_battle_go_on(string act, string answer)
    {
        Lua(Ask);
        GameLoop.RunFor(0.2);
        Assert.True(OEF.Instance.isSysPause);
        Lua(act);
        GameLoop.RunFor(1);
        Assert.Equal(answer, Lua("return answer"));
        Assert.False(OEF.Instance.isSysPause);
        AssertNothingFailed();
    }

    /// <summary>The train's map ends all pauses, and it loads beside the scene that the prompt belongs to.</summary>
    [Fact]
    public void A_prompt_still_holds_the_battle_when_all_pauses_have_ended()
    {
        Lua(Ask);
        GameLoop.RunFor(0.2);
        OEF.Instance.EndPauses();
        GameLoop.RunFor(0.1);
        Assert.True(OEF.Instance.isSysPause);
    }

    [Fact]
    public void A_prompt_that_is_answered_before_its_first_step_holds_nothing()
    {
        Lua(Ask + " require('UIPrompt/UIPromptLuaBehaviour')[3].Prompt_Group_Paper_Btn_Yes_Click()");
        GameLoop.RunFor(1);
        Assert.Equal("yes", Lua("return answer"));
        Assert.False(OEF.Instance.isSysPause);
    }

    [Fact]
    public void A_prompt_stays_when_the_answer_to_the_last_one_opens_a_panel()
    {
        Lua("CommonTips.Ask { text = 'Sure?', no = 'No', onNo = function() Panels():Open('UI/Notices/Notices') end }");
        GameLoop.RunFor(1);
        Lua(Ask);
        GameLoop.RunFor(1);
        Assert.Equal(("", true), (Lua("return answer"), Panels.IsTipOpened("UI/Common/Prompt")));
        Hand.Tap(Key.Escape);
        GameLoop.RunFor(1);
        Assert.Equal(("no", false), (Lua("return answer"), Panels.GetPanel("UI/Common/Prompt")!.IsActive));
    }

    /// <summary>As "All aboard" without oil does.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_double_press_answers_only_the_first_of_two_questions(bool isKey)
    {
        Lua($"CommonTips.Ask {{ text = 'Leave?', no = 'No', onYes = function() {Ask} end }}");
        GameLoop.RunFor(1);
        Press();
        GameLoop.RunFor(0.15);
        Press();
        Assert.Equal("", Lua("return answer"));
        GameLoop.RunFor(1);
        Press();
        Assert.Equal("yes", Lua("return answer"));

        void Press()
        {
            if (isKey)
                Hand.Tap(Key.Return);
            else
                Hand.Click(Panels.GetPanel("UI/Common/Prompt")!.Owner.Find("Group_Paper/Btn_Yes")!);
        }
    }

    /// <summary>The second press comes while the question still loads.</summary>
    [Theory]
    [InlineData(Key.Return)]
    [InlineData(Key.Escape)]
    public void A_press_from_before_a_slow_frame_doesnt_answer_what_opened_in_it(Key key)
    {
        Lua($"local function ask() {Ask} end CommonTips.Ask {{ text = 'Leave?', no = 'No', onYes = ask, onNo = ask }}");
        GameLoop.RunFor(1);
        foreach (var length in new[] { Clock.Step, 0.5 })
        {
            Input.SetKey(key, true);
            Input.SetKey(key, false);
            GameLoop.Frame(length);
        }
        GameLoop.RunFor(1);
        Assert.Equal(("", true), (Lua("return answer"), Panels.IsTipOpened("UI/Common/Prompt")));
    }

    [Fact]
    public void A_click_that_has_waited_while_a_question_opened_doesnt_answer_it()
    {
        Lua(Ask);
        var yes = Panels.GetPanel("UI/Common/Prompt")!.Owner.Find("Group_Paper/Btn_Yes")!;
        var place = yes.GetAbove<Canvas>()!.ToScreen(yes.Position);
        Input.MovePointer(place.x, place.y);
        Input.SetButton(0, true);
        Input.SetButton(0, false);
        GameLoop.Frame(1);
        Assert.Equal("", Lua("return answer"));
    }

    [Fact]
    public void Whoever_closes_a_prompt_with_only_one_answer_has_given_it()
    {
        Lua("CommonTips.Ask { text = 'We are there.', onYes = function() answer = answer .. 'yes' end }");
        GameLoop.RunFor(1);
        Hand.Tap(Key.Escape);
        GameLoop.RunFor(0.5);
        Assert.Equal("yes", Lua("return answer"));
    }

    [Fact]
    public void Escape_answers_the_prompt_first_and_closes_the_window_below_it_next()
    {
        Lua("Panels():Open('UI/Notices/Notices')");
        GameLoop.RunFor(1);
        Lua(Ask);
        GameLoop.RunFor(1);

        Hand.Tap(Key.Escape);
        GameLoop.RunFor(0.5);
        Assert.Equal(("no", true), (Lua("return answer"), Lua("return Panels():IsPanelOpened('UI/Notices/Notices')")));

        Hand.Tap(Key.Escape);
        GameLoop.RunFor(0.5);
        Assert.Equal(false, Lua("return Panels():IsPanelOpened('UI/Notices/Notices')"));
        AssertNothingFailed();
    }

    [Fact]
    public void The_next_hint_of_a_lesson_waits_for_the_answer()
    {
        const string hint = "UI/Guidance/Hint";
        Lua("PlayerData.Enter('Hazel') PlayerData.SetGuide(99) PlayerData.See('video/departure')");
        GameLoop.RunFor(0.1);
        Lua("PlayerData.Enter('Hazel') Travel('Main', 'Viaduct', 'Saltlamp')");
        GameLoop.RunFor(5);
        Lua("Net.SendGuideNO(nil, 99) Journey.Start()");
        GameLoop.RunFor(10);
        Hand.Click(Panels.GetPanel(hint)!.Owner.Find("Group_Words")!);
        // While the hint fades away
        GameLoop.RunFor(0.1);
        Lua("CommonTips.Ask { text = 'Look?', no = 'No', onNo = function() answer = 'no' end }");
        GameLoop.RunFor(1);
        Assert.Equal(("", false), (Lua("return answer"), Panels.IsPanelOpened(hint)));
        Hand.Tap(Key.Escape);
        GameLoop.RunFor(1);
        Assert.Equal(("no", true), (Lua("return answer"), Panels.IsPanelOpened(hint)));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("Journey.Start()", "UI/Journey/Journey")]
    [InlineData("Home.Enter()", "UI/Home/Home")]
    public void A_player_who_leaves_before_the_first_hint_is_read_gets_the_next_lesson(string leave, string panel)
    {
        Lua("PlayerData.Enter('Hazel') PlayerData.See('video/departure')");
        Lua("for _, story in ipairs { '初到盐灯', '第一次进车厢' } do PlayerData.See(FindRecord('ParagraphFactory', story)) end");
        Lua("Travel('Main', 'Viaduct', 'Saltlamp')");
        GameLoop.RunFor(6);
        Assert.Equal("UI/MainUI/MainUI", Hinted());
        Lua(leave);
        for (var second = 0; second < 12 && Hinted() != panel; second++)
            GameLoop.RunFor(1);
        Assert.Equal(panel, Hinted());
        AssertNothingFailed();

        string? Hinted() => Panels.IsPanelOpened("UI/Guidance/Hint") ? Panels.GetCurrentPanelURL() : null;
    }
}
