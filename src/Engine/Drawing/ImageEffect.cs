namespace Engine;

/// <summary>A step that a camera's finished picture goes through; put beside the camera, in the order of the components.</summary>
public class ImageEffect : Component
{
    /// <summary>A shader that doesn't exist leaves the picture as it is.</summary>
    public Material? Material { get; set; }

    /// <summary>The material's pass, or all of them.</summary>
    public int Pass { get; set; } = -1;

    /// <summary>Makes the next picture from the last; an effect that writes nothing leaves the picture unchanged.</summary>
    protected internal virtual void Apply(Texture source, Texture target) => Graphics.Blit(source, target, Material, Pass);
}
