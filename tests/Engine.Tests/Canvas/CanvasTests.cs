namespace Engine.Tests.Canvas;

public class CanvasTests : EngineTest
{
    private readonly SceneObject _root;
    private readonly List<string> _told = [];

    public CanvasTests()
    {
        Screen.WindowIs(960, 540);
        _root = new SceneObject("Canvas");
        _root.Add<Engine.Canvas>();
    }

    public override void Dispose()
    {
        Screen.WindowIs(Screen.DesignWidth, Screen.DesignHeight);
        base.Dispose();
    }

    private SceneObject Box(string name, float x, float y, float width, float height, SceneObject? parent = null)
    {
        var box = new SceneObject(name, parent ?? _root);
        var rect = box.Add<Image>().Rect;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (default, default, default);
        (rect.SizeDelta, rect.AnchoredPosition) = (new(width, height), new(x, y));
        return box;
    }

    private void Listen(SceneObject thing)
    {
        var trigger = thing.Add<PointerTrigger>();
        foreach (var kind in Enum.GetValues<PointerKind>())
            trigger.Add(kind, _ => _told.Add($"{thing.Name} {kind}"));
    }

    /// <summary>Positions are those of the design; the window is half as large.</summary>
    private string Frame(float x, float y, bool? down = null)
    {
        _told.Clear();
        Hand.MoveTo(x / 2, y / 2, down);
        return string.Join(", ", _told);
    }

    [Fact]
    public void A_canvas_has_the_size_of_the_design_in_any_window()
    {
        Assert.Equal(new(1920, 1080), _root.Rect!.Size);
        Screen.WindowIs(1920, 540);
        GameLoop.Frame(Clock.Step);
        Assert.Equal(new(3840, 1080), _root.Rect.Size);
    }

    [Fact]
    public void A_canvas_that_moves_into_another_at_once_has_its_own_place_there()
    {
        var holder = new SceneObject("holder");
        var inner = new SceneObject("inner", holder).Add<Engine.Canvas>().Owner;
        holder.SetParent(_root, keepWorld: false);
        GameLoop.Frame(Clock.Step);
        Assert.Equal((Vector3.Zero, new Vector2(100, 100)), (inner.LocalPosition, inner.Rect!.Size));
    }

    [Theory]
    [InlineData(960, 540, 1)]
    [InlineData(2560, 1080, 4 / 3f)]
    [InlineData(960, 720, 4 / 3f)]
    public void A_backdrop_covers_windows_of_every_shape(int width, int height, float scale)
    {
        var scene = Box("scene", 0, 0, 1920, 1080);
        scene.Add<Backdrop>();
        Screen.WindowIs(width, height);
        GameLoop.Frame(Clock.Step);
        Assert.Equal(scale, scene.LocalScale.x, 0.001f);
    }

    [Theory]
    [InlineData(0, 0, -960, 720)]
    [InlineData(1, 0.5f, -1600, 720)]
    public void A_backdrop_may_keep_one_side_in_view(float across, float down, float left, float top)
    {
        var scene = Box("scene", 0, 0, 1920, 1080);
        scene.Rect!.AnchorMin = scene.Rect.AnchorMax = scene.Rect.Pivot = new(0.5f, 0.5f);
        scene.Add<Backdrop>().Focus = new(across, down);
        Screen.WindowIs(960, 720);
        GameLoop.Frame(Clock.Step);
        var corner = _root.ToLocalPoint(scene.ToWorldPoint(new(scene.Rect.Local.x, scene.Rect.Local.Top, 0)));
        Assert.Equal((left, top), (corner.x, corner.y));
    }

    [Fact]
    public void A_backdrop_by_height_leaves_the_sides_of_wide_windows_free()
    {
        var people = Box("people", 0, 0, 1920, 1080);
        people.Add<Backdrop>().ByHeight = true;
        Screen.WindowIs(2560, 1080);
        GameLoop.Frame(Clock.Step);
        Assert.Equal(1, people.LocalScale.x, 0.001f);
    }

