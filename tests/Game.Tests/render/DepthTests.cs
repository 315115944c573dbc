namespace Game.Tests.render;

public sealed class DepthTests : GameTest
{
    private static readonly Texture? None = null;

    [Fact]
    public void A_camera_draws_into_targets_that_follow_the_chosen_size_and_go_with_it()
    {
        var camera = new SceneObject("eye").Add<Camera>();
        var depths = camera.Owner.Add<DepthTexureManager>();
        GameLoop.Frame(Clock.Step);
        Assert.Same(depths, DepthTexureManager.Instance);
        var first = depths.CameraRenderTex;
        depths.Refresh(1280, 720);
        Assert.False(Alive(first));
        Assert.Equal((1280, 720), (camera.Draft!.Width, camera.Draft.Height));
        Assert.Equal((1280, 720), (camera.DepthMap!.Width, camera.DepthMap.Height));
        Assert.Same(camera.DepthMap, Graphics.Globals.GetTexture("_DepthTex"));
        depths.DestroyNow();
        Assert.Equal((None, None, None), (camera.Draft, camera.DepthMap, Graphics.Globals.GetTexture("_DepthTex")));
        Assert.Null(DepthTexureManager.Instance);
    }
}
