using Plume;

namespace Game.Tests.ui;

/// <summary>Widgets as templates write them, used by a hand and by scripts.</summary>
public class WidgetTests : ScriptedPanelTest
{
    [Fact]
    public void A_slider_that_is_let_go_falls_to_its_stop()
    {
        var panel = Open("Steam", """
            <Object name="Slider_Steam" rect="center 400 60"><HitArea /><Slider /><UISlider sliderType="Engine" values="0 0.25 0.5 1" scrollTime="0.1" /></Object>
            """, "function Functions.Steam_Slider_Steam_SliderUp() Tell('up') end");
        Hand.Click(960 + 100, 540);
        Frames(12);
        Assert.Equal(("up", 0.5f), (Told(), panel.Owner.GetBelow<Slider>()!.Value));
    }

    [Fact]
    public void Each_link_of_a_text_runs_its_own_action()
    {
        var panel = Open("Rules", "<Object name='Txt_Rules' rect='center 800 40'><HyperlinkText size='30' align='Left' /><UITxt /></Object>", """
            function Behaviour.start()
              words = View.Txt_Rules
              View.Txt_Rules:SetText("<a href=0>Whoever was here before</a>")
              View.Txt_Rules:GetHeight()
              View.Txt_Rules:SetTextCallback("Ask <a href=0>Wren</a> or <a href=1>Tam</a>.", { function() Tell('Wren') end, function() Tell('Tam') end })
            end
            """);
        Frames();
        var text = panel.Owner.GetBelow<HyperlinkText>()!;
        // The letters that a reader sees, without the tags between them.
        foreach (var letter in "kWTo")
        {
            var place = text.Layout.Letters.ToArray().First(shown => shown.Letter.Value == letter);
            Hand.Click(560 + place.X + place.Width / 2, 540);
        }
        Assert.Equal("Wren, Tam", Told());
        Board.Lua.Run("words:SetTextCallback('<a href=0>More</a>', { function() words:SetText('All') words:GetHeight() end })");
        Frames();
        Hand.Click(565, 540);
        Assert.Equal("All", text.Text);
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_list_of_its_own_shape_asks_its_script_whenever_it_moves()
    {
        var panel = Open("Shelf", """
            <Object name="CustomScrollGrid_Things" rect="center 400 1000">
              <UICustomScrollGrid /><ScrollView content="Viewport/Grid" viewport="Viewport" />
              <Object name="Viewport" rect="fill"><HitArea /><Object name="Grid" rect="stretch top 0 0 0 400" pivot="0.5 1"><Object name="Item" repeat="2"><UIGroup /></Object></Object></Object>
            </Object>
            """, """
            local function Things() return View.CustomScrollGrid_Things.grid end
            function Functions.Shelf_CustomScrollGrid_Things_SetGrid() Tell(#Things(), math.floor(Things().self.currentPosXOrY)) end
            function Behaviour.start() Things().self:UpdateGridWidthOrHeight(3000) end
            """);
        Frames();
        var grid = panel.Owner.GetBelow<UICustomScrollGrid>()!;
        Assert.Equal((12, 3000f), (grid.viewportCount, grid.GridRectTransform!.Height));
        grid.scrollRect!.Position = new(0, 0);
        Frames();
        Assert.EndsWith("2 2000", Told());
    }

    [Theory]
    [InlineData("a", 12, 2)]
    [InlineData("ab", 12, 0)]
    [InlineData("a b", 12, 1)]
    [InlineData("五个中文字", 12, 3)]
    [InlineData("a|\\b", 12, 0)]
    [InlineData("她说“好”", 20, 1)]
    [InlineData("六个中文字吧", 18, 0)]
    public void A_name_is_checked_by_its_length_and_its_signs(string name, int longest, int answer)
    {
        var panel = Open("Form", "<Object name='InputField_Name'><InputField /><UIInputField custom='None' /></Object>");
        var field = panel.Owner.GetBelow<UIInputField>()!;
        field.OnValueChange(null);
        field.SetText(name);
        Assert.Equal(answer, field.CheckText(longest));
        Assert.Empty(Logged);
    }

    [Theory]
    [InlineData("Special", 20, "Wren_1 é-中", "Wren_1")]
    [InlineData("CharLimit", 6, "中文字", "中文")]
    public void What_may_be_typed_depends_on_the_field(string kind, int limit, string typed, string taken)
    {
        var panel = Open("Form", $"<Object name='InputField_Name'><InputField /><UIInputField custom='{kind}' /></Object>");
        var field = panel.Owner.GetBelow<UIInputField>()!;
        field.SetCharacterLimit(limit);
        field.FocusInputField();
        Hand.Type(typed);
        Frames();
        Assert.Equal(taken, field.GetText());
    }

    [Fact]
    public void Bars_that_follow_a_sound_stay_where_the_layout_puts_them()
    {
        var panel = Open("Player", """
            <Object name="VisualMusic_Bars" rect="center 300 10"><GridLayout cellSize="10 10" gap="5 0" /><UIVisualMusic /><Object name="Bar" rect="center 10 10" repeat="3"><Image /></Object></Object>
            """);
        Frames(2);
        var bars = panel.Owner.GetBelow<UIVisualMusic>()!.Owner.Children;
        Assert.Equal([15, 15], bars.Zip(bars.Skip(1), (bar, next) => next.LocalPosition.x - bar.LocalPosition.x));
    }

    [Fact]
    public void Pictures_come_by_their_paths_and_go_with_the_panel()
    {
        var panel = Open("Album", """
            <Object name="RawImg_Land"><RawImage /><UIRawImg resPath="scene/harbour_lit_far" isTexture="false" /></Object>
            <Object name="Sprite_Lamp"><SpriteRenderer /><UISprite resPath="icons/lamp" /></Object>
            <Object name="Sound_Bell"><UISound resPath="sound/effects/click_1" /></Object>
            """);
        panel.LoadDefaultRes();
        var (land, lamp, sound) = (panel.Owner.GetBelow<RawImage>()!, panel.Owner.GetBelow<SpriteRenderer>()!, panel.Owner.GetBelow<UISound>()!);
        Assert.Equal((true, true, 1), (Alive(land.Texture), lamp.Sprite is { IsUsable: true }, sound.Owner.ChildCount));
        panel.ReleaseRes();
        Frames();
        Assert.Equal((null, null, 0), (land.Texture, lamp.Sprite, sound.Owner.ChildCount));
        sound.Play();
    }

    [Theory]
    [InlineData("一二三四五六七八九十。后", "一二三四五六七八九|十。后")]
    [InlineData("一二三四五六七八九十”。后", "一二三四五六七八九|十”。后")]
    [InlineData("一二三四五六七八九十_后", "一二三四五六七八九|十_后")]
    [InlineData("一二三四五六七八九十\\n。后", "一二三四五六七八九十|。后")]
    [InlineData("一二三四五六七八九，“十”后", "一二三四五六七八九，|“十”后")]
    public void No_line_begins_with_a_closing_mark(string text, string lines)
    {
        var panel = Open("Page", "<Object name='Txt_Words' rect='center 205 400'><Label size='20' /><UITxt /></Object>");
        var words = panel.Owner.GetBelow<UITxt>()!;
        words.SetText(text);
        var (shown, layout) = (words.Txt!.Text, words.Txt.Layout);
        var starts = layout.Lines.Select(line => line.FirstIndex).Append(shown.Length).ToArray();
        Assert.Equal(lines, string.Join('|', starts.Zip(starts.Skip(1), (start, end) => shown[start..end].Trim('\n'))));
    }

    [Fact]
    public void A_text_is_typed_until_another_one_begins()
    {
        var panel = Open("Page", "<Object name='Txt_Words'><Label /><UITxt /></Object>");
        var (words, done) = (panel.Owner.GetBelow<UITxt>()!, "");
        words.SetTweenContent("never mind", () => done += "first ");
        Frames(2);
        words.SetTweenContent("<b>ab</b>\\nc", () => done += "second", 0.05f);
        Frames(12);
        Assert.Equal("", done);
        Assert.NotEqual("<b>ab</b>\nc", words.Txt!.Text);
        words.CompleteTween();
        Assert.Equal(("second", "<b>ab</b>\nc", 4f), (done, words.Txt.Text, words.GetLength()));
        words.SetTweenContent("never mind", () => done = "third", 0.01f);
        Frames(2);
        words.SetText("now");
        Frames(20);
        Assert.Equal(("third", "now"), (done, words.Txt.Text));
    }

    [Theory]
    [InlineData(2120, 600, 2, 700)]
    [InlineData(1920.05f, 600, 2, 600)]
    [InlineData(2120, -600, 2, -700)]
    [InlineData(2120, 400, 2, 400)]
    [InlineData(2120, -600, 1, 700)]
    [InlineData(2120, 600, -1, -700)]
    [InlineData(820, 510, 2, -40)]
    public void A_widget_keeps_its_distance_to_a_side_of_a_wider_window(float width, float x, int side, float wanted)
    {
        var panel = Open("Wide", $"<Object name='Group_Room' rect='center {width.ToString(System.Globalization.CultureInfo.InvariantCulture)} 1080'><UIGroup /><Object name='Group_Sign' rect='center 10 10'><UIGroup /></Object></Object>");
        var sign = panel.Owner.Find("Group_Room/Group_Sign")!.Get<UIGroup>()!;
        sign.SetLocalPositionX(x, side);
        Assert.Equal(wanted, sign.Owner.LocalPosition.x, 0.01f);
    }

    [Theory]
    [InlineData(0, -1, 0)]
    [InlineData(0, 0, 1)]
    [InlineData(0, 0.6f, 0.8f)]
    public void A_widget_can_be_raised_towards_any_side(float x, float y, float z)
    {
        var hand = new SceneObject("Group_Hand").Add<UIGroup>();
        hand.SetUpDirection(new(x, y, z));
        Assert.Equal(0, Vector3.Distance(new(x, y, z), hand.Owner.Rotation * Vector3.Up), 0.001f);
    }

    [Fact]
    public void What_is_shown_on_top_of_a_widget_is_made_once()
    {
        Stages.PanelBoard.AddTemplate("UI/Stage/Mark", "<Object name='Mark' rect='center 10 10'><Image /><UIImg resPath='icons/star' /></Object>");
        var panel = Open("Map", "<Object name='Group_Stop'><UIGroup /></Object>");
        var stop = panel.Owner.GetBelow<UIGroup>()!;
        stop.SetDynamicSceneObject("UI/Stage/Mark", 10, 20);
        stop.SetDynamicSceneObject("UI/Stage/Mark", 30, 40);
        var mark = Assert.Single(stop.Owner.Children);
        Assert.Equal(new(30, 40), mark.Rect!.AnchoredPosition);
        Assert.True(mark.Get<Image>()!.Sprite is { IsUsable: true });
        stop.ReleaseRes();
        Assert.False(mark.Active);
        stop.SetDynamicSceneObject("UI/Stage/Mark", 0, 0);
        Assert.Equal([mark], stop.Owner.Children.Where(child => child.Active));
        stop.Clear();
        Frames();
        Assert.Empty(stop.Owner.Children);
    }
}