    [Theory]
    [InlineData(960, 540, 1)]
    [InlineData(2560, 1080, 1)]
    [InlineData(960, 660, 11 / 9f)]
    [InlineData(960, 1920, 1.6f)]
    public void A_screen_grows_in_tall_windows_as_far_as_its_parts_have_room(int width, int height, float scale)
    {
        var screen = Box("screen", 0, 0, 0, 0);
        screen.Rect!.Fill();
        screen.Add<TallFit>().Narrowest = 1200;
        var scene = Box("scene", 0, 0, 1920, 1080, screen);
        scene.Add<Backdrop>();
        Screen.WindowIs(width, height);
        GameLoop.Frame(Clock.Step);
        GameLoop.Frame(Clock.Step);
        Assert.Equal(scale, screen.LocalScale.x, 0.001f);
        // The screen still ends at its canvas, and the scene behind it covers exactly the canvas.
        Assert.Equal(_root.Rect!.Width, screen.Rect.Width * scale, 0.1f);
        Assert.Equal(_root.Rect.Height, screen.Rect.Height * scale, 0.1f);
        Assert.Equal(MathF.Max(_root.Rect.Width / 1920, _root.Rect.Height / 1080), scene.LocalScale.x * scale, 0.001f);
    }

    [Fact]
    public void What_lies_beside_something_moves_below_it_while_the_window_is_upright()
    {
        var screen = Box("screen", 0, 0, 0, 0);
        screen.Rect!.Fill();
        screen.Add<TallFit>().NarrowestUpright = 960;
        var page = Box("page", 40, 0, 500, 800, screen);
        var upright = page.Add<Upright>();
        (upright.Rect, upright.Scale) = ("center bottom 0 40 600 700", 0.5f);
        (float, Vector2, Vector2, float) Seen() => (screen.LocalScale.x, page.Rect!.AnchoredPosition, page.Rect.Size, page.LocalScale.x);
        Screen.WindowIs(1920, 1080);
        GameLoop.Frame(Clock.Step);
        var lying = Seen();
        Screen.WindowIs(960, 1280);
        GameLoop.Frame(Clock.Step);
        GameLoop.Frame(Clock.Step);
        Assert.Equal((2, new(-300, 40), new(600, 700), 0.5f), Seen());
        Screen.WindowIs(1920, 1080);
        GameLoop.Frame(Clock.Step);
        GameLoop.Frame(Clock.Step);
        Assert.Equal(lying, Seen());
    }

    [Theory]
    [InlineData(1920, 1080, 0, 0, 1, 0)]
    [InlineData(2560, 1080, 0, 0, 1, 0)]
    [InlineData(2560, 1080, 1080, 1080, 0.75f, 135)]
    [InlineData(960, 1280, 1080, 0, 0.5f, 0)]
    [InlineData(960, 1280, 1080, 1080, 0.75f, 0)]
    public void People_before_a_backdrop_stay_in_sight_and_on_their_ground(int width, int height, float seen, float upright, float scale, float raised)
    {
        var scene = Box("scene", 0, 0, 1920, 1080);
        scene.Add<Backdrop>();
        var people = Box("people", 0, 0, 1000, 800, scene);
        var inSight = people.Add<InSight>();
        (inSight.Width, inSight.WidthUpright, inSight.Height, inSight.Ground) = (1620, upright, seen, 200);
        float Ground() => scene.ToLocalPoint(people.ToWorldPoint(new(0, people.Rect!.Local.y + 200, 0))).y;
        Screen.WindowIs(1920, 1080);
        GameLoop.Frame(Clock.Step);
        var ground = Ground();
        Screen.WindowIs(width, height);
        GameLoop.Frame(Clock.Step);
        GameLoop.Frame(Clock.Step);
        Assert.Equal(scale, people.LocalScale.x, 0.001f);
        Assert.Equal(ground + raised, Ground(), 0.1f);
    }

    [Fact]
    public void Clicks_and_drags_reach_the_foremost_object()
    {
        Listen(Box("back", 0, 0, 400, 400));
        var front = Box("front", 100, 100, 100, 100);
        Listen(front);
        Assert.Equal("back Enter", Frame(50, 50));
        Assert.Equal("back Exit, front Enter", Frame(150, 150));
        Assert.Equal("front Down", Frame(150, 150, true));
        Assert.Equal("front Up, front Click", Frame(152, 150, false));
        Assert.Equal("front Down", Frame(150, 150, true));
        Assert.Equal("front Exit, back Enter, front BeginDrag, front Drag", Frame(300, 150));
        Assert.Equal("front Up, front EndDrag", Frame(300, 150, false));
        front.Get<Image>()!.CatchesPointer = false;
        Assert.Equal("back Down", Frame(150, 150, true));
        Input.LetGo();
        Assert.Equal("back Up", Frame(150, 150));
        Assert.Equal("", Frame(150, 150, false));
    }

