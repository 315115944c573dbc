using Plume;

namespace Game.Tests.story;

public sealed class StoryTests : StartedGameTest
{
    private const int Arrival = 20700001;
    private const string FirstFight = "第一场战斗";

    private static PlotManager Plots => Partner.Manager<PlotManager>();

    private static List<PlotBaseCA> Read(string script) => [.. new ParseParagraphScript().Read(script, "test", "剧本")];

    [Fact]
    public void A_written_story_becomes_steps()
    {
        var steps = Read("""
            before
            [剧本]
            --文本   // the first step
            等结束往下执行 = False
            芮恩::挥手::早。
            布鲁诺::早。
            芮恩::关闭::……
            --头像/塔姆/高兴
            动画 = wave
            --20601979
            ::Only words.
            [/剧本]
            after
            """);
        Assert.Equal(["文本剧情", "角色动画", "文本剧情"], steps.Select(step => step.mod));
        var said = (PlotTextCA)steps[0];
        Assert.False(said.isWaitFinish);
        Assert.Equal([("芮恩", "早。", 20600002), ("布鲁诺", "早。", -1), ("芮恩", "……", 0)], said.contextList.Select(line => (line.speakerName, line.content, line.faceID)));
        Assert.Equal("Only words.", ((PlotTextCA)steps[2]).contextList.Single().content);
        Assert.Empty(((PlotTextCA)CBus.Instance.GetCA(20601979)!).contextList);
    }

    [Theory]
    [InlineData("[剧本]\n--文本\n早。")]
    [InlineData("[剧本]\n--没有这个[/剧本]")]
    [InlineData("[剧本]\n--头像/塔姆/高兴\n塔姆::早。\n[/剧本]")]
    [InlineData("[剧本]\n--文本\na::b::c::d\n[/剧本]")]
    [InlineData("[剧本]\n--文本\n早。\n[/剧本]")]
    [InlineData("[剧本]\n--文本\n没有这个 = 1\n[/剧本]")]
    [InlineData("[剧本]\n--文本\nid = 早\n[/剧本]")]
    [InlineData("[剧本]\n--+1979\n[/剧本]")]
    [InlineData("[剧本]\n--99999999999\n[/剧本]")]
    public void A_written_story_with_a_fault_is_refused(string script) => Assert.Throws<ParseParagraphScript.ScriptFault>(() => Read(script));

    [Fact]
    public void Each_line_of_a_dialogue_has_a_translation_of_its_own()
    {
        Preferences.Set("LanguageType", "en");
        Partner.Manager<LanguageManager>().LoadLanguage(true);
        var lines = ((PlotTextCA)CBus.Instance.GetCA(20600104)!).contextList.ConvertAll(static line => line.content);
        Assert.True(lines.Count > 1);
        Assert.Equal(lines, lines.Distinct());
    }

    [Fact]
    public void Who_starts_a_story_hears_the_answer()
    {
        foreach (var choice in new[] { 2, 1 })
        {
            object? answer = null;
            var paragraph = (Paragraph)CBus.Instance.GetFactory("ParagraphFactory")!.Produce(Arrival)!;
            paragraph.OnApply(null, null, (_, said) => answer = said, null, null);
            GameLoop.RunFor(1);
            Click("Btn_Skip");
            Click($"Group_Answers/Btn_{choice}");
            Assert.Equal((choice, "firstWord", choice), (Plots.lastSelectionIndex, Plots.lastSelectionName, Plots.selectionDictionary["firstWord"]));
            Assert.Equal((long)choice, Lua("return Manager('PlotManager').selectionDictionary['firstWord']"));
            Assert.Null(answer);
            Click("Btn_Skip");
            GameLoop.RunFor(1);
            Assert.Equal(choice, answer);
            Assert.False(IsOpen(Paragraph.UI_DIALOG_PATH));
        }
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("Panels():Open(nil)")]
    [InlineData("PlayStory(20700001, function() end) Panels():Open(nil)")]
    public void Who_starts_a_story_hears_of_its_end_when_something_else_takes_its_place(string other)
    {
        Lua("PlayerData.Enter('Hazel')");
        var ends = 0;
        ((Paragraph)CBus.Instance.GetFactory("ParagraphFactory")!.Produce(Arrival)!).OnApply(null, null, (_, _) => ends++, null, null);
        GameLoop.RunFor(1);
        Assert.Equal(0, ends);
        Lua(other);
        GameLoop.RunFor(1);
        Assert.Equal((1, false), (ends, IsOpen(Paragraph.UI_DIALOG_PATH)));
        AssertNothingFailed();
    }

