namespace Engine;

/// <summary>The size of the window in pixels, and the resolution at which the 3D world is rendered.</summary>
public static class Screen
{
    public const int DesignWidth = 1920;
    public const int DesignHeight = 1080;

    public static int Width { get; private set; } = DesignWidth;
    public static int Height { get; private set; } = DesignHeight;

    /// <summary>Whether the window is clearly taller than wide, so that screens use a portrait layout.</summary>
    public static bool IsUpright => Height >= Width * 1.2f;

    /// <summary>The height in full screen; 0 when the window has a requested size, or the system doesn't report it.</summary>
    public static int FullHeight { get; set; }

    public static Rect SafeArea => new(0, 0, Width, Height);

    /// <summary>The requested resolution of the 3D world; the window keeps its own.</summary>
    public static int WorldWidth { get; private set; } = DesignWidth;
    public static int WorldHeight { get; private set; } = DesignHeight;

    /// <summary>The actual resolution of the world: with the window's aspect ratio, and never higher than the window's.</summary>
    public static (int Width, int Height) WorldPicture => HasWorldSize && WorldHeight < Height ? ((int)MathF.Round((float)Width * WorldHeight / Height), WorldHeight) : (Width, Height);

    /// <summary>Whether the game has requested a resolution; until then the world has that of the window.</summary>
    private static bool HasWorldSize { get; set; }

    public static bool IsFullScreen { get; set; }

    public static int TargetFrameRate { get; set; } = 60;

    /// <summary>Whether any of the window can be seen: it isn't minimised, on another workspace or behind others.</summary>
    public static bool IsSeen { get; private set; } = true;

    public static event Action? Resized;

    public static void SetResolution(int width, int height, bool fullScreen)
    {
        WorldWidth = Math.Max(1, width);
        WorldHeight = Math.Max(1, height);
        HasWorldSize = true;
        IsFullScreen = fullScreen;
    }

    /// <summary>Called by the window in each frame; the size is in pixels.</summary>
    public static void WindowIs(int width, int height, bool isSeen = true)
    {
        IsSeen = isSeen;
        if (width < 1 || height < 1 || width == Width && height == Height)
            return;
        Width = width;
        Height = height;
        Guard.Run(Resized);
    }
}
