namespace Engine.Desktop;

/// <summary>Whole pixels, counted from the lower left; the right and upper ends are no longer part of it.</summary>
internal readonly record struct PixelArea(int Left, int Bottom, int Right, int Top)
{
    public bool IsEmpty => Left >= Right || Bottom >= Top;

    /// <summary>The pixels whose middles lie between two corners.</summary>
    public static PixelArea Between(Vector2 lowerLeft, Vector2 upperRight) => new(First(lowerLeft.x), First(lowerLeft.y), First(upperRight.x), First(upperRight.y));

    public PixelArea Within(PixelArea other) =>
        new(Math.Max(Left, other.Left), Math.Max(Bottom, other.Bottom), Math.Min(Right, other.Right), Math.Min(Top, other.Top));

    /// <summary>Keeps what is drawn next inside.</summary>
    public unsafe void Limit()
    {
        GL.Enable(GL.ScissorTest);
        GL.Scissor(Left, Bottom, Right - Left, Top - Bottom);
    }

    private static int First(float edge) => (int)MathF.Ceiling(Math.Clamp(edge, -1e6f, 1e6f) - 0.5f);
}