    [Fact]
    public void A_story_waits_for_its_stage_and_goes_on_by_itself()
    {
        ((Paragraph)CBus.Instance.GetFactory("ParagraphFactory")!.Produce(Arrival)!).OnApply(null, null, null, null, null);
        GameLoop.RunFor(1);
        var dialog = Panels.GetPanel(Paragraph.UI_DIALOG_PATH)!.Owner;
        var (stage, words) = (dialog.Find("Group_Stage/Group_View")!, dialog.Find("Group_Speech/Txt_Words")!.Get<Label>()!);
        for (var clicks = 0; stage.LocalPosition == Vector3.Zero; clicks++)
        {
            Assert.True(clicks < 40, "Nothing trembles.");
            Click("Btn_Next");
        }
        Assert.StartsWith("I fixed", words.Text);
        GameLoop.RunFor(3);
        Assert.StartsWith("Don", words.Text);
        Assert.Equal(1.1f, stage.LocalScale.x, 3);
        AssertNothingFailed();
    }

    /// <summary>Plays steps that are written here, as the content's records would be read.</summary>
    private static SceneObject Play(params string[] steps)
    {
        ((Paragraph)CBus.Instance.GetFactory("ParagraphFactory")!.Produce(Arrival)!).OnApply(null, null, null, null, null);
        GameLoop.RunFor(0.5f);
        Lua($$"""
            isOver = nil
            local steps = require 'UIDialog/StorySteps'
            steps.Begin(require 'UIDialog/UIDialogView', function() return { {{string.Join(", ", steps)}} }, { nextParagraph = 0 } end, function() isOver = true end)
            steps.Play(0)
            """);
        return Panels.GetPanel(Paragraph.UI_DIALOG_PATH)!.Owner;
    }

    private static bool IsOver => Lua("return isOver") is true;

    private static string Line(string text) => $"{{ mod = '文本剧情', keepTime = 0, contextList = {{ {{ speakerName = '', content = '{text}', faceID = -1 }} }} }}";

    private static string Comes(string who, int from, int to) =>
        $"{{ mod = '角色动画', unitViewID = FindRecord('UnitViewFactory', '{who}'), fromIndex = {from}, toIndex = {to}, fromOffsetX = 0, fromOffsetY = 0, toOffsetX = 0, toOffsetY = 0, scaleX = 1, scaleY = 1, duration = 1, ease = 'Linear', exchangeEffect = 'Null', colorStr = '#FFFFFF', aniName = '', isLoop = true, isWaitFinish = true }}";

    private static string Goes(int from, int to) =>
        $"{{ mod = '立绘移动', portraitIndex = {from}, targetPortraitIndex = {to}, offsetX = 0, offsetY = 0, duration = 1, ease = 'Linear', isWaitFinish = true }}";

    private static float[] Standing(SceneObject dialog) =>
        [.. dialog.Find("Group_Stage/Group_View/Group_People")!.Children.Where(child => child.Active).Select(child => child.LocalPosition.x).Order()];

    [Fact]
    public void Every_kind_of_step_is_played() =>
        Assert.All(CBus.Instance.GetFactory("PlotFactory")!.ModNames, kind => Assert.NotNull(Lua($"return require('UIDialog/StorySteps').Kinds['{kind}']")));

    [Fact]
    public void People_come_change_places_and_leave()
    {
        var dialog = Play(Comes("芮恩", 0, 1), Comes("塔姆", 6, 5), Line("a"), Goes(1, 5), Line("b"), Goes(5, 6), Line("c"));
        GameLoop.RunFor(0.5f);
        Assert.InRange(Assert.Single(Standing(dialog)), -1280, -560);
        GameLoop.RunFor(2);
        Assert.Equal([-560f, 560f], Standing(dialog));
        Click("Btn_Next");
        Click("Btn_Next");
        // Each place holds one person; the later one keeps it.
        GameLoop.RunFor(1.5f);
        Assert.Equal([560f], Standing(dialog));
        Click("Btn_Next");
        Click("Btn_Next");
        GameLoop.RunFor(1.5f);
        Assert.Empty(Standing(dialog));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("Travel('Main', 'Viaduct', 'Saltlamp')")]
    [InlineData("Home.Enter()")]
    [InlineData("Battles.Start(20100001)")]
    public void Nobody_is_seen_behind_his_own_figure(string place)
    {
        Lua($"PlayerData.Enter('') {Experienced}{place}");
        GameLoop.RunFor(6);
        var small = World.Find("塔姆");
        Assert.NotNull(small);
        Play(Comes("塔姆", 6, 5), Line("a"));
        GameLoop.RunFor(0.5f);
        Assert.True(World.Find("塔姆") is not { } shown || CanvasGroup.HasFadedOut(shown));
        Panels.GetPanel(Paragraph.UI_DIALOG_PATH)!.CloseUI();
        GameLoop.RunFor(0.5f);
        Assert.Same(small, World.Find("塔姆"));
        Assert.False(CanvasGroup.HasFadedOut(small));
        AssertNothingFailed();
    }

