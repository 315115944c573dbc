namespace Engine;

/// <summary>Where a text lies in its rectangle, first up and down, then across.</summary>
public enum TextAlign
{
    TopLeft, Top, TopRight,
    Left, Middle, Right,
    BottomLeft, Bottom, BottomRight,
}
