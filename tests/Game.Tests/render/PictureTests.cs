using GenWorld;
using KxEffect;

namespace Game.Tests.render;

public sealed class PictureTests : GameTest
{
    [Theory]
    [InlineData(7, 0, 960, 540, 6, 1.407f)]
    [InlineData(0, 0, 960, 540, 1, 1.407f)]
    [InlineData(7, -1, 1920, 540, 7, 1.407f)]
    public void Spilling_light_is_measured_by_the_screen(float diffusion, float ratio, int width, int height, int levels, float reach)
    {
        var measured = BloomPyramid.Measure(1920, 1080, diffusion, ratio);
        Assert.Equal((width, height, levels), (measured.Width, measured.Height, measured.Iterations));
        Assert.Equal(reach, measured.SampleScale, 0.1f);
    }

    [Fact]
    public void Glow_stops_where_pictures_get_too_small()
    {
        Assert.Equal([(960, 540), (480, 270), (240, 135), (120, 67)], BloomEffect.Sizes(1920, 1080, 4));
        Assert.Equal([(32, 4), (16, 2)], BloomEffect.Sizes(64, 8, 4));
    }

    [Fact]
    public void Where_a_land_is_mirrored_its_sails_are_on_the_other_side()
    {
        ComponentTypes.Register(typeof(SceneryRow).Assembly);
        var (picture, hubs) = (new Sprite(new Texture(1920, 460)), Template.Read("<Object><Object position='-5 1 0' /></Object>", "hubs", (_, _) => null));
        var row = Template.Read("<Object><SceneryRow first='0' count='2' sprite='land' sails='sails' hubs='hubs' /></Object>", "row", (path, _) => path == "hubs" ? hubs : picture);
        Assert.Equal([0, -5, 19.2f, 24.2f], row.Instantiate().Get<SceneryRow>()!.Copies.Select(static copy => copy.Owner.Position.x));
    }

    [Fact]
    public void A_profile_changes_only_what_it_names()
    {
        var camera = new SceneObject("camera");
        var effect = camera.Add<KXUBer>();
        effect.LensDistortion.intensity = 7;
        effect.profile = MaterialText.Read("Bloom.intensity 3\nVignette.rounded 1\nGrading.colorFilter #ff8000", "evening", (_, _) => null);
        Assert.Equal((3, 1, true, 7), (effect.Bloom.intensity, effect.Bloom.threshold, effect.Vignette.rounded, effect.LensDistortion.intensity));
        Assert.Equal(128 / 255f, effect.ColorGrading.colorFilter.g, 0.01f);
        effect.Bloom.intensity = 5;
        effect.Save();
        Assert.Equal(5, effect.profile!.Values.GetFloat("Bloom.intensity"));
    }

    [Fact]
    public void A_profile_keeps_curves_also_when_they_get_shorter()
    {
        var effect = new SceneObject("camera").Add<KXUBer>();
        effect.profile = MaterialText.Read("Grading.redCurve.0 0 0.2 0 0\nGrading.redCurve.1 0.5 0.6 0 0\nGrading.redCurve.2 1 1 0 0", "evening", (_, _) => null);
        Assert.Equal([0.2f, 0.6f, 1], new[] { 0, 0.5f, 1 }.Select(effect.ColorGrading.redCurve.At));
        Assert.Equal(0.5f, effect.ColorGrading.blueCurve.At(0.5f));
        effect.ColorGrading.redCurve = Curve.Line(1, 0);
        effect.Save();
        effect.ColorGrading.redCurve = Curve.Line(0, 1);
        effect.Refresh();
        Assert.Equal([1, 0.5f, 0], new[] { 0, 0.5f, 1 }.Select(effect.ColorGrading.redCurve.At));
    }

    [Fact]
    public void Fog_and_sky_come_back_as_they_were()
    {
        (RenderSettings.HasFog, RenderSettings.FogColor, RenderSettings.FogDensity) = (true, Color.White, 0.5f);
        var before = RenderSettingsUtil.GetCurrentRenderSettingsData();
        RenderSettingsUtil.SetFog(new() { IsChangeFog = true, FogEnable = true, StrFogColor = "255,128,0", StrFogMode = "Linear", Density = 0.1f });
        Assert.Equal((new Color(1, 128 / 255f, 0, 0), FogCurve.Linear), (RenderSettings.FogColor, RenderSettings.FogCurve));
        RenderSettingsUtil.SetRenderSettings(before);
        Assert.Equal((Color.White, 0.5f, FogCurve.ExponentialSquared), (RenderSettings.FogColor, RenderSettings.FogDensity, RenderSettings.FogCurve));
        RenderSettingsUtil.SetFog(new() { IsChangeFog = true });
        Assert.False(RenderSettings.HasFog);
    }

    [Fact]
    public void A_hoarding_shows_each_of_its_posters()
    {
        var board = new SceneObject("hoarding").Add<AdBoardView>();
        var paper = new Material("");
        board.Owner.Add<MeshRenderer>().Materials.Add(paper);
        board.imgList = [new(1, 1), new(1, 1), new(1, 1)];
        board.OnKXMLoaded();
        GameLoop.RunFor(board.intervalTime / 2);
        foreach (var poster in board.imgList)
        {
            Assert.Same(poster, paper.Values.GetTexture("_MainTex"));
            GameLoop.RunFor(board.intervalTime);
        }
    }

    [Fact]
    public void A_shaken_picture_comes_to_rest_where_it_was()
    {
        var camera = new SceneObject("camera").Add<Camera>();
        var view = camera.View;
        camera.Owner.Add<CameraShaker>().shake();
        GameLoop.RunFor(0.1);
        Assert.NotEqual(view, camera.View);
        GameLoop.RunFor(0.2);
        Assert.Equal(view, camera.View);
    }

    [Fact]
    public void Hexagons_lie_in_shifted_rows()
    {
        var place = HexagonWorld.CalculateOffset(3, 1, HexagonWorld.Grid.Hexagon);
        Assert.Equal((6.062f, 1.5f), (MathF.Round(place.x, 3), place.y));
        Assert.Equal(3.464f, new SceneObject("land").Add<HexagonWorld>().WorldToGrid(new(2.6f, 0)).x, 0.001f);
        Assert.Equal([1, 0.5f, 0], new[] { 14f, 20, 30 }.Select(new GenWorld.World().CalculateFalloff));
    }

    [Fact]
    public void A_land_grows_around_its_viewer_and_is_the_same_for_the_same_seed()
    {
        static string Grow()
        {
            var land = new SceneObject("land").Add<HexagonWorld>();
            (land.autoGenerate, land.randomSeed, land.seed, land.viewDst) = (false, false, 5, 2);
            var hills = new NoiseData { noise = [new() { octaves = 3, scale = 3, strenght = 4, randomSeed = true }] };
            land.world.biomeData = [new() { biomeNoise = hills, tiles = [new() { template = [Template.Read("<Object name='grass' />", "t", (_, _) => null)] }], chunkSettings = new() { waterLevel = -100, mountainLevel = 100 } }];
            land.Generate();
            return string.Join(' ', land.Owner.Children.Select(cell => cell.Position.y));
        }
        var heights = Grow();
        Assert.Equal(heights, Grow());
        Assert.True(heights.Split(' ').Distinct().Count() > 3, heights);
    }
}
