using SkiaSharp;

namespace Engine.Desktop.Tests;

public sealed class BoardTests(BoardRun run) : IClassFixture<BoardRun>
{
    // Places on the design's 1920 × 1080 from the upper left; the fields are 240 × 270.
    [Theory]
    [InlineData("plain", 120, 135, "ff0000")]
    [InlineData("grey", 360, 135, "4c4c4c")]
    [InlineData("filled with another colour", 600, 135, "0000ff")]
    [InlineData("half transparent", 840, 135, "808080")]
    [InlineData("additive", 1080, 135, "ffff00")]
    [InlineData("higher order over a later one", 1320, 135, "00ff00")]
    [InlineData("a group's order counts for what is in it", 1560, 135, "00ff00")]
    [InlineData("hidden", 1800, 135, "000000")]
    [InlineData("a layer that the camera leaves out", 120, 405, "000000")]
    [InlineData("an unloaded picture", 360, 405, "000000")]
    [InlineData("mirrored: the right half is left", 560, 405, "00ff00")]
    [InlineData("mirrored: the left half is right", 640, 405, "ff0000")]
    [InlineData("nine-slice: the middle stretches", 760, 405, "00ff00")]
    [InlineData("the nearer mesh hides the farther one", 1080, 405, "00ff00")]
    [InlineData("an image effect on one camera's part", 1320, 405, "ffffff")]
    [InlineData("a press is seen where it was made", 1560, 405, "00ff00")]
    [InlineData("typed Chinese and a key", 1800, 405, "00ff00")]
    [InlineData("a letter in the world", 120, 675, "00ff00")]
    [InlineData("a canvas before a camera", 360, 675, "00ff00")]
    [InlineData("a sprite that hangs on a canvas", 600, 675, "00ff00")]
    [InlineData("tinted particles", 840, 675, "00ff00")]
    [InlineData("a material that sees what lies behind it", 1080, 675, "00ff00")]
    [InlineData("a canvas in the world over a sprite of lower order", 1320, 675, "00ff00")]
    [InlineData("a mesh hides the sprite behind it", 1560, 675, "00ff00")]
    [InlineData("an effect whose shader is missing", 1800, 675, "00ff00")]
    [InlineData("a sky from a picture", 600, 945, "00ff00")]
    [InlineData("a canvas inside both masks", 60, 1000, "ffffff")]
    [InlineData("outside the inner mask", 180, 1000, "000000")]
    [InlineData("outside the outer mask", 60, 900, "000000")]
    public void Shows(string what, int x, int y, string color)
    {
        Assert.True(run.Code == 0 && run.Picture is not null, run.Output);
        var shown = run.Picture!.GetPixel(x * run.Picture.Width / 1920, y * run.Picture.Height / 1080);
        var wanted = SKColor.Parse(color);
        var distance = Math.Abs(shown.Red - wanted.Red) + Math.Abs(shown.Green - wanted.Green) + Math.Abs(shown.Blue - wanted.Blue);
        Assert.True(distance <= 6, $"{what}: {shown} instead of {wanted}");
    }
}
