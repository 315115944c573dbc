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

    private static T Add<T>(SceneObject sheet) where T : Control, new() => new SceneObject(typeof(T).Name, sheet).Add<T>();

    private static Control? Press(params Key[] keys)
    {
        Hand.Tap(keys);
        return PointerEvents.Selected;
    }

    [Fact]
    public void Tab_goes_round_the_controls_that_can_be_used()
    {
        var sheet = Sheet(0);
        var (name, closed, keep, board) = (Add<InputField>(sheet), Add<Button>(sheet), Add<Toggle>(sheet), Add<Button>(sheet));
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
        var behind = Add<Button>(Sheet(0));
        PointerEvents.Select(behind);
        var front = Sheet(5);
        var answer = Add<Button>(front);
        Sheet(9);
        Assert.Same(answer, Press(Key.Tab));
        front.SetActive(false);
        Assert.Same(behind, Press(Key.Tab));
    }
}