    [Fact]
    public void Groups_masks_and_orders_decide_what_can_be_met()
    {
        var window = Box("window", 0, 0, 100, 100);
        window.Add<Mask>();
        var inner = Box("inner", 50, 50, 100, 100, window);
        Assert.Equal(inner, PointerEvents.At(new(35, 35)));
        Assert.Null(PointerEvents.At(new(60, 60)));
        var group = window.Add<CanvasGroup>();
        group.CatchesPointer = false;
        Assert.Null(PointerEvents.At(new(35, 35)));
        group.CatchesPointer = true;
        var cover = Box("cover", 0, 0, 100, 100);
        Assert.Equal(cover, PointerEvents.At(new(35, 35)));
        var raised = inner.Add<Engine.Canvas>();
        raised.OverridesSorting = true;
        raised.SortingOrder = 5;
        Assert.Equal(inner, PointerEvents.At(new(35, 35)));
    }

    [Fact]
    public void An_outlined_area_is_met_only_inside()
    {
        var star = Box("star", 100, 100, 100, 100);
        star.Get<Image>()!.CatchesPointer = false;
        star.Add<HitArea>().Outline = [new(0, 0), new(100, 0), new(50, 30), new(50, 100)];
        Assert.Equal([star, null, null, star], new Vector2[] { new(55, 55), new(55, 80), new(80, 70), new(72, 75) }.Select(place => PointerEvents.At(place)));
    }

    [Theory]
    [InlineData(0, 0, false)]
    [InlineData(-20, 20, false)]
    [InlineData(-20, 30, true)]
    [InlineData(10, 0, true)]
    public void Only_masks_that_cut_something_cost_anything(float x, float softness, bool cuts)
    {
        var window = Box("window", x, 0, 1920 - 2 * x, 1080);
        window.Add<Mask>().Softness = new(softness, 0, softness, 0);
        Box("inner", 0, 0, 100, 100, window);
        CanvasTree.Paint();
        Assert.Equal(cuts, CanvasLayer.All.Single().List.Commands[^1].Mask is not null);
    }

    [Theory]
    [InlineData(0, 1, 1)]
    [InlineData(2, 1, 0)]
    [InlineData(0, 0.9, 0)]
    public void Nothing_is_drawn_behind_a_picture_that_hides_all(float x, float alpha, int covered)
    {
        Box("back", 0, 0, 100, 100);
        Box("cover", x, 0, 1920, 1080).Get<Image>()!.Color = new(1, 1, 1, alpha);
        Box("front", 0, 0, 100, 100);
        var camera = new SceneObject("Camera").Add<Camera>();
        CanvasTree.Paint();
        Assert.Equal((covered, covered > 0), (CanvasLayer.All.Single().List.CoveredCount, CanvasTree.Hides(camera)));
        camera.Target = new(1, 1);
        Assert.False(CanvasTree.Hides(camera));
    }

    [Fact]
    public void A_canvas_before_a_camera_is_met_where_it_is_seen()
    {
        var camera = new SceneObject("Camera") { Position = new(3, 4, -10), EulerAngles = new(10, 20, 0) }.Add<Camera>();
        var canvas = _root.Get<Engine.Canvas>()!;
        (canvas.Place, canvas.Camera, canvas.PlaneDistance) = (CanvasPlace.Camera, camera, 8);
        var box = Box("box", 1800, 900, 100, 100);
        Assert.Equal(box, PointerEvents.At(new(925, 475)));
        Assert.Null(PointerEvents.At(new(870, 475)));
        var place = canvas.ToScreen(box.Position);
        Assert.Equal((900, 450), (MathF.Round(place.x), MathF.Round(place.y)));
    }

    [Fact]
    public void A_button_is_clicked_only_while_it_can_be_used()
    {
        var clicks = 0;
        var button = Box("button", 0, 0, 100, 100).Add<Button>();
        button.Clicked += () => clicks++;
        Frame(50, 50, true);
        Assert.Equal(ControlState.Pressed, button.Look);
        Frame(50, 50, false);
        Assert.Equal((1, ControlState.Hovered), (clicks, button.Look));
        _root.Add<CanvasGroup>().Interactable = false;
        Frame(50, 50, true);
        Frame(50, 50, false);
        Assert.Equal((1, ControlState.Disabled), (clicks, button.Look));
    }