    [Fact]
    public void Somebody_who_has_just_arrived_takes_the_pose_of_his_first_line()
    {
        var dialog = Play(Comes("芮恩", 0, 1), "{ mod = '文本剧情', keepTime = 0, contextList = { { speakerName = '', content = 'a', faceID = FindRecord('PlotFactory', '头像/芮恩/挥手') } } }");
        GameLoop.RunFor(1);
        Assert.Equal("wave", Assert.Single(dialog.GetAllBelow<SkeletonGraphic>(), static figure => figure.Owner.Name == "Skel_Figure").Skeleton!.Animation!.Name);
    }

    [Fact]
    public void A_portrait_that_came_without_a_face_makes_one_when_it_speaks()
    {
        var dialog = Play("GetCA(FindRecord('PlotFactory', '初到盐灯/猫来了'))", "{ mod = '文本剧情', keepTime = 0, contextList = { { speakerName = '', content = 'a', faceID = FindRecord('PlotFactory', '头像/猫/不以为然') } } }");
        GameLoop.RunFor(1);
        Assert.Single(dialog.GetAllBelow<UIImg>(), static picture => picture.Owner.Name == "Img_Face");
        AssertNothingFailed();
    }

    [Fact]
    public void The_name_stands_below_the_speaker()
    {
        var dialog = Play("{ mod = '文本剧情', keepTime = 0, contextList = { { speakerName = 'Wren', content = 'a', faceID = 20600001 } } }", Goes(1, 2), Line("b"), Goes(2, 4), Line("c"));
        var name = dialog.Find("Group_Speech/Group_Name")!.Rect!;
        foreach (var place in new[] { -280f, 280 })
        {
            Click("Btn_Next");
            Click("Btn_Next");
            GameLoop.RunFor(1.5f);
            Assert.Equal((place, place), (Assert.Single(Standing(dialog)), MathF.Round(name.AnchoredPosition.x)));
        }
        AssertNothingFailed();
    }

    [Fact]
    public void A_film_is_waited_for_or_goes_on_behind_the_words_and_may_be_skipped_alone()
    {
        const string film = "mod = '视屏播放', path = 'video/departure', isPauseBGM = true, isSkip = true, isOnlySkipVideo = true";
        Play($"{{ {film}, isWaitFinish = true }}");
        GameLoop.RunFor(2);
        Assert.False(IsOver);
        GameLoop.RunFor(3);
        Assert.True(IsOver);

        var skip = Play($"{{ {film}, isWaitFinish = true }}", Line("a"), Line("b")).Find("Btn_Skip")!;
        GameLoop.RunFor(1);
        Hand.Click(skip);
        GameLoop.RunFor(1);
        // It turns the page now.
        Hand.Tap(Key.Return);
        GameLoop.RunFor(0.1f);
        Assert.False(IsOver);

        var picture = Play($"{{ {film}, isLoop = true, isWaitFinish = false }}", Line("a"), "{ mod = '关闭视屏' }", Line("b")).Find("Video_Film")!;
        GameLoop.RunFor(5);
        Assert.True(picture.Active);
        Click("Btn_Next");
        Click("Btn_Next");
        Assert.False(picture.Active);
        Click("Btn_Skip");
        Assert.True(IsOver);
        AssertNothingFailed();
    }

    [Fact]
    public void A_staged_scene_plays_wherever_a_story_is_told_and_may_be_skipped_alone()
    {
        var dialog = Play("{ mod = '播放TimeLine', TimeLine = 83400001, isSkip = true, isOnlySkipTimeLine = true }", Line("a"));
        GameLoop.RunFor(1);
        Assert.True(Partner.Manager<TimelineManager>().GetTimeLineByPath("Station/Snowman")?.isRunning);
        Click("Btn_Skip");
        Assert.Equal("a", dialog.Find("Group_Speech/Txt_Words")!.Get<Label>()!.Text);

        // Another story may take the place of this one.
        Play("{ mod = '播放TimeLine', TimeLine = 83400001, isSkip = true, isOnlySkipTimeLine = true }");
        Lua($"PlayStory({Arrival}, function() end)");
        Assert.Null(Partner.Manager<TimelineManager>().GetTimeLineByPath("Station/Snowman"));
        AssertNothingFailed();
    }

