namespace tarn.home;

/// <summary>Crops textures and scales them down.</summary>
internal static class Photo
{
    /// <summary>Crops the centre of a texture; pixels outside of the source are transparent.</summary>
    public static Texture Cut(Texture from, int width, int height)
    {
        var source = Graphics.Read(from);
        var pixels = new byte[width * height * 4];
        var (left, bottom) = (Math.Max((from.Width - width) / 2, 0), Math.Max((from.Height - height) / 2, 0));
        var row = Math.Min(width, from.Width - left) * 4;
        for (var y = 0; y < Math.Min(height, from.Height - bottom); y++)
            Array.Copy(source, ((bottom + y) * from.Width + left) * 4, pixels, y * width * 4, row);
        return new(width, height, pixels, "Photo") { KeepsPixels = true };
    }

    public static Texture Shrink(Texture from, int width, int height)
    {
        var pixels = new byte[width * height * 4];
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                Sample(from, (float)x / width, (float)y / height, pixels.AsSpan((y * width + x) * 4, 4));
        return new(width, height, pixels, "Photo");
    }

    private static void Sample(Texture from, float across, float up, Span<byte> into)
    {
        var (x, y) = (MathF.Max(0, across * from.Width - 0.5f), MathF.Max(0, up * from.Height - 0.5f));
        var (left, bottom) = ((int)x, (int)y);
        var (right, top) = (Math.Min(left + 1, from.Width - 1), Math.Min(bottom + 1, from.Height - 1));
        for (var channel = 0; channel < 4; channel++)
        {
            var low = float.Lerp(At(left, bottom), At(right, bottom), x - left);
            var high = float.Lerp(At(left, top), At(right, top), x - left);
            into[channel] = (byte)MathF.Round(float.Lerp(low, high, y - bottom));

            byte At(int column, int row) => from.Pixels[(row * from.Width + column) * 4 + channel];
        }
    }
}