    [Fact]
    public void A_field_takes_what_its_check_lets_through()
    {
        var field = Box("field", 0, 0, 300, 50).Add<InputField>();
        field.Label = new SceneObject("text", field.Owner).Add<Label>();
        field.CharacterLimit = 5;
        field.Validate = (_, _, typed) => char.IsDigit(typed) ? typed : '\0';
        Frame(10, 10, true);
        Frame(10, 10, false);
        Hand.Type("12a34");
        Assert.Equal("1234", field.Text);
        Hand.Tap(Key.Backspace);
        field.Choose(0, 2);
        Hand.Type("789");
        Assert.Equal(("7893", 3), (field.Text, field.Focus));
        field.IsPassword = true;
        Assert.Equal("••••", field.Label.Text);
        field.ChooseAll();
        Input.SetKey(Key.Control, true);
        Hand.Tap(Key.C);
        Assert.NotEqual("7893", Platform.Clipboard);
        // A character of two halves is taken as a whole or not at all.
        field.Validate = null;
        field.ChooseAll();
        Input.SetKey(Key.Control, false);
        Hand.Type("1234🚋");
        Assert.Equal("1234", field.Text);
        field.Text = "5678🚋";
        Assert.Equal("5678", field.Text);
    }

    [Fact]
    public void A_slider_follows_pointer_and_arrows_and_a_list_scrolls_to_its_ends()
    {
        var slider = Box("slider", 0, 0, 200, 20).Add<Slider>();
        (slider.Maximum, slider.IsWhole) = (10, true);
        Frame(52, 10, true);
        Assert.Equal(3, slider.Value);
        Frame(900, 10);
        Assert.Equal(10, slider.Value);
        Frame(900, 10, false);
        Hand.Tap(Key.Left);
        Assert.Equal(9, slider.Value);

        var list = Box("list", 0, 100, 200, 300);
        var view = list.Add<ScrollView>();
        var content = Box("content", 0, 0, 200, 1000, list);
        content.Rect!.PlaceFromUpperLeft(0, 0);
        view.Content = content.Rect;
        Assert.Equal(1, view.Position.y);
        view.Position = new(0, 0);
        Assert.Equal(0, content.Rect.AnchoredPosition.y, 0.01f);
        Frame(50, 200, true);
        Frame(50, 300);
        Frame(50, 300, false);
        GameLoop.RunFor(3);
        Assert.Equal(0, content.Rect.AnchoredPosition.y, 0.1f);
    }

    /// <summary>A window 200 × 300 over a content 1000 high, with its upper end in view.</summary>
    private ScrollView List(float x = 0, SceneObject? parent = null)
    {
        var list = Box("list", x, 0, 200, 300, parent);
        var content = Box("content", 0, 0, 200, 1000, list);
        (content.Rect!.AnchorMin, content.Rect.AnchorMax, content.Rect.Pivot, content.Rect.AnchoredPosition) = (new(0, 1), new(0, 1), new(0, 1), default);
        var view = list.Add<ScrollView>();
        view.Content = content.Rect;
        return view;
    }

    [Fact]
    public void A_dragged_list_stays_under_the_hand_and_runs_on()
    {
        var view = List();
        Frame(50, 100, true);
        Frame(50, 120);
        Frame(50, 160);
        Assert.Equal(50, view.Content!.AnchoredPosition.y, 0.01f);
        Frame(50, 220);
        Frame(50, 220, false);
        GameLoop.RunFor(0.1);
        Assert.InRange(view.Content.AnchoredPosition.y, 120, 400);
        Frame(50, 220, true);
        var stopped = view.Content.AnchoredPosition.y;
        GameLoop.RunFor(0.5);
        Assert.Equal(stopped, view.Content.AnchoredPosition.y, 1f);
        Frame(50, 220, false);

        // A pointer that rests before its release doesn't throw the list.
        view.Position = new(0, 1);
        Frame(50, 100, true);
        Frame(50, 200);
        Frame(50, 250);
        GameLoop.RunFor(0.5);
        Frame(50, 250, false);
        GameLoop.RunFor(1);
        Assert.Equal(140, view.Content.AnchoredPosition.y, 1f);
    }

    [Fact]
    public void A_list_gives_way_beyond_its_end_and_comes_back()
    {
        var view = List();
        Frame(50, 290, true);
        Frame(50, 270);
        Frame(50, 170);
        Assert.InRange(view.Content!.AnchoredPosition.y, -60, -30);
        Frame(50, 280);
        Assert.Equal(0, view.Content.AnchoredPosition.y, 0.01f);
        Frame(50, 70);
        Frame(50, 70, false);
        var lowest = 0f;
        for (var frame = 0; frame < 60; frame++)
        {
            GameLoop.Frame(Clock.Step);
            Assert.True(view.Content.AnchoredPosition.y <= 0);
            lowest = MathF.Min(lowest, view.Content.AnchoredPosition.y);
        }
        Assert.InRange(lowest, -300, -60);
        Assert.Equal(0, view.Content.AnchoredPosition.y);
    }

