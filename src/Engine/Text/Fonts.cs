using System.Runtime.InteropServices;
using System.Text;
using HarfBuzzSharp;
using SkiaSharp;

namespace Engine;

/// <summary>Finds a typeface for each character: one of the program's own, or a system font as a fallback.</summary>
internal static class Fonts
{
    /// <summary>Widths are measured at this size and scaled, so that they don't depend on the resolution.</summary>
    private const int MeasureSize = 1000;

    // Ligatures are disabled, since they would hide the kerning of a pair.
    private static readonly Feature[] PairByPair = [.. new[] { "liga", "clig", "ccmp" }.Select(name => new Feature(Tag.Parse(name), 0, 0, uint.MaxValue))];

    private static readonly Dictionary<(Rune Letter, bool Bold), SKTypeface> Faces = [];
    private static readonly Dictionary<(Rune Letter, bool Bold), float> Widths = [];
    private static readonly Dictionary<(Rune First, Rune Second, bool Bold), float> Kerns = [];
    private static readonly Dictionary<SKTypeface, SKFont> Measures = [];
    private static readonly Dictionary<SKTypeface, Font?> Shapers = [];
    private static readonly SKTypeface[] Main = [Open("NotoSans-Regular.ttf"), Open("NotoSans-Bold.ttf"), Open("NotoSansSC-Regular.otf"), Open("NotoSansSC-Bold.otf")];

    // Japanese fonts have other forms of some Chinese characters, and a system may have both.
    private static readonly string[] Languages = ["zh-CN"];

    /// <summary>Loads the typefaces in advance, which would otherwise delay the first text.</summary>
    public static void Prepare() => Measure(Main[0]);

    public static SKTypeface Face(Rune letter, bool bold)
    {
        if (Faces.TryGetValue((letter, bold), out var face))
            return face;
        var index = bold ? 1 : 0;
        face = Has(Main[index], letter) ? Main[index] : Has(Main[index + 2], letter) ? Main[index + 2]
            : SKFontManager.Default.MatchCharacter(null, bold ? SKFontStyle.Bold : SKFontStyle.Normal, Languages, letter.Value) ?? Main[index];
        return Faces[(letter, bold)] = face;
    }

    /// <summary>The advance width of a character, for a type size of 1.</summary>
    public static float Width(Rune letter, bool bold)
    {
        if (Widths.TryGetValue((letter, bold), out var width))
            return width;
        return Widths[(letter, bold)] = Measure(Face(letter, bold)).MeasureText(letter.ToString()) / MeasureSize;
    }

    /// <summary>The kerning of a pair of characters: an adjustment to the first one's width, mostly negative.</summary>
    public static float Kern(Rune first, Rune second, bool bold)
    {
        if (Kerns.TryGetValue((first, second, bold), out var kern))
            return kern;
        // Only for the main typeface: characters of others need no kerning, and some of those files are huge.
        var face = Main[bold ? 1 : 0];
        if (face == Face(first, bold) && face == Face(second, bold) && Shaper(face) is { } shaper && Advance(shaper, $"{first}{second}", 2) is { } together && Advance(shaper, first.ToString(), 1) is { } alone)
            kern = (together - alone) / (float)MeasureSize;
        return Kerns[(first, second, bold)] = kern;
    }

    /// <summary>The advance width of the first character, or none if the number of glyphs isn't that of the characters.</summary>
    private static int? Advance(Font shaper, string text, int count)
    {
        using var buffer = new HarfBuzzSharp.Buffer();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        shaper.Shape(buffer, PairByPair);
        var places = buffer.GetGlyphPositionSpan();
        return places.Length == count ? places[0].XAdvance : null;
    }

    private static Font? Shaper(SKTypeface face)
    {
        if (Shapers.TryGetValue(face, out var shaper))
            return shaper;
        using var file = face.OpenStream(out var index);
        if (file is { Length: > 0 })
        {
            // The shaper keeps using this memory until the program ends.
            var memory = Marshal.AllocHGlobal(file.Length);
            file.Read(memory, file.Length);
            using var blob = new Blob(memory, file.Length, MemoryMode.ReadOnly);
            using var shapes = new Face(blob, index);
            shaper = new(shapes);
            shaper.SetScale(MeasureSize, MeasureSize);
            shaper.SetFunctionsOpenType();
        }
        return Shapers[face] = shaper;
    }

    private static SKFont Measure(SKTypeface face)
    {
        if (!Measures.TryGetValue(face, out var font))
            Measures[face] = font = new(face, MeasureSize) { Hinting = SKFontHinting.None, LinearMetrics = true, Subpixel = true };
        return font;
    }

    private static bool Has(SKTypeface face, Rune letter) => Measure(face).ContainsGlyph(letter.Value);

    private static SKTypeface Open(string file)
    {
        var path = Path.Combine(AppContext.BaseDirectory, "fonts", file);
        return SKTypeface.FromFile(path) ?? throw new FileNotFoundException($"The game's folder lacks a typeface: {path}");
    }
}
