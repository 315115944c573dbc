namespace GenWorld;

/// <summary>Perlin noise: 0 to 1, and a half on every whole number.</summary>
internal static class PerlinNoise
{
    public static float At(float x, float y)
    {
        var (left, low) = (MathF.Floor(x), MathF.Floor(y));
        var (dx, dy) = (x - left, y - low);
        var (column, row) = ((int)left, (int)low);
        var lower = Mix(Slope(column, row, dx, dy), Slope(column + 1, row, dx - 1, dy), dx);
        var upper = Mix(Slope(column, row + 1, dx, dy - 1), Slope(column + 1, row + 1, dx - 1, dy - 1), dx);
        return Math.Clamp(Mix(lower, upper, dy) * 0.7071f + 0.5f, 0, 1);
    }

    private static float Mix(float from, float to, float share) => from + (to - from) * share * share * share * (share * (share * 6 - 15) + 10);

    // Each grid point has a gradient of its own.
    private static float Slope(int column, int row, float dx, float dy)
    {
        var hash = unchecked((uint)column * 374761393u + (uint)row * 668265263u);
        hash = (hash ^ hash >> 13) * 1274126177u;
        var (sin, cos) = MathF.SinCos((hash ^ hash >> 16) * (MathF.Tau / uint.MaxValue));
        return dx * cos + dy * sin;
    }
}
