using System.Text;

namespace Engine;

/// <summary>A letter or icon with its position.</summary>
public struct TextLetter
{
    /// <summary>The index in the original text, including tags.</summary>
    public int Index;
    public Rune Letter;

    /// <summary>The sprite of an icon, or none for a letter.</summary>
    public Sprite? Icon;
    public float Size;
    public bool IsBold;
    public bool IsItalic;

    /// <summary>Overrides the text's colour.</summary>
    public Color? Color;

    /// <summary>The distance from the start of its line.</summary>
    public float X;
    public float Width;

    /// <summary>Whether it is a CJK character: lines can be broken on either side of it.</summary>
    public readonly bool IsWide => Letter.Value is >= 0x2e80 and <= 0xd7ff or >= 0xf900 and <= 0xfaff or >= 0xfe30 and <= 0xfe4f or >= 0xff00 and <= 0xffef or >= 0x20000 and <= 0x3ffff;
}
