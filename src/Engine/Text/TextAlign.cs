namespace Engine;

/// <summary>The alignment of a text in its rectangle: first vertical, then horizontal.</summary>
public enum TextAlign
{
    TopLeft, Top, TopRight,
    Left, Middle, Right,
    BottomLeft, Bottom, BottomRight,
}
