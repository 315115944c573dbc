namespace Engine;

/// <summary>What a camera clears before it draws.</summary>
public enum CameraClear
{
    Sky,
    Color,
    /// <summary>Clears only the depth buffer, and draws over the existing picture.</summary>
    Depth,
    Nothing,
}