    [Fact]
    public void A_step_that_names_no_staged_scene_is_passed_over()
    {
        Play("{ mod = '播放TimeLine', TimeLine = -1 }");
        Assert.True(IsOver);
        AssertNothingFailed();
    }

    [Fact]
    public void A_step_hides_and_shows_a_panel_only_while_that_is_open()
    {
        foreach (var isOpen in new[] { false, true })
        {
            Panels.Open("UI/Bag/Bag");
            if (!isOpen)
                Panels.ClosePanel(true, "UI/Bag/Bag");
            Play("{ mod = '设置UI', path = 'UI/Bag/Bag', isActive = false }", "{ mod = '设置UI', path = 'UI/Bag/Bag', isActive = true }", Line("a"));
            Assert.Equal(isOpen, IsOpen("UI/Bag/Bag"));
        }
    }

    [Fact]
    public void An_answer_and_the_players_coat_are_kept()
    {
        var dialog = Play("{ mod = '性别选择', boyText = 'a', girlText = 'b', selectedBoyPath = '', unselectedBoyPath = '', selectedGirlPath = '', unselectedGirlPath = '' }",
            "{ mod = '文本剧情', textType = 'WomanText', keepTime = 0, contextList = { { speakerName = '', content = 'a', faceID = -1 } } }", Line("b"));
        Click("Btn_Next");
        Assert.True(dialog.Find("Group_Gender")!.Active);
        Click("Group_Gender/Btn_Boy");
        GameLoop.RunFor(1);
        Assert.Equal((true, false), (Lua("return PlayerData.IsMale()"), dialog.Find("Group_Gender")!.Active));
        Click("Btn_Next");
        Assert.Equal("b", dialog.Find("Group_Speech/Txt_Words")!.Get<Label>()!.Text);
        AssertNothingFailed();
    }

    private static string Question(string answer) =>
        $"{{ mod = '复选框', name = '', text_1 = '{answer}', text_2 = '', text_3 = '', girlText_1 = '', girlText_2 = '', girlText_3 = '', paragraph_1 = 0, plotList_1 = {{}} }}";

    [Fact]
    public void Whoever_skips_a_movement_does_not_hear_the_line_before_it_again()
    {
        const string greeting = "{ mod = '文本剧情', keepTime = 0, isReplaceName = true, replaceType = '[$you]', contextList = { { speakerName = '[$you]', content = 'Hi [$you]', faceID = -1 } } }";
        var words = Play(greeting, Comes("芮恩", 0, 1), Question("a")).Find("Group_Speech/Txt_Words")!.Get<Label>()!;
        Click("Btn_Next");
        var heard = words.Text;
        Click("Btn_Next");
        Click("Btn_Skip");
        Assert.Equal(heard, words.Text);
        Assert.StartsWith("Hi ", heard);
        Assert.DoesNotContain("you", heard + words.Owner.Parent!.Find("Group_Name/Txt_Name")!.Get<Label>()!.Text);
        AssertNothingFailed();
    }

    [Fact]
    public void A_part_that_cannot_be_skipped_is_told_after_one_that_was()
    {
        ((ParagraphCA)CBus.Instance.GetCA(Arrival + 3)!).isBanSkip = true;
        ((Paragraph)CBus.Instance.GetFactory("ParagraphFactory")!.Produce(Arrival)!).OnApply(null, null, null, null, null);
        GameLoop.RunFor(1);
        Click("Btn_Skip");
        Click("Group_Answers/Btn_1");
        Click("Btn_Skip");
        GameLoop.RunFor(1);
        Assert.Equal((true, false), (IsOpen(Paragraph.UI_DIALOG_PATH), Panels.GetPanel(Paragraph.UI_DIALOG_PATH)!.Owner.Find("Btn_Skip")!.Active));
    }

