using SkiaSharp;

namespace Engine.Desktop.Tests;

/// <summary>Clicks through stages that need the game's data.</summary>
public sealed class StageTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("stage").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Theory]
    [InlineData("sounds", 600, 140)]
    [InlineData("languages", 1790, 72)]
    [InlineData("fight", 960, 540)]
    [InlineData("tickets", 960, 700)]
    [InlineData("trials", 960, 950)]
    [InlineData("hexagons", 960, 700)]
    public void Runs_and_answers_a_click(string stage, int x, int y)
    {
        var (code, output) = PlayerRun.Rehearse(_folder, stage, $"at 0.5 move {x} {y}", "at 0.6 press", "at 0.7 release", "at 1 quit");
        Assert.True(code == 0, output);
    }

    [Fact]
    public void A_run_that_lacks_its_expected_error_fails() => Assert.Equal(1, PlayerRun.Rehearse(_folder, "checks", "expect error", "at 0.1 quit").Code);

    [Fact]
    public void A_canvas_stays_sharp_over_a_coarse_world()
    {
        var (code, output) = PlayerRun.Rehearse(_folder, "checks", "at 0.1 key Space", "at 0.2 shot coarse.png");
        Assert.True(code == 0, output);
        Assert.Equal(255, ColorAt("coarse.png", 841, 945).Green);
    }

    [Fact]
    public void Meshes_and_mist_need_no_more_than_plain_OpenGL()
    {
        var file = Path.Combine(_folder, "rehearsal.txt");
        File.WriteAllText(file, "at 0.1 quit");
        // Mesa's simplest driver has no multisampling, and without this extension it checks framebuffers as OpenGL 3.3 does.
        var (code, output) = PlayerRun.StartBy("GALLIUM_DRIVER=softpipe MESA_EXTENSION_OVERRIDE=-GL_ARB_ES2_compatibility MESA_DEBUG=1 \"$@\"", _folder, "--stage", "meshes", "--size", "320x180", "--rehearse", file);
        Assert.True(code == 0 && !output.Contains("GL_INVALID"), output);
    }

    // The pointer is pressed at the first place and released at the second; the picture must differ at the third.
    [Theory]
    [InlineData("bag", 1652, 500, 1652, 500, 1652, 500)]
    [InlineData("pages", 1100, 420, 700, 420, 880, 400)]
    [InlineData("widgets", 700, 300, 820, 420, 820, 420)]
    [InlineData("figures", 960, 500, 960, 500, 804, 488)]
    [InlineData("room", 110, 56, 110, 56, 160, 480)]
    [InlineData("sign", 700, 560, 1200, 560, 950, 560)]
    [InlineData("mask", 0, 0, 0, 0, 1600, 500)]
    [InlineData("blows", 0, 0, 0, 0, 585, 660)]
    [InlineData("lens", 960, 300, 960, 300, 100, 300)]
    [InlineData("shapes", 0, 0, 0, 0, 174, 400)]
    public void Shows_what_a_hand_or_the_time_has_moved(string stage, int fromX, int fromY, int toX, int toY, int x, int y)
    {
        var (code, output) = PlayerRun.Rehearse(_folder, stage, "at 0.2 shot before.png", $"at 0.3 move {fromX} {fromY}", "at 0.4 press",
            $"at 0.5 move {toX} {toY}", "at 0.7 release", "at 1.4 shot after.png", "at 1.5 quit");
        Assert.True(code == 0, output);
        var (before, after) = (ColorAt("before.png", x, y), ColorAt("after.png", x, y));
        Assert.True(Math.Abs(before.Red - after.Red) + Math.Abs(before.Green - after.Green) + Math.Abs(before.Blue - after.Blue) > 30, $"{before} and {after}");
    }

    private SKColor ColorAt(string file, int x, int y)
    {
        using var picture = SKBitmap.Decode(Path.Combine(_folder, file));
        return picture.GetPixel(x * picture.Width / 1920, y * picture.Height / 1080);
    }
}
