namespace Engine;

/// <summary>Graphics quality settings.</summary>
public static class Quality
{
    /// <summary>The number of mip levels that are skipped for textures in the world, 0 to 3.</summary>
    public static int TextureLimit { get; set; }

    /// <summary>Shadows have hard edges.</summary>
    public static bool HasHardShadowsOnly { get; set; }
}
