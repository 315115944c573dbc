using SkiaSharp;

namespace Engine.Desktop;

/// <summary>Saves pixels as an image file.</summary>
internal static class Screenshot
{
    /// <param name="path">A PNG file, or a WebP file, which is a tenth of the size.</param>
    /// <param name="pixels">RGBA, bottom row first.</param>
    public static void Save(string path, int width, int height, byte[] pixels)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        var rows = bitmap.GetPixelSpan();
        for (var row = 0; row < height; row++)
            pixels.AsSpan(row * width * 4, width * 4).CopyTo(rows[((height - 1 - row) * width * 4)..]);
        if (Path.GetDirectoryName(Path.GetFullPath(path)) is { } folder)
            Directory.CreateDirectory(folder);
        using var file = File.Create(path);
        bitmap.Encode(file, path.EndsWith(".webp", StringComparison.Ordinal) ? SKEncodedImageFormat.Webp : SKEncodedImageFormat.Png, 85);
    }
}
