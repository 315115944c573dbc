namespace Game.Tests.ui;

public class PartsTests : GameTest
{
    private static SceneObject Add<T>(string name, SceneObject parent) where T : Component, new()
    {
        var thing = new SceneObject(name, parent);
        thing.Add<T>();
        return thing;
    }

    [Fact]
    public void Each_question_has_its_own_answers_and_may_ask_the_next()
    {
        var root = new SceneObject("Root", new SceneObject("Tips"));
        foreach (var name in new[] { "Btn_BG_Cancel", "Btn_Cancel", "Btn_Confirm", "Btn_Confirm_Only" })
            Add<Label>("Txt_", Add<Button>(name, root));
        var text = Add<Label>("Txt_", new("Img_BG", root)).Get<Label>()!;
        var tips = root.Parent!.Add<TipsView>();
        var (heard, clicks) = ("", 0);
        root.Find("Btn_Confirm")!.Get<Button>()!.Clicked += () => clicks++;
        tips.Tips("First?", "Yes", "No", () => heard += "a", () => heard += "b", true);
        tips.Tips("Second?", "Yes", "No", () => tips.OnlyConformTips("Good.", "Fine", () => heard += "d"), () => heard += "c", false);
        Assert.False(root.Find("Btn_BG_Cancel")!.ActiveSelf);
        root.Find("Btn_Confirm")!.Get<Button>()!.Click();
        Assert.Equal(("", 1, "Good.", true), (heard, clicks, text.Text, root.Active));
        Assert.Equal(["Img_BG", "Btn_Confirm_Only"], root.Children.Where(child => child.ActiveSelf).Select(child => child.Name).Order().Reverse());
        root.Find("Btn_Confirm_Only")!.Get<Button>()!.Click();
        Assert.Equal(("d", false), (heard, root.Active));
    }

    [Fact]
    public void The_pointer_meets_the_ground_or_is_where_it_last_did()
    {
        var camera = new SceneObject("Main Camera") { Tag = Camera.MainTag, Position = new(0, 10, 0), EulerAngles = new(90, 0, 0) };
        camera.Add<Camera>();
        var mouse = new MouseManager();
        Hand.MoveTo(Screen.Width / 2f, Screen.Height / 2f);
        Assert.Equal(0, mouse.GetMouseWorldPositionGround().Length, 3);
        camera.Position = new(3, 10, 0);
        var place = mouse.GetMouseWorldPositionGround();
        Assert.Equal(3, place.x, 3);
        camera.EulerAngles = default;
        camera.Position = new(8, 10, 0);
        Assert.Equal(place, mouse.GetMouseWorldPositionGround());
    }

    [Fact]
    public void Tab_goes_from_field_to_field_and_round_again()
    {
        var form = new SceneObject("Form");
        var fields = new[] { "A", "B" }.Select(name => Add<InputField>(name, form).Get<InputField>()!).ToArray();
        form.Add<Tabcoll>();
        PointerEvents.Select(fields[0]);
        GameLoop.RunFor(0.1);
        foreach (var next in new[] { fields[1], fields[0] })
        {
            Hand.Tap(Key.Tab);
            Assert.Same(next, PointerEvents.Selected);
        }
    }

    [Fact]
    public void A_pulled_camera_stays_between_its_limits()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        var touch = new SceneObject("Touch").Add<TouchCamera>();
        (touch.touchCamera, touch.canDrag, touch._leftx, touch._rightx) = (camera, true, -3, 3);
        Hand.MoveTo(500, 100);
        Hand.Press();
        Hand.MoveTo(700, 100);
        Assert.Equal(-2, camera.Owner.LocalPosition.x, 3);
        Hand.MoveTo(1500, 100);
        Assert.Equal(-3, camera.Owner.LocalPosition.x, 3);
    }
}