    [Fact]
    public void The_wheel_glides_whole_notches_and_rests_on_whole_pixels()
    {
        var view = List();
        var heard = 0;
        view.Moved += _ => heard++;
        Frame(50, 100);
        Input.TurnWheel(-1);
        GameLoop.Frame(Clock.Step);
        Assert.InRange(view.Content!.AnchoredPosition.y, 1, 60);
        Input.TurnWheel(-1);
        GameLoop.RunFor(1);
        Assert.Equal(200, view.Content.AnchoredPosition.y);
        Assert.InRange(heard, 10, 50);
        Input.TurnWheel(-50);
        GameLoop.RunFor(1);
        Assert.Equal(700, view.Content.AnchoredPosition.y);
    }

    [Fact]
    public void A_row_follows_the_wheel_and_two_fingers_that_move_aside()
    {
        var row = Box("row", 0, 0, 400, 300);
        var view = row.Add<ScrollView>();
        (view.Content, view.Horizontal, view.Vertical) = (Box("content", 0, 0, 1200, 300, row).Rect, true, false);
        Frame(150, 100);
        Input.TurnWheel(-1);
        GameLoop.RunFor(1);
        Assert.Equal(-100, view.Content!.AnchoredPosition.x);
        Input.TurnWheel(0, right: 0.5f);
        GameLoop.RunFor(1);
        Assert.Equal(-150, view.Content.AnchoredPosition.x);
    }

    [Fact]
    public void A_drag_across_a_list_moves_the_pages_around_it()
    {
        var pages = Box("pages", 0, 0, 400, 300);
        var inner = Box("inner", 0, 0, 1200, 300, pages);
        var outer = pages.Add<ScrollView>();
        (outer.Content, outer.Horizontal, outer.Vertical) = (inner.Rect, true, false);
        var view = List(parent: inner);
        Frame(150, 100, true);
        Frame(130, 105);
        Frame(90, 130);
        Assert.Equal((-50, 0), (MathF.Round(inner.Rect!.AnchoredPosition.x), view.Content!.AnchoredPosition.y));
        Frame(90, 130, false);
        GameLoop.RunFor(3);
        outer.Position = default;
        Frame(150, 100, true);
        Frame(155, 120);
        Frame(190, 150);
        Assert.Equal((0, 40), (inner.Rect.AnchoredPosition.x, MathF.Round(view.Content.AnchoredPosition.y)));
    }

    [Fact]
    public void A_scrollbar_shows_where_a_list_is_and_moves_it()
    {
        var view = List();
        var track = Box("track", 300, 0, 20, 300);
        var bar = track.Add<Scrollbar>();
        (bar.View, bar.Handle) = (view, Box("handle", 0, 0, 20, 0, track).Rect);
        Frame(0, 0);
        Assert.Equal((90, 210), (MathF.Round(bar.Handle!.Height), MathF.Round(bar.Handle.Owner.LocalPosition.y)));
        Frame(310, 250, true);
        Frame(310, 145);
        Assert.Equal(350, view.Content!.AnchoredPosition.y, 1f);
        Frame(310, 145, false);
        Frame(310, 5, true);
        Assert.Equal(700, view.Content.AnchoredPosition.y, 1f);
        Frame(310, 5, false);
        Hand.Tap(Key.Up);
        Assert.Equal(550, view.Content.AnchoredPosition.y, 1f);
        view.Content.Height = 200;
        Frame(0, 0);
        Assert.Equal((false, false), (bar.Handle.Owner.Active, bar.Face!.Enabled));
    }

    [Fact]
    public void Lists_and_grids_place_their_children()
    {
        var list = Box("list", 0, 0, 400, 300);
        var (a, b) = (Box("a", 0, 0, 100, 50, list), Box("b", 0, 0, 60, 40, list));
        var layout = list.Add<ListLayout>();
        (layout.Gap, layout.Padding, layout.Align) = (10, new(20, 0, 0, 30), 0);
        layout.Rebuild();
        Assert.Equal((new(20, 220), new(20, 170)), (a.Rect!.AnchoredPosition, b.Rect!.AnchoredPosition));
        layout.DestroyNow();
        var grid = list.Add<GridLayout>();
        (grid.CellSize, grid.Columns) = (new(50, 50), 1);
        grid.Rebuild();
        Assert.Equal(new(0, 200), b.Rect.AnchoredPosition);
    }
}
