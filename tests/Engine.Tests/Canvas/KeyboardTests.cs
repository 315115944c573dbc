namespace Engine.Tests.Canvas;

public sealed class KeyboardTests : EngineTest
{
    private static SceneObject Sheet(int order)
    {
        var sheet = new SceneObject("Canvas");
        var canvas = sheet.Add<Engine.Canvas>();
        canvas.SortingOrder = order;
        return sheet;
    }

    /// <summary>A control that can be clicked, on a part of the sheet.</summary>
    private static T Draw<T>(SceneObject sheet, float left, float right) where T : Control, new()
    {
        var control = new SceneObject(typeof(T).Name, sheet).Add<T>();
        var rect = control.Owner.Add<Image>().Rect;
        (rect.AnchorMin, rect.AnchorMax, rect.SizeDelta) = (new(left, 0), new(right, 1), default);
        return control;
    }

    private static Button Draw(SceneObject sheet, float left, float right) => Draw<Button>(sheet, left, right);

    private static Control? Press(params Key[] keys)
    {
        Hand.Tap(keys);
        return PointerEvents.Selected;
    }

    [Fact]
    public void Tab_goes_round_the_controls_that_can_be_used()
    {
        var sheet = Sheet(0);
        var (name, closed, keep, board) = (Draw<InputField>(sheet, 0, 0.2f), Draw(sheet, 0.2f, 0.4f), Draw<Toggle>(sheet, 0.4f, 0.6f), Draw(sheet, 0.6f, 1));
        closed.Interactable = false;
        name.Text = "Hazel";
        Assert.Same(name, Press(Key.Tab));
        Assert.Equal((0, 5), (name.Anchor, name.Focus));
        Assert.Same(keep, Press(Key.Tab));
        Press(Key.Space);
        Assert.True(keep.IsOn);
        Assert.Same(board, Press(Key.Tab));
        Assert.Same(name, Press(Key.Tab));
        Assert.Same(board, Press(Key.Shift, Key.Tab));
    }

    [Fact]
    public void What_lies_behind_waits()
    {
        var behind = Draw(Sheet(0), 0, 0.5f);
        PointerEvents.Select(behind);
        var front = Sheet(5);
        var answer = Draw(front, 0, 0.5f);
        Sheet(9);
        Assert.Same(answer, Press(Key.Tab));
        front.SetActive(false);
        Assert.Same(behind, Press(Key.Tab));
    }

    [Fact]
    public void Tab_goes_on_to_what_lies_beside_a_panel_but_not_below_it()
    {
        var back = Sheet(0);
        // Off the screen, and faded out
        Draw(back, 1.2f, 1.4f);
        Draw(back, 0.42f, 0.48f).Owner.Add<CanvasGroup>().Alpha = 0;
        var (below, beside) = (Draw(back, 0.6f, 0.9f), Draw(back, 0, 0.4f));
        var front = Draw(Sheet(5), 0.5f, 1);
        Assert.Same(front, Press(Key.Tab));
        Assert.Same(beside, Press(Key.Tab));
        Assert.Same(front, Press(Key.Tab));
        PointerEvents.Select(below);
        Assert.Null(PointerEvents.Sought);
    }

    [Fact]
    public void The_focus_returns_to_where_a_panel_has_opened()
    {
        var back = Sheet(0);
        Draw(back, 0, 0.5f);
        var opener = Draw(back, 0.5f, 1);
        Press(Key.Tab);
        Assert.Same(opener, Press(Key.Tab));
        var panel = Sheet(5);
        var answer = Draw(panel, 0, 1);
        PointerEvents.Select(answer);
        panel.SetActive(false);
        Assert.Same(opener, PointerEvents.Selected);
    }

    [Fact]
    public void Return_presses_the_default_control_in_front_unless_another_has_the_focus()
    {
        var pressed = new List<string>();
        Button Add(SceneObject sheet, string name, float left, float right, bool isDefault = false)
        {
            var button = Draw(sheet, left, right);
            button.Clicked += () => pressed.Add(name);
            button.Enabled = false;
            button.IsDefault = isDefault;
            button.Enabled = true;
            return button;
        }
        var sheet = Sheet(0);
        var page = Add(sheet, "page", 0, 1, isDefault: true);
        var skip = Add(sheet, "skip", 0.8f, 0.9f);
        Press(Key.Return);
        Assert.Same(skip, Press(Key.Tab));
        Press(Key.Return);
        Assert.Same(page, Press(Key.Tab));
        var question = Sheet(5);
        Draw(question, 0, 1).Enabled = false;
        Add(question, "no", 0, 0.4f);
        var yes = Add(question, "yes", 0.4f, 0.8f, isDefault: true);
        var again = Draw<Toggle>(question, 0.8f, 0.9f);
        Press(Key.Return);
        Assert.Same(yes, PointerEvents.Sought);
        // Neither a click beside the answers nor one on the switch changes that.
        foreach (var place in new[] { 0.95f, 0.85f })
        {
            Hand.Click(Screen.Width * place, Screen.Height / 2);
            Press(Key.Return);
        }
        Assert.True(again.IsOn);
        question.SetActive(false);
        Press(Key.Return);
        Assert.Equal(["page", "skip", "yes", "yes", "yes", "page"], pressed);
    }
}