    [Fact]
    public void A_skipped_tremor_leaves_the_view_where_the_next_steps_turn_it()
    {
        var view = Play("{ mod = '震动', isView = true, x = 0, y = 22, vibrato = 14, duration = 1, ease = 'Linear', isWaitFinish = true }",
            "{ mod = '聚焦', index = 5, zoomRate = 1.1, offsetX = 0, offsetY = 0, duration = 0.5, ease = 'Linear' }", Question("a")).Find("Group_Stage/Group_View")!;
        Click("Btn_Skip");
        GameLoop.RunFor(2);
        Assert.Equal(-96, view.LocalPosition.x, 0.1f);

        // An upright window shows everybody, however the story has begun.
        foreach (var (width, x) in new[] { (900, 0), (1920, -96) })
        {
            Screen.WindowIs(width, 1400);
            GameLoop.RunFor(1);
            Assert.Equal(x, view.LocalPosition.x, 0.1f);
        }
    }

    [Fact]
    public void Clicks_that_were_meant_for_the_screen_before_turn_no_page()
    {
        // The second time, the first story is still fading out.
        for (var time = 0; time < 2; time++)
        {
            var words = Play(Line("a"), Line("b")).Find("Group_Speech/Txt_Words")!.Get<Label>()!;
            for (var clicks = 0; clicks < 3; clicks++)
                Hand.Click(960, 540);
            Assert.Equal(("a", false), (words.Text, IsOver));
            GameLoop.RunFor(0.5f);
            Hand.Click(960, 540);
            GameLoop.RunFor(0.5f);
            Assert.Equal("b", words.Text);
            Hand.Click(960, 540);
            Assert.True(IsOver);
            Lua("Panels():ClosePanel(false, 'UI/Dialog/Dialog')");
            GameLoop.RunFor(0.05f);
        }
    }

    [Fact]
    public void A_question_without_answers_is_passed_over()
    {
        var dialog = Play(Question(""), Line("b"));
        GameLoop.RunFor(0.5f);
        Assert.Equal(("b", false), (dialog.Find("Group_Speech/Txt_Words")!.Get<Label>()!.Text, dialog.Find("Group_Answers")!.Active));
        AssertNothingFailed();
    }

    [Fact]
    public void A_story_is_the_present_one_while_it_is_read()
    {
        Lua("""
            local get = GetCA
            function GetCA(id, factory)
              if factory == 'ParagraphFactory' then Reading = Manager('PlotManager').currentParagraph.ca.id end
              return get(id, factory)
            end
            """);
        foreach (var id in new[] { Arrival, Arrival + 1 })
        {
            ((Paragraph)CBus.Instance.GetFactory("ParagraphFactory")!.Produce(id)!).OnApply(null, null, null, null, null);
            Assert.Equal(id, Convert.ToInt32(Lua("return Reading")));
            Assert.Equal(id, ((PlotCheckBoxCA)Read("[剧本]\n--初到盐灯/怎么办\nparagraph_1 = this\n[/剧本]").Single()).paragraph_1.id);
        }
    }

