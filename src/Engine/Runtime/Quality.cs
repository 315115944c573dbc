namespace Engine;

/// <summary>What the picture may cost.</summary>
public static class Quality
{
    /// <summary>How often the sides of world textures are halved, 0 to 3.</summary>
    public static int TextureLimit { get; set; }

    /// <summary>Shadows have hard edges.</summary>
    public static bool HasHardShadowsOnly { get; set; }
}
