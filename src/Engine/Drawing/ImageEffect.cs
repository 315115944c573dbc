namespace Engine;

/// <summary>A post-processing effect on the finished picture of the camera beside it. Several are applied in the order of the components.</summary>
public class ImageEffect : Component
{
    /// <summary>A shader that doesn't exist leaves the picture as it is.</summary>
    public Material? Material { get; set; }

    /// <summary>The material's pass, or all of them.</summary>
    public int Pass { get; set; } = -1;

    /// <summary>Renders the effect from the source into the target; if it writes nothing, the picture stays unchanged.</summary>
    protected internal virtual void Apply(Texture source, Texture target) => Graphics.Blit(source, target, Material, Pass);
}