    [Fact]
    public void A_newcomer_is_led_to_the_first_battle_once()
    {
        Lua("PlayerData.Enter('Hazel Quay')");
        Panels.HomePage = "UI/MainUI/MainUI";
        Assert.Equal(1, Partner.Manager<GuideManager>().GetCurrentClientGuideNO());
        Panels.Open("UI/MainUI/MainUI");
        GameLoop.RunFor(1);
        Assert.True(IsOpen(Paragraph.UI_DIALOG_PATH));
        // A player who leaves now is told the story again.
        Assert.Null(Lua("return PlayerData.ServerData.guide"));
        Click("Btn_Skip");
        Click("Group_Answers/Btn_1");
        Click("Btn_Skip");
        GameLoop.RunFor(1);
        Assert.True(IsOpen("UI/Guidance/Hint"));
        Assert.Null(Lua("return PlayerData.ServerData.guide"));

        // The hint waits below other panels until the player has read it.
        var words = Panels.GetPanel("UI/Guidance/Hint")!.Owner.Find("Group_Words")!;
        Assert.True(words.Active);
        foreach (var panel in new[] { "UI/Settings/Settings", "UI/Bag/Bag" })
        {
            Panels.Open(panel);
            GameLoop.RunFor(20);
            Assert.False(words.Active);
            Panels.ClosePanel(true, panel);
            GameLoop.RunFor(1);
            Assert.True(words.Active && words.GetAbove<LuaBehaviour>()!.CurrOrder > Panels.GetPanel("UI/MainUI/MainUI")!.CurrOrder);
        }
        // It doesn't point at a button that can't be pressed.
        var fight = Panels.GetPanel("UI/MainUI/MainUI")!.Owner.Find("Btn_Battle")!.Get<Control>()!;
        foreach (var isUsable in new[] { false, true })
        {
            fight.Interactable = isUsable;
            GameLoop.RunFor(1);
            Assert.Equal(isUsable, words.Active);
        }
        // It follows the language.
        Panels.Open("UI/Settings/Settings");
        Lua("Manager('LanguageManager'):ChangeLanguage('zh')");
        Panels.ClosePanel(true, "UI/Settings/Settings");
        GameLoop.RunFor(1);
        words = Panels.GetPanel("UI/Guidance/Hint")!.Owner.Find("Group_Words")!;
        Assert.True(words.Active);
        Assert.StartsWith("灰蛾", words.Find("Txt_Words")!.Get<Label>()!.Text);
        Hand.Click(words);
        GameLoop.RunFor(1);
        Assert.False(IsOpen("UI/Guidance/Hint"));
        Assert.Equal(1L, Convert.ToInt64(Lua("return PlayerData.ServerData.guide")));

        // The next lesson waits for the first victory, and remembers the answer.
        Lua("PlayerData.Enter('Hazel Quay')");
        Assert.Equal((2, 1), (Partner.Manager<GuideManager>().GetCurrentClientGuideNO(), Plots.selectionDictionary["firstWord"]));
        Panels.Open("UI/MainUI/MainUI");
        GameLoop.RunFor(1);
        Assert.False(IsOpen(Paragraph.UI_DIALOG_PATH));
        Lua("PlayerData.ServerData.won = { ['20100001'] = 'won' }");
        Panels.Open("UI/MainUI/MainUI");
        GameLoop.RunFor(1);
        Assert.True(IsOpen(Paragraph.UI_DIALOG_PATH));
        AssertNothingFailed();
    }

    [Fact]
    public void A_player_who_clicks_through_the_words_gives_no_answer()
    {
        Lua("PlayerData.Enter('Hazel Quay')");
        Panels.Open("UI/MainUI/MainUI");
        GameLoop.RunFor(1);
        var answers = Panels.GetPanel(Paragraph.UI_DIALOG_PATH)!.Owner.Find("Group_Answers")!;
        void ClickAway()
        {
            Hand.Click(answers.Find("Btn_1")!);
            GameLoop.RunFor(0.1f);
        }
        for (var clicks = 0; clicks < 200 && !answers.Active; clicks++)
            ClickAway();
        for (var more = 0; more < 3; more++)
            ClickAway();
        Assert.True(answers.Active);
        GameLoop.RunFor(1);
        ClickAway();
        Assert.False(answers.Active);
        AssertNothingFailed();
    }

    [Fact]
    public void A_lesson_whose_panel_has_gone_behind_the_loading_screen_waits_for_it()
    {
        Lua("PlayerData.Enter('Hazel Quay')");
        var loading = Partner.Manager<LoadingManager>();
        loading.OpenLoading();
        Panels.Open("UI/MainUI/MainUI");
        Lua("Panels():GetPanel('UI/MainUI/MainUI').Owner:SetActive(false)");
        loading.CloseLoading();
        GameLoop.RunFor(1);
        Assert.False(IsOpen(Paragraph.UI_DIALOG_PATH));
        Panels.Open("UI/MainUI/MainUI");
        GameLoop.RunFor(1);
        Assert.True(IsOpen(Paragraph.UI_DIALOG_PATH));

        // The next lesson begins when the loading screen has closed, if its panel is still open.
        Click("Btn_Skip");
        Click("Group_Answers/Btn_1");
        Click("Btn_Skip");
        GameLoop.RunFor(1);
        Panels.Open("UI/Bag/Bag");
        GameLoop.RunFor(1);
        Lua("PlayerData.ServerData.won = { ['20100001'] = 'won' }");
        loading.OpenLoading();
        Panels.Open("UI/MainUI/MainUI");
        Assert.False(IsOpen(Paragraph.UI_DIALOG_PATH));
        loading.CloseLoading();
        GameLoop.RunFor(1);
        Assert.True(IsOpen(Paragraph.UI_DIALOG_PATH));
        AssertNothingFailed();
    }

