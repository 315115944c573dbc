namespace Stages;

/// <summary>The start screen of a test, and before it a figure that walks with the keys A and D, followed by the camera.</summary>
public sealed class TrialsStage : Stage
{
    protected override void OnCreated()
    {
        AddFlatCamera();
        Places.Add("harbour_lit");
        World.Register(new("Battle", static () => AddWalker()));
        AddWalker().isCameraFollow = true;
        AddPanel("""
            <Object name="StartBtn" rect="center bottom 0 80 360 84">
              <Image sprite="ui/button_blue" kind="Sliced" /><Button />
              <Object name="Text" rect="fill 0 6 0 0"><Label text="Start" size="32" isBold="true" align="Middle" catchesPointer="false" /></Object>
            </Object>
            <Object name="Loading" rect="center bottom 0 40 700 20">
              <Image sprite="ui/bar_back" kind="Sliced" />
              <Object name="Loading" rect="fill 3"><Image sprite="battle/boss_fill" kind="Filled" /></Object>
            </Object>
            """).Add<MainTest>();
    }

    private static TestRole AddWalker()
    {
        if (Camera.Main is null)
            AddFlatCamera();
        var walker = new SceneObject("wren") { LocalPosition = new(0, -2.9f, 0) };
        var figure = walker.Add<SkeletonRenderer>();
        (figure.Data, figure.SortingOrder) = (Pictures.Find<SkeletonData>("skeletons/wren"), 100);
        var role = walker.Add<TestRole>();
        (role.moving, role.leftBorder, role.rightBorder) = ("walk", -8, 8);
        return role;
    }
}
