namespace Engine;

/// <summary>The window's picture in pixels, and the size that the 3D world is drawn in.</summary>
public static class Screen
{
    public const int DesignWidth = 1920;
    public const int DesignHeight = 1080;

    public static int Width { get; private set; } = DesignWidth;
    public static int Height { get; private set; } = DesignHeight;

    /// <summary>Whether the window is clearly higher than wide, so that screens put things below each other instead of side by side.</summary>
    public static bool IsUpright => Height >= Width * 1.2f;

    /// <summary>How high the picture is in full screen; 0 when the window's size was asked for, or the system doesn't say.</summary>
    public static int FullHeight { get; set; }

    public static Rect SafeArea => new(0, 0, Width, Height);

    /// <summary>The size of the target that the 3D world is drawn into; the window keeps its own.</summary>
    public static int WorldWidth { get; private set; } = DesignWidth;
    public static int WorldHeight { get; private set; } = DesignHeight;

    /// <summary>The size that the world's picture really has: in the window's shape, and never finer than the window.</summary>
    public static (int Width, int Height) WorldPicture => HasWorldSize && WorldHeight < Height ? ((int)MathF.Round((float)Width * WorldHeight / Height), WorldHeight) : (Width, Height);

    /// <summary>Whether the game has chosen that size; until then the world is as fine as the window.</summary>
    private static bool HasWorldSize { get; set; }

    public static bool IsFullScreen { get; set; }

    public static int TargetFrameRate { get; set; } = 60;

    public static event Action? Resized;

    public static void SetResolution(int width, int height, bool fullScreen)
    {
        WorldWidth = Math.Max(1, width);
        WorldHeight = Math.Max(1, height);
        HasWorldSize = true;
        IsFullScreen = fullScreen;
    }

    /// <summary>Called by the window with its real picture size.</summary>
    public static void WindowIs(int width, int height)
    {
        if (width < 1 || height < 1 || width == Width && height == Height)
            return;
        Width = width;
        Height = height;
        Guard.Run(Resized);
    }
}
