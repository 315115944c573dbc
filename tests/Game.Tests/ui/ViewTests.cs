using System.Reflection;

namespace Game.Tests.ui;

public class ViewTests : StartedGameTest
{
    [Fact]
    public void Every_function_that_the_program_calls_is_there()
    {
        var missing = typeof(LuaManager).GetFields(BindingFlags.Instance | BindingFlags.Public)
            .Where(field => field.FieldType.IsAssignableTo(typeof(Delegate)) && field.GetValue(Partner.Manager<LuaManager>()) is null);
        Assert.Empty(missing.Select(field => field.Name));
    }

    [Theory]
    [InlineData(0, 0, 0, 1)]
    [InlineData(0, 80, 80, 1840 / 1920f)]
    [InlineData(100, 30, 100, 1790 / 1920f)]
    public void What_covers_one_side_of_the_screen_is_kept_free_on_both(float left, float right, float from, float to)
    {
        var setting = GameSetting.Instance;
        (setting.screenWidthOrigin, setting.screenHeightOrigin) = (1920, 1080);
        setting.safeAreaOrigin = new(left, 0, 1920 - left - right, 1080);
        var node = new SceneObject("Node", Panels.uiCanvas);
        var rect = node.Add<RectLayout>();
        Panels.ApplySafeArea(node);
        Assert.Equal((new(from / 1920, 0), new(to, 1)), (rect.AnchorMin, rect.AnchorMax));
    }

    [Fact]
    public void A_view_of_the_train_brings_its_own_things_and_hides_those_of_the_last()
    {
        Panels.SetCamera(default, default, default, 0, "");
        var rig = new SceneObject("FreeCamera").Add<FreeCamera>();
        var camera = new SceneObject("Main_Camera", rig.Owner);
        var (near, far) = (new SceneObject("Near", camera), new SceneObject("Far", camera));
        near.SetActive(false);
        var train = new SceneObject("Train").Add<Plume.InternalTrainManager>();
        (train.MainCamera, train.isSpeed, train._viewField2) = (camera.Add<Camera>(), true, 70);
        train.TrainCameraCA = new() { trainCameraList = [new() { nodePath = "Far" }, new() { nodePath = "Near", isRushView = true, isCanMove = true }] };
        Partner.Manager<TrainManager>().InternalTrainManager = train;
        Panels.SetCamera(new(1, 2, 3), new(0, 90, 0), new(0, 0, -4), 1, "Far");
        Assert.Equal((true, false, true, 70f), (near.Active, far.Active, rig.enableInputCapture, train.MainCamera.FieldOfView));
        Assert.Equal((new(1, 2, 3), new(0, 0, -4)), (rig.Owner.Position, camera.LocalPosition));
    }
}
