using System.Text;

namespace Engine;

/// <summary>A letter or icon in its place.</summary>
public struct TextLetter
{
    /// <summary>Where it stands in the text as written, tags included.</summary>
    public int Index;
    public Rune Letter;

    /// <summary>A picture in place of a letter.</summary>
    public Sprite? Icon;
    public float Size;
    public bool IsBold;
    public bool IsItalic;

    /// <summary>Replaces the text's own colour.</summary>
    public Color? Color;

    /// <summary>The distance from the start of its line.</summary>
    public float X;
    public float Width;
}
