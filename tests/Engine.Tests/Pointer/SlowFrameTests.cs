namespace Engine.Tests.Pointer;

/// <summary>Much happens between two frames that take half a second each, and all of it counts, in its order.</summary>
public sealed class SlowFrameTests : EngineTest
{
    private readonly SceneObject _sheet;
    private readonly List<string> _told = [];

    public SlowFrameTests()
    {
        _sheet = new("Canvas");
        _sheet.Add<Engine.Canvas>();
    }

    private T Add<T>(string name, float x) where T : Control, new()
    {
        var thing = new SceneObject(name, _sheet);
        var rect = thing.Add<Image>().Rect;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (default, default, default);
        (rect.SizeDelta, rect.AnchoredPosition) = (new(90, 50), new(x, 0));
        return thing.Add<T>();
    }

    private Button AddButton(string name, float x)
    {
        var button = Add<Button>(name, x);
        button.Clicked += () => _told.Add(name);
        return button;
    }

    private InputField AddField(string name, float x)
    {
        var field = Add<InputField>(name, x);
        field.Label = new SceneObject("Text", field.Owner).Add<Label>();
        return field;
    }

    private static void Click(float x)
    {
        Input.MovePointer(x, 20);
        Input.SetButton(0, true);
        Input.SetButton(0, false);
    }

    private static void Strike(Key key)
    {
        Input.SetKey(key, true);
        Input.SetKey(key, false);
    }

    [Fact]
    public void What_something_lies_over_gets_no_keys()
    {
        var (button, toggle, field) = (AddButton("button", 0), Add<Toggle>("toggle", 0), AddField("field", 0));
        toggle.Changed += _ => _told.Add("toggle");
        foreach (var below in new Control[] { button, toggle, field })
        {
            below.Owner.SetAsLastSibling();
            PointerEvents.Select(below);
            Press();
            Add<Toggle>("above", 0);
            Press();
        }
        Assert.Equal(["button", "toggle"], _told);
        Assert.Equal("x", field.Text);
        PointerEvents.Select(null);
        Hand.Tap(Key.Tab);
        Assert.Equal("above", PointerEvents.Selected?.Owner.Name);

        static void Press()
        {
            Hand.Type("x");
            Hand.Tap(Key.Return);
        }
    }

    [Fact]
    public void Quick_clicks_press_what_lay_under_each_of_them()
    {
        AddButton("one", 0);
        AddButton("two", 100);
        AddButton("three", 200);
        Click(20);
        Click(220);
        Click(120);
        Click(20);
        Input.MovePointer(900, 900);
        GameLoop.Frame(0.5);
        Assert.Equal(["one", "three", "two", "one"], _told);
        Assert.Equal(new(900, 900), Input.Pointer);
    }

    [Fact]
    public void What_a_click_has_closed_catches_no_second_one()
    {
        AddButton("behind", 0);
        var front = AddButton("front", 0);
        front.Clicked += () => front.Owner.SetActive(false);
        Click(20);
        // At the same place, it would be the second of a double click.
        Click(60);
        GameLoop.Frame(0.5);
        Assert.Equal(["front", "behind"], _told);
    }

    [Fact]
    public void A_name_with_corrections_arrives_as_it_was_typed()
    {
        var (name, phrase) = (AddField("name", 0), AddField("phrase", 100));
        Click(20);
        Input.Type("Hazzl");
        Strike(Key.Backspace);
        Strike(Key.Backspace);
        Input.Type("el");
        Strike(Key.Home);
        Input.Type("St ");
        Strike(Key.Tab);
        Input.Type("lamp");
        Input.SetKey(Key.Control, true);
        Strike(Key.A);
        Strike(Key.X);
        Input.SetKey(Key.Control, false);
        Input.Type("oil");
        GameLoop.Frame(0.5);
        Assert.Equal(("St Hazel", "oil", "lamp"), (name.Text, phrase.Text, Platform.Clipboard));
        // A held key counts once more each time that the system says so.
        Input.SetKey(Key.Backspace, true);
        Input.SetKey(Key.Backspace, true);
        GameLoop.Frame(0.5);
        Assert.Equal("o", phrase.Text);
    }

