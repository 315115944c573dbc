namespace Game.Tests.tools;

/// <summary>The small components with which developers try things out.</summary>
public sealed class TrialTests : GameTest
{
    [Fact]
    public void A_role_walks_between_its_borders_and_prefers_the_left()
    {
        var role = new SceneObject("Role").Add<TestRole>();
        role.leftBorder = -1;
        GameLoop.RunFor(0.1);
        Input.SetKey(Key.A, true);
        Input.SetKey(Key.D, true);
        GameLoop.RunFor(0.2);
        Assert.Equal(-0.6f, role.Owner.LocalPosition.x, 0.06f);
        GameLoop.RunFor(1);
        Assert.Equal((-1f, -1f), (role.Owner.LocalPosition.x, role.Owner.LocalScale.x));
        Input.SetKey(Key.A, false);
        GameLoop.RunFor(0.2);
        Assert.Equal((false, true, 1f), (role.isLeft, role.isRight, role.Owner.LocalScale.x));
    }

    [Fact]
    public void Exercises_say_what_they_have_found()
    {
        _ = new SceneObject("Hazel", new SceneObject("Crew")) { Tag = "Player" };
        var thing = new SceneObject("Lessons");
        thing.Add<LearnFor>().learnArray = thing.Add<LearnArray>();
        thing.Add<LearnLerp>();
        thing.Add<LearnRoutine>();
        GameLoop.RunFor(3.2);
        string[] expected = ["取得第二筆資料：300", "陣列 2 數量：10", "while 迴圈：1", "for 迴圈：9", "Hazel", "7", "50", "三秒後"];
        Assert.All(expected, line => Assert.Contains("Log: " + line, Logged));
        Assert.DoesNotContain("Log: 再三秒後", Logged);
        Assert.Equal(2, new ObjectPoolItem("lamp", null, 1).amountToPool);
    }

    [Fact]
    public void The_start_screen_waits_for_its_text()
    {
        World.Register(new("Battle", static () => { }));
        var screen = new SceneObject("Screen");
        var button = new SceneObject("StartBtn", screen).Add<Button>();
        new SceneObject("Text", button.Owner).Add<Label>();
        var bar = new SceneObject("Loading", new SceneObject("Loading", screen)).Add<Image>();
        screen.Add<MainTest>();
        button.Click();
        GameLoop.RunFor(1.1);
        Assert.False(bar.Owner.Active);
        button.Click();
        GameLoop.RunFor(1.5);
        Assert.Equal((true, 0.5f), (bar.Owner.Active, MathF.Round(bar.FillAmount, 1)));
        GameLoop.RunFor(1.7);
        Assert.NotNull(World.Get("Battle"));
    }
}