    [Fact]
    public void A_lesson_that_the_last_one_has_selected_is_not_skipped()
    {
        Lua("PlayerData.Enter('Hazel Quay')");
        var (guides, lua) = (Partner.Manager<GuideManager>(), Partner.Manager<LuaManager>());
        var last = ((GuideCA)CBus.Instance.GetCA(20900001)!).orderList[^1].orderId.id;
        var isDone = false;
        lua.IsOrderFinish = () => isDone;
        lua.GetJumpToOrderId = static () => -1;
        lua.ExcuteGuideOrder = step =>
        {
            if (step != last)
                return;
            guides.SetGuideNO(1);
            guides.SetGuideNO(2);
            guides.ExcuteNextGuide();
        };
        Panels.Open("UI/MainUI/MainUI");
        isDone = true;
        GameLoop.RunFor(0.1f);
        Assert.Equal(2, guides.GetCurrentClientGuideNO());
    }

    [Theory]
    [InlineData("看看乘员", "'UI/MainUI/MainUI'", "Btn_Battle", 900, 1400)]
    [InlineData("怎么长本事", "'UI/CrewMember/CrewMember', FindRecord('UnitFactory', '芮恩') .. 'Cards'", "Group_Page/Group_Tabs/Btn_Cards", 1920, 1080)]
    public void A_hint_leaves_the_buttons_beside_its_own_uncovered(string hint, string panel, string neighbour, int width, int height)
    {
        Screen.WindowIs(width, height);
        Lua($"PlayerData.Enter('') Panels():Open({panel})");
        var words = ShowHint(hint);
        Assert.True(words.Active);
        Hand.MoveTo(Panels.GetPanel(panel.Split('\'')[1])!.Owner.Find(neighbour)!);
        Assert.False(words.Rect!.Local.Contains(words.GetAbove<Canvas>()!.ToLocal(words.Rect, Input.Pointer)!.Value));
    }

    [Fact]
    public void A_hint_covers_no_face_in_a_narrow_window()
    {
        Screen.WindowIs(1024, 768);
        Lua("PlayerData.Enter('') Panels():Open('UI/MainUI/MainUI')");
        var words = ShowHint(FirstFight);
        var figure = Panels.GetPanel("UI/MainUI/MainUI")!.Owner.Find("Group_Platform/Btn_Wren")!;
        var canvas = words.GetAbove<Canvas>()!;
        var beside = canvas.ToScreen(new Vector3(figure.Position.x + figure.Rect!.Size.x / 2 * figure.LossyScale.x, words.Position.y, words.Position.z));
        Assert.False(words.Rect!.Local.Contains(canvas.ToLocal(words.Rect, new(beside.x, beside.y))!.Value));
    }

    [Fact]
    public void A_hint_waits_while_its_button_is_hidden()
    {
        Lua("PlayerData.Enter('') Panels():Open('UI/MainUI/MainUI')");
        var screen = Panels.GetPanel("UI/MainUI/MainUI")!.Owner;
        screen.SetActive(false);
        var words = ShowHint(FirstFight);
        Assert.False(words.Active);
        screen.SetActive(true);
        GameLoop.RunFor(0.5f);
        Assert.True(words.Active);
    }

    [Theory]
    [InlineData(0.12f)]
    [InlineData(0.3f)]
    [InlineData(0.46f)]
    public void A_quick_reader_presses_nothing_behind_the_last_line(float pace)
    {
        Panels.HomePage = "UI/MainUI/MainUI";
        Lua("PlayerData.Enter('') Panels():GoHome()");
        GameLoop.RunFor(1);
        Hand.MoveTo(Panels.GetPanel("UI/MainUI/MainUI")!.Owner.Find("Btn_Bag")!);
        Lua("PlayStory(FindRecord('ParagraphFactory', '归途/高架桥/之前'), function() isOver = true end)");
        for (var press = 0; press < 200 && Lua("return isOver") is null; press++)
            Press();
        // Until the player sees that the story is over
        for (var time = pace; time < 0.7f; time += pace)
            Press();
        GameLoop.RunFor(0.4f);
        Assert.False(Panels.IsPanelOpened("UI/Bag/Bag"));
        Press();
        GameLoop.RunFor(0.4f);
        Assert.True(Panels.IsPanelOpened("UI/Bag/Bag"));

        void Press()
        {
            GameLoop.RunFor(pace);
            Hand.Click();
        }
    }

