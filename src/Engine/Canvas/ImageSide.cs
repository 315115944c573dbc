namespace Engine;

/// <summary>The side from which an image fills.</summary>
public enum ImageSide
{
    Left,
    Bottom,
    Right,
    Top,
}
