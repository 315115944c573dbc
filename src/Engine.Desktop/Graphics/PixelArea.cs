namespace Engine.Desktop;

/// <summary>A rectangle of pixels, counted from the lower left; the right and the upper end are exclusive.</summary>
internal readonly record struct PixelArea(int Left, int Bottom, int Right, int Top)
{
    public bool IsEmpty => Left >= Right || Bottom >= Top;

    /// <summary>The pixels whose centres are between two corners.</summary>
    public static PixelArea Between(Vector2 lowerLeft, Vector2 upperRight) => new(First(lowerLeft.x), First(lowerLeft.y), First(upperRight.x), First(upperRight.y));

    public PixelArea Within(PixelArea other) =>
        new(Math.Max(Left, other.Left), Math.Max(Bottom, other.Bottom), Math.Min(Right, other.Right), Math.Min(Top, other.Top));

    /// <summary>Sets it as the scissor rectangle for what is drawn next.</summary>
    public unsafe void Limit()
    {
        GL.Enable(GL.ScissorTest);
        GL.Scissor(Left, Bottom, Right - Left, Top - Bottom);
    }

    private static int First(float edge) => (int)MathF.Ceiling(Math.Clamp(edge, -1e6f, 1e6f) - 0.5f);
}