    [Fact]
    public void A_hint_after_a_story_is_not_pressed_away_unread()
    {
        Panels.HomePage = "UI/MainUI/MainUI";
        Lua("PlayerData.Enter('') Panels():GoHome()");
        Hand.MoveTo(ShowHint(FirstFight));
        Hand.Click();
        GameLoop.RunFor(0.5f);
        Lua($"PlayStory(FindRecord('ParagraphFactory', '归途/高架桥/之前'), function() Panels():Open('UI/Guidance/Hint', tostring(FindRecord('GuideOrderFactory', '{FirstFight}'))) end)");
        GameLoop.RunFor(0.5f);
        for (var press = 0; press < 60 && !IsOpen("UI/Guidance/Hint"); press++)
            Press();
        Press();
        Assert.True(IsOpen("UI/Guidance/Hint"));
        Press();
        Assert.False(IsOpen("UI/Guidance/Hint"));

        static void Press()
        {
            Hand.Click();
            GameLoop.RunFor(0.5f);
        }
    }

    [Fact]
    public void A_panels_own_lesson_comes_once_in_a_life()
    {
        // It may name several panels.
        Partner.Factory<GuideFactory>().GetCA<GuideCA>("怎么长本事")!.triggerPanelName = "UI/Bag/Bag#UI/CrewMember/CrewMember";
        void Look()
        {
            Panels.Open("UI/CrewMember/CrewMember", Lua("return FindRecord('UnitFactory', '芮恩')")!.ToString() + "Cards");
            GameLoop.RunFor(0.5f);
        }
        Lua("PlayerData.Enter('Hazel Quay') PlayerData.SetGuide(3)");
        Lua("PlayerData.Enter('Hazel Quay') PlayerData.ServerData.won = { ['20100001'] = 'won' }");
        Look();
        Assert.True(IsOpen("UI/Guidance/Hint"));
        Lua("Panels():GoHome()");
        GameLoop.RunFor(0.5f);
        Look();
        Assert.False(IsOpen("UI/Guidance/Hint"));
        // Nor at the next visit
        Lua("Panels():GoHome() PlayerData.Enter('Hazel Quay')");
        Look();
        Assert.False(IsOpen("UI/Guidance/Hint"));
        AssertNothingFailed();
    }

    /// <summary>Opens a hint above the present screen, and returns its words.</summary>
    private static SceneObject ShowHint(string name)
    {
        GameLoop.RunFor(0.5f);
        Lua($"Panels():Open('UI/Guidance/Hint', tostring(FindRecord('GuideOrderFactory', '{name}')))");
        GameLoop.RunFor(0.5f);
        return Panels.GetPanel("UI/Guidance/Hint")!.Owner.Find("Group_Words")!;
    }

    private static bool IsOpen(string panel) => Panels.GetPanel(panel) is { Owner.Active: true };

    private static void Click(string button)
    {
        Panels.GetPanel(Paragraph.UI_DIALOG_PATH)!.Owner.Find(button)!.Get<UIBtn>()!.BtnClick();
        GameLoop.RunFor(0.1f);
    }

    [Fact]
    public void Writers_choose_among_the_animations_of_the_figure()
    {
        string[] Offered(string view)
        {
            var row = new System.Xml.XmlDocument();
            row.LoadXml($"<item><unitViewID>{view}</unitViewID></item>");
            return PlotFactory.EnumCallBack(row.DocumentElement!);
        }
        Assert.Contains("talk", Offered(Lua("return FindRecord('UnitViewFactory', '芮恩')")!.ToString()!));
        Assert.Empty(Offered("1"));
        Assert.Empty(Offered(""));
    }

    [Theory]
    [InlineData(Key.Return)]
    [InlineData(Key.Space)]
    public void A_key_turns_the_page(Key key)
    {
        Lua("PlayerData.Enter('') PlayStory(FindRecord('ParagraphFactory', '归途/高架桥/之前'), function() end)");
        GameLoop.RunFor(8);
        var words = Panels.GetPanel(Paragraph.UI_DIALOG_PATH)!.Owner.Find("Group_Speech/Txt_Words")!.Get<Label>()!;
        var first = words.Text;
        Hand.Tap(key);
        GameLoop.RunFor(8);
        Assert.NotEqual(first, words.Text);
        AssertNothingFailed();
    }

    [Fact]
    public void A_paragraph_plays_by_itself_beside_the_names_of_its_steps()
    {
        Lua("PlotId = FindRecord('ParagraphFactory', '初到盐灯') CS.CBus.Instance:ChangeScene('Plot')");
        GameLoop.RunFor(2);
        Assert.True(Panels.IsPanelOpened(Paragraph.UI_DIALOG_PATH));
        var scene = World.FindFirst<PlotScene>()!;
        scene.ClickNext();
        Assert.Equal("初到盐灯/天黑", scene._text!.Text);
        AssertNothingFailed();
    }
}
