namespace Game.Tests.tools;

/// <summary>Panels that describe their content anew in each frame.</summary>
public sealed class GuiTests : GameTest
{
    private readonly Panel panel;

    public GuiTests()
    {
        ComponentTypes.Register(typeof(Entrance).Assembly);
        var canvas = new SceneObject("Canvas");
        canvas.Add<Canvas>();
        panel = canvas.Add<Panel>();
    }

    private sealed class Panel : GuiPanel
    {
        public Action Draw = static () => { };

        protected override void OnGui() => Draw();
    }

    private SceneObject[] Show(Action draw)
    {
        panel.Draw = draw;
        GameLoop.RunFor(0.04);
        return [.. panel.Owner.Children];
    }

    private static Vector2 Corner(SceneObject thing)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        thing.Rect!.WorldCorners(corners);
        return new(MathF.Round(corners[1].x), MathF.Round(Screen.DesignHeight - corners[1].y));
    }

    [Fact]
    public void Each_call_tells_what_was_done_since_the_last_one()
    {
        var (clicks, text, isOn) = (0, "tin", false);
        var things = Show(() =>
        {
            clicks += Gui.Button("Whistle") ? 1 : 0;
            text = Gui.TextField(text);
            isOn = Gui.Toggle(isOn, "Loud");
        });
        things[0].Get<Button>()!.Click();
        things[1].Get<InputField>()!.Text = "brass";
        things[2].Get<Button>()!.Click();
        GameLoop.RunFor(0.1);
        Assert.Equal((1, "brass", true), (clicks, text, isOn));
        text = "silver";
        GameLoop.RunFor(0.1);
        Assert.Equal("silver", things[1].Get<InputField>()!.Text);
        Assert.Equal(["Label"], Show(static () => Gui.Label("Quiet")).Select(thing => thing.Name));
    }

    [Fact]
    public void Groups_lay_out_what_is_in_them()
    {
        var things = Show(static () =>
        {
            using (new AutoBeginArea(new Rect(100, 200, 600, 400)))
            {
                using (new AutoBeginHorizontal())
                {
                    Gui.Button("One", GuiOption.Width(200), GuiOption.Height(60));
                    Gui.Button("Two", GuiOption.Width(200), GuiOption.Height(60));
                }
                Gui.Button("Three");
            }
        });
        var (row, three) = (things[0].Children[0], things[0].Children[1]);
        Assert.Equal([new(104, 204), new(312, 204), new(104, 272)], new[] { row.Children[0], row.Children[1], three }.Select(Corner));
    }

    [Fact]
    public void What_lies_in_a_zoomed_group_keeps_to_its_part_of_the_panel()
    {
        var group = Show(static () =>
        {
            using (new AutoBeginZoomGroup(new Rect(100, 100, 400, 300), 2))
            {
                Gui.Label(new Rect(0, 0, 50, 20), "Near");
                Gui.Label(new Rect(50, 20, 50, 20), "Far");
            }
            Gui.Label(new Rect(10, 10, 50, 20), "Beside");
        })[0];
        Assert.Equal((new Vector3(2, 2, 1), new(100, 100)), (group.LocalScale, Corner(group)));
        Assert.Equal(new Vector2(200, 140), Corner(group.Children[1]));
        Assert.Equal(new Vector2(10, 10), Corner(panel.Owner.Children[1]));
    }

    [Fact]
    public void Settings_come_back_at_the_end_of_their_scope()
    {
        Show(static () =>
        {
            using (new AutoChangeColor(Color.FromBits(0xff0000ff)))
                Gui.Color = Color.Clear;
            Assert.Equal(Color.White, Gui.Color);
            var size = Gui.Skin.Button.FontSize;
            using (new AutoFontSize(30.7f))
                Assert.Equal((30, 30, 30), (Gui.Skin.Label.FontSize, Gui.Skin.Button.FontSize, Gui.Skin.Toggle.FontSize));
            Assert.Equal(size, Gui.Skin.Button.FontSize);
            var (style, padding) = (new GuiStyle("Plate"), new GuiOffset(1, 2, 3, 4));
            style.Padding = padding;
            using (new AutoStyleMargin(style, new(9, 9, 9, 9)))
                style.Margin = default;
            Assert.Equal((new(9, 9, 9, 9), padding), (style.Margin, style.Padding));
        });
        Assert.DoesNotContain(Logged, line => line.StartsWith("Exception"));
    }

    [Fact]
    public void A_scroll_view_stays_where_a_hand_has_moved_it()
    {
        var place = Vector2.Zero;
        var view = Show(() =>
        {
            using var scroll = new AutoBeginScrollView(place, GuiOption.Height(100));
            place = scroll.Scroll;
            for (var line = 0; line < 20; line++)
                Gui.Label($"Line {line}");
        })[0];
        view.Get<ScrollView>()!.Content!.AnchoredPosition = new(0, 70);
        GameLoop.RunFor(0.1);
        Assert.Equal(new Vector2(0, 70), place);
        place = new(0, 30);
        GameLoop.RunFor(0.1);
        Assert.Equal(new Vector2(0, 30), view.Get<ScrollView>()!.Content!.AnchoredPosition);
    }
}