    [Fact]
    public void Whoever_turns_to_another_window_has_let_go()
    {
        AddButton("one", 0);
        Input.MovePointer(20, 20);
        Input.SetButton(0, true);
        Input.SetKey(Key.W, true);
        GameLoop.Frame(0.5);
        Assert.True(Input.ButtonHeld() && Input.KeyHeld(Key.W));
        Input.LetGo();
        GameLoop.Frame(0.5);
        Assert.False(Input.ButtonHeld() || Input.KeyHeld(Key.W));
        Assert.True(Input.ButtonReleased() && Input.KeyReleased(Key.W));
        Assert.Empty(_told);
    }

    [Fact]
    public void A_double_click_leaves_the_keyboard_where_its_first_click_has_put_it()
    {
        var (button, field) = (AddButton("button", 0), AddField("name", 100));
        button.Clicked += () => PointerEvents.Select(_told.Count == 1 ? field : PointerEvents.Selected);
        for (var click = 0; click < 4; click++)
        {
            Click(20);
            GameLoop.Frame(0.25);
            Assert.Equal(field, PointerEvents.Selected);
        }
    }

    [Fact]
    public void Two_ways_lead_to_the_full_screen_and_back()
    {
        var submitted = 0;
        var field = AddField("name", 0);
        field.Submitted += _ => submitted++;
        PointerEvents.Select(field);
        Hand.Tap(Key.F11);
        Assert.True(Screen.IsFullScreen);
        Hand.Tap(Key.Alt, Key.Return);
        Assert.Equal((false, 0), (Screen.IsFullScreen, submitted));
    }

    [Fact]
    public void An_unfinished_word_shows_where_it_will_stand_and_keeps_its_keys()
    {
        var field = AddField("name", 0);
        AddButton("next", 100);
        field.Text = "灯线";
        PointerEvents.Select(field);
        Strike(Key.End);
        Strike(Key.Left);
        Input.Draft("huo", 3);
        Strike(Key.Backspace);
        Strike(Key.Tab);
        GameLoop.Frame(0.5);
        Assert.Equal(("灯线", "灯huo线"), (field.Text, field.Label!.Text));
        Input.Draft("", 0);
        Input.Type("火");
        GameLoop.Frame(0.5);
        Assert.Equal(("灯火线", "灯火线"), (field.Text, field.Label.Text));
        Input.Draft("车", 1);
        Click(900);
        GameLoop.Frame(0.5);
        Assert.Equal(("灯火车线", "灯火车线"), (field.Text, field.Label.Text));
        field.IsPassword = true;
        PointerEvents.Select(field);
        Strike(Key.End);
        Input.Draft("unseen", 6);
        Click(900);
        GameLoop.Frame(0.5);
        Assert.Equal("灯火车线", field.Text);
    }

    [Fact]
    public void A_text_that_is_too_long_moves_along_with_the_caret()
    {
        var field = AddField("name", 0);
        field.Label!.Rect.SizeDelta = new(90, 50);
        PointerEvents.Select(field);
        GameLoop.Frame(0.5);
        var start = field.CaretPlace!.Value.x;
        Input.Type(new string('灯', 20) + "。 ");
        GameLoop.Frame(0.5);
        Assert.Equal(start + 90, field.CaretPlace!.Value.x, 0.1f);
        // A drag moves the text as well, but not the start of the selection.
        Input.MovePointer(40, 20);
        Input.SetButton(0, true);
        GameLoop.Frame(0.5);
        var pressed = field.Anchor;
        foreach (var place in new[] { -20, -21, -22 })
        {
            Input.MovePointer(place, 20);
            GameLoop.Frame(0.5);
        }
        Assert.Equal((pressed, pressed - 4), (field.Anchor, field.Focus));
        Input.SetButton(0, false);
        Strike(Key.Home);
        GameLoop.Frame(0.5);
        Assert.Equal(start, field.CaretPlace!.Value.x);
    }

    [Fact]
    public void The_press_that_enters_a_full_field_chooses_all_of_it()
    {
        var field = AddField("name", 0);
        field.Text = "Hazel";
        Click(10);
        GameLoop.Frame(0.5);
        Assert.Equal((0, 5), (field.Anchor, field.Focus));
        Click(10);
        GameLoop.Frame(0.5);
        Assert.Equal(field.Anchor, field.Focus);
    }
}
