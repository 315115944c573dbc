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

    /// <summary>Chinese and its like: a line may end on either side of it.</summary>
    public readonly bool IsWide => Letter.Value is >= 0x2e80 and <= 0xd7ff or >= 0xf900 and <= 0xfaff or >= 0xfe30 and <= 0xfe4f or >= 0xff00 and <= 0xffef or >= 0x20000 and <= 0x3ffff;
}
