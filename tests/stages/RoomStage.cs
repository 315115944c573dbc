/*
 * Sets up two rooms, two walkers and a panel of buttons, and hands them to HomeMain, whose methods
 * do the work behind each button. The panel is markup put together by Panel, Press and Steps, and
 * OnCreated ties it to HomeMain by object name. A name changed in the markup must therefore change
 * in OnCreated too. The panel has to be added before the buttons are wired.
 */
namespace Stages;

/// <summary>Tries out how the coaches are seen: two rooms, two people who walk through them with A and D, and a panel with the measures.</summary>
public sealed class RoomStage : Stage
{
    /// <summary>
    /// Shared by the labels. With catchesPointer off, a label lying over a button leaves the
    /// pointer to the button.
    /// </summary>
    private const string Words = "color=\"#fff4d6\" size=\"24\" align=\"Middle\" catchesPointer=\"false\"";

    protected override void OnCreated()
    {
        AddFlatCamera();
        AddPanel(Panel());
        // The exit leads back to the game, if it runs.
        var hasGame = Partner.ManagerOrNone<UIManager>() is not null;
        var main = Owner.Add<HomeMain>();
        main.bgList = [AddRoom("coach/room"), AddRoom("rooms/last_ladle_room")];
        main.roleList = [AddWalker("wren", -3), AddWalker("tam", 2)];
        On("Exit", hasGame ? main.ExitClick : GameLoop.Quit);
        On("Config", main.ConfigClick);
        On("RScale", main.RScaleClick);
        On("BGScale", main.BGScaleClick);
        On("Shake", main.ShakeSwitchClick);
        On("Room", main.ChangeBGClick);
        On("BGHeightControl/Up", main.BGUp);
        On("BGHeightControl/Down", main.BGDown);
        On("CameraControl/Up", main.CameraUp);
        On("CameraControl/Down", main.CameraDown);
        // ValueChange takes no argument, so the new value passed by the event is dropped here. The
        // path names the inner of two nested objects called Slider; the outer one also holds the
        // number's text.
        World.Find("ConfigPanel")!.Find("Slider/Slider")!.Get<Slider>()!.Changed += _ => main.ValueChange();
    }

    /// <summary>
    /// Looks for the name in the whole world first, then below ConfigPanel, where a name such as
    /// "CameraControl/Up" is a path. A name found in neither place fails here with a null
    /// reference, while the stage is being created.
    /// </summary>
    private static void On(string name, Action action) =>
        (World.Find(name) ?? World.Find("ConfigPanel")!.Find(name))!.Get<Button>()!.Clicked += action;

    private static SceneObject AddRoom(string picture)
    {
        var room = AddPicture(picture, Screen.DesignWidth / 2f, Screen.DesignHeight / 2f).Owner;
        var limits = room.Add<BGTest>();
        (limits.left, limits.right) = (-3, 3);
        return room;
    }

    /// <summary>
    /// TestRole sits on the outer object and the skeleton on its child, so the figure follows
    /// wherever the outer object is moved. Both starting places, -3 and 2, lie within the limits
    /// that AddRoom sets.
    /// </summary>
    private static SceneObject AddWalker(string name, float x)
    {
        var walker = new SceneObject(name) { LocalPosition = new(x, -2.9f, 0) };
        var figure = new SceneObject("Figure", walker).Add<SkeletonRenderer>();
        (figure.Data, figure.SortingOrder, figure.IsAutomatic) = (Pictures.Find<SkeletonData>("skeletons/" + name), 10, true);
        walker.Add<TestRole>();
        return walker;
    }

    /// <summary>
    /// Rows of buttons are 60 high and 72 apart, at 24, 96, 168 and 240, with the slider below at
    /// 336. The knob's way is inset by 14, half the knob's width of 28, so that the knob stays
    /// within the slider at both ends.
    /// </summary>
    private static string Panel() => $"""
        {Press("Exit", "right top 24 24 180 64", "Exit")}
        {Press("Config", "left top 24 24 180 64", "Measures")}
        <Object name="ConfigPanel" rect="left top 24 104 420 470">
          <Image sprite="ui/panel" kind="Sliced" />
          {Press("RScale", "left top 24 24 180 60", "角色1")}
          {Press("BGScale", "right top 24 24 180 60", "背景1")}
          {Press("Shake", "left top 24 96 180 60", "震动：关")}
          {Press("Room", "right top 24 96 180 60", "Next room")}
          {Steps("BGHeightControl", "BGHeight", "Room", 168)}
          {Steps("CameraControl", "Height", "Camera", 240)}
          <Object name="Slider" rect="left top 24 336 372 64">
            <Object name="Slider" rect="left middle 0 0 270 40">
              <HitArea /><Slider minimum="0.5" maximum="2" fill="Fill" handle="Way/Knob" />
              <Object name="Line" rect="stretch middle 0 0 0 10"><Image color="#0b0f26" catchesPointer="false" /></Object>
              <Object name="Fill" rect="stretch middle 0 0 0 10"><Image color="#ffcf73" catchesPointer="false" /></Object>
              <Object name="Way" rect="fill 14 0"><Object name="Knob" rect="left middle 0 0 28 28" pivot="0.5 0.5"><Image sprite="ui/dot" color="#fff4d6" catchesPointer="false" /></Object></Object>
            </Object>
            <Object name="Text" rect="right middle 0 0 80 40"><Label text="1" {Words} /></Object>
          </Object>
        </Object>
        """;

    private static string Press(string name, string rect, string text) => $"""
        <Object name="{name}" rect="{rect}"><Image sprite="ui/panel_plain" kind="Sliced" /><Button /><Object name="Text" rect="fill 0 8 0 0"><Label text="{text}" {Words} /></Object></Object>
        """;

    /// <summary>
    /// The children must be called Down and Up, as OnCreated wires those paths. The two buttons and
    /// the number take 130 + 100 + 130 = 360 of the 372 in width, which leaves 6 on either side of
    /// the number.
    /// </summary>
    private static string Steps(string name, string number, string what, int y) => $"""
        <Object name="{name}" rect="left top 24 {y} 372 60">
          {Press("Down", "left middle 0 0 130 60", what + " −")}
          <Object name="{number}" rect="center 100 40"><Label text="0" {Words} /></Object>
          {Press("Up", "right middle 0 0 130 60", what + " +")}
        </Object>
        """;
}
