using System.Text;
using SkiaSharp;

namespace Engine;

/// <summary>Finds the typeface that has a letter: Noto Sans, its Chinese sister, or whatever else the machine has.</summary>
internal static class Fonts
{
    private const string Latin = "Noto Sans";
    private const string Chinese = "Noto Sans CJK SC";

    /// <summary>Widths are measured at this size and scaled, so that they don't depend on how a text is drawn.</summary>
    private const float MeasureSize = 1000;

    private static readonly Dictionary<(Rune Letter, bool Bold), SKTypeface> Faces = [];
    private static readonly Dictionary<(Rune Letter, bool Bold), float> Widths = [];
    private static readonly Dictionary<SKTypeface, SKFont> Measures = [];
    private static readonly SKTypeface[] Main = [Open(Latin, false), Open(Latin, true), Open(Chinese, false), Open(Chinese, true)];

    public static SKTypeface Face(Rune letter, bool bold)
    {
        if (Faces.TryGetValue((letter, bold), out var face))
            return face;
        var own = bold ? 1 : 0;
        face = Has(Main[own], letter) ? Main[own] : Has(Main[own + 2], letter) ? Main[own + 2]
            : SKFontManager.Default.MatchCharacter(null, Style(bold), null, letter.Value) ?? Main[own];
        return Faces[(letter, bold)] = face;
    }

    /// <summary>How far the next letter is from this one, for a type size of 1.</summary>
    public static float Width(Rune letter, bool bold)
    {
        if (Widths.TryGetValue((letter, bold), out var width))
            return width;
        return Widths[(letter, bold)] = Measure(Face(letter, bold)).MeasureText(letter.ToString()) / MeasureSize;
    }

    private static SKFont Measure(SKTypeface face)
    {
        if (!Measures.TryGetValue(face, out var font))
            Measures[face] = font = new(face, MeasureSize) { Hinting = SKFontHinting.None, LinearMetrics = true, Subpixel = true };
        return font;
    }

    private static bool Has(SKTypeface face, Rune letter) => Measure(face).ContainsGlyph(letter.Value);

    private static SKTypeface Open(string family, bool bold) => SKTypeface.FromFamilyName(family, Style(bold)) ?? SKTypeface.Default;

    private static SKFontStyle Style(bool bold) => bold ? SKFontStyle.Bold : SKFontStyle.Normal;
}
