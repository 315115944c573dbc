using SkiaSharp;

namespace Engine.Desktop.Tests;

public sealed class GalleryTests
{
    private const int Pages = 12;

    /// <summary>Nothing throws on any page, and each shows something of its own.</summary>
    [Fact]
    public void Every_page_shows_a_picture()
    {
        var folder = Directory.CreateTempSubdirectory("gallery").FullName;
        try
        {
            var lines = Enumerable.Range(0, Pages).SelectMany(page => new[] { $"at {page + 0.8} shot {page}.png", $"at {page + 0.9} key Right" });
            var (code, output) = PlayerRun.Rehearse(folder, "gallery", [.. lines]);
            Assert.True(code == 0, output);
            Assert.DoesNotContain("There is no picture", output);
            var pictures = Enumerable.Range(0, Pages).Select(page => Colors(Path.Combine(folder, page + ".png"))).ToArray();
            Assert.All(pictures, picture => Assert.True(picture.Distinct().Count() > 20));
            Assert.Equal(Pages, pictures.Select(picture => string.Join(' ', picture)).Distinct().Count());
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static SKColor[] Colors(string file)
    {
        using var picture = SKBitmap.Decode(file);
        return [.. from y in Enumerable.Range(1, 9) from x in Enumerable.Range(1, 16) select picture.GetPixel(x * picture.Width / 17, y * picture.Height / 10)];
    }
}
