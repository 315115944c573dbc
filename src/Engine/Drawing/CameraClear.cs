namespace Engine;

/// <summary>What a camera does with the picture before it draws.</summary>
public enum CameraClear
{
    Sky,
    Color,
    /// <summary>Draws over what is there, with depth of its own.</summary>
    Depth,
    Nothing,
}
