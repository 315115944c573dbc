using SkiaSharp;

namespace Engine.Desktop.Tests;

public sealed class ResourcesTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("resources").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_hundred_pictures_come_go_and_come_again()
    {
        var (code, output) = PlayerRun.Rehearse(_folder, "resources", "at 5.2 shot full.png", "at 10.5 shot empty.png", "at 15.9 shot again.png");
        Assert.True(code == 0, output);
        foreach (var held in new[] { 100, 57, 1, 0 })
            Assert.Contains($"保留{held}Roots", output);
        var (full, empty, again) = (Read("full.png"), Read("empty.png"), Read("again.png"));
        Assert.True(full.Distinct().Count() > 100);
        Assert.Single(empty.Distinct());
        // On a slow machine, the last one or two may still be loading.
        Assert.InRange(full.Zip(again).Count(pixel => pixel.First != pixel.Second), 0, full.Length / 40);
    }

    [Fact]
    public void Two_scenes_take_turns_and_show_how_far_they_are()
    {
        var (code, output) = PlayerRun.Rehearse(_folder, "scenes", "at 0.6 shot way.png", "at 1.1 shot far.png", "at 2.2 shot first.png", "at 5 shot second.png", "at 5.1 quit");
        Assert.True(code == 0, output);
        int LitPart(string name) => Read(name).Count(static pixel => pixel is { Red: > 240, Green: > 150 and < 200, Blue: < 100 });
        Assert.True(LitPart("far.png") > LitPart("way.png") + 100);
        // Behind the places is sky, and each has its own.
        var (first, second) = (Read("first.png"), Read("second.png"));
        Assert.True(first[0].Blue > 100 && second[0].Blue > 100 && first.Zip(second).Count(pixel => pixel.First != pixel.Second) > first.Length / 2);
    }

    /// <summary>The part of a picture where pictures stand, without the line below them.</summary>
    private SKColor[] Read(string name)
    {
        using var picture = SKBitmap.Decode(Path.Combine(_folder, name));
        return picture.Pixels[..(picture.Width * picture.Height * 9 / 10)];
    }
}
