namespace Engine.Tests.Canvas;

public class CanvasTests : EngineTest
{
    private readonly SceneObject root;
    private readonly List<string> told = [];

    public CanvasTests()
    {
        Screen.WindowIs(960, 540);
        root = new SceneObject("Canvas");
        root.Add<Engine.Canvas>();
    }

    public override void Dispose()
    {
        Screen.WindowIs(Screen.DesignWidth, Screen.DesignHeight);
        base.Dispose();
    }

    private SceneObject Box(string name, float x, float y, float width, float height, SceneObject? parent = null)
    {
        var box = new SceneObject(name, parent ?? root);
        var rect = box.Add<Image>().Rect;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (default, default, default);
        (rect.SizeDelta, rect.AnchoredPosition) = (new(width, height), new(x, y));
        return box;
    }

    private void Listen(SceneObject thing)
    {
        var trigger = thing.Add<PointerTrigger>();
        foreach (var kind in Enum.GetValues<PointerKind>())
            trigger.Add(kind, _ => told.Add($"{thing.Name} {kind}"));
    }

    /// <summary>Positions are those of the design; the window is half as large.</summary>
    private string Frame(float x, float y, bool? down = null)
    {
        told.Clear();
        Input.MovePointer(x / 2, y / 2);
        if (down is { } pressed)
            Input.SetButton(0, pressed);
        GameLoop.Frame(Clock.Step);
        return string.Join(", ", told);
    }

    [Fact]
    public void A_canvas_has_the_size_of_the_design_in_any_window()
    {
        Assert.Equal(new(1920, 1080), root.Rect!.Size);
        Screen.WindowIs(1920, 540);
        GameLoop.Frame(Clock.Step);
        Assert.Equal(new(3840, 1080), root.Rect.Size);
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
    public void A_canvas_before_a_camera_is_met_where_it_is_seen()
    {
        var camera = new SceneObject("Camera") { Position = new(3, 4, -10), EulerAngles = new(10, 20, 0) }.Add<Camera>();
        var canvas = root.Get<Engine.Canvas>()!;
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
        root.Add<CanvasGroup>().Interactable = false;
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
        Input.Type("12a34");
        Frame(10, 10, false);
        Assert.Equal("1234", field.Text);
        Input.SetKey(Key.Backspace, true);
        Frame(10, 10);
        field.Choose(0, 2);
        Input.Type("789");
        Frame(10, 10);
        Assert.Equal(("7893", 3), (field.Text, field.Focus));
        field.IsPassword = true;
        Assert.Equal("••••", field.Label.Text);
    }

    [Fact]
    public void A_slider_follows_the_pointer_and_a_list_scrolls_to_its_ends()
    {
        var slider = Box("slider", 0, 0, 200, 20).Add<Slider>();
        (slider.Maximum, slider.IsWhole) = (10, true);
        Frame(52, 10, true);
        Assert.Equal(3, slider.Value);
        Frame(900, 10);
        Assert.Equal(10, slider.Value);
        Frame(900, 10, false);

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
