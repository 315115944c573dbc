using System.Globalization;
using System.Runtime.InteropServices;
using System.Xml.Linq;
using Authoring.Build;
using SkiaSharp;
using Svg.Skia;
using Svg.Skia.TypefaceProviders;

namespace Authoring.Pictures;

/// <summary>An SVG file, or one group of it, ready to be drawn at any size.</summary>
public sealed class Drawing : IDisposable
{
    private const int StripHeight = 512;

    /// <summary>The side, in pixels, of the area that one pixel of a sketch covers.</summary>
    private const int SketchStep = 8;

    // A system that lacks the drawings' typeface would use another one.
    private static readonly CustomTypefaceProvider[] Faces =
        [.. new[] { "Regular", "Bold" }.Select(style => new CustomTypefaceProvider(Path.Combine(AppContext.BaseDirectory, "fonts", $"NotoSans-{style}.ttf")))];

    private readonly SKSvg _svg = new();
    private readonly SKPicture _picture;

    // Without this call the library doesn't use SIMD instructions.
    static Drawing() => SKGraphics.Init();

    private Drawing(XElement root, string name, SKRect box)
    {
        Box = box;
        _svg.Settings.TypefaceProviders = [.. Faces, .. _svg.Settings.TypefaceProviders ?? []];
        using var reader = root.CreateReader();
        _picture = _svg.Load(reader) ?? throw new FileFault(name, "it can't be drawn");
    }

    /// <summary>The drawn rectangle in the file's units; y points down.</summary>
    public SKRect Box { get; }

    /// <param name="margin">How far parts may extend beyond the file's view box.</param>
    /// <exception cref="FileFault">The file is no drawing.</exception>
    /// <exception cref="InvalidDataException">It has no such group.</exception>
    public static Drawing Read(byte[] file, string name, string? group = null, SKRect? crop = null, float margin = 0)
    {
        XElement root;
        try
        {
            root = XElement.Load(new MemoryStream(file));
        }
        catch (System.Xml.XmlException failure)
        {
            throw new FileFault(name, failure.Describe());
        }
        if (group is not null)
            root = Alone(root, group) ?? throw new InvalidDataException($"'{name}' has no group '{group}'");
        var box = crop ?? ViewBox(root, name);
        box.Inflate(margin, margin);
        root.SetAttributeValue("viewBox", FormattableString.Invariant($"{box.Left} {box.Top} {box.Width} {box.Height}"));
        root.SetAttributeValue("width", box.Width);
        root.SetAttributeValue("height", box.Height);
        return new(root, name, box);
    }

    /// <summary>The size in pixels at a scale.</summary>
    public SKRectI AreaAt(float scale) => new(0, 0, (int)Math.Ceiling(Box.Width * scale - 0.001f), (int)Math.Ceiling(Box.Height * scale - 0.001f));

    public Pixels Draw(float scale) => Draw(scale, AreaAt(scale));

    /// <summary>Draws a part of it, counted in the drawn pixels from the upper left.</summary>
    public Pixels Draw(float scale, SKRectI area)
    {
        var bytes = GC.AllocateUninitializedArray<byte>(area.Width * area.Height * 4, pinned: true);
        // Blurs and noise on a large sheet take seconds, so several threads draw a strip each.
        Parallel.For(0, (area.Height + StripHeight - 1) / StripHeight, strip => DrawStrip(scale, area, strip * StripHeight, bytes));
        return new(area.Width, area.Height, bytes);
    }

    /// <summary>Draws the visible part, and returns the position of its lower left corner, measured from the upper left corner of the whole; none for an empty picture.</summary>
    public (Pixels Part, int X, int Y)? DrawTrimmed(float scale)
    {
        // A part of a figure covers little of the drawing, so a small sketch finds its area first.
        var sketch = Draw(scale / SketchStep);
        if (sketch.Trim() is not var (rough, x, y))
            return null;
        var low = sketch.Height - y;
        var area = new SKRectI((x - 1) * SketchStep, (low - rough.Height - 1) * SketchStep, (x + rough.Width + 1) * SketchStep, (low + 1) * SketchStep);
        area.Intersect(AreaAt(scale));
        return Draw(scale, area).Trim() is var (part, partX, partY) ? (part, area.Left + partX, area.Bottom - partY) : null;
    }

    public void Dispose() => _svg.Dispose();

    private void DrawStrip(float scale, SKRectI area, int top, byte[] bytes)
    {
        var (row, height) = (area.Width * 4, Math.Min(StripHeight, area.Height - top));
        var strip = bytes.AsSpan((area.Height - top - height) * row, height * row);
        using (var surface = SKSurface.Create(new SKImageInfo(area.Width, height, SKColorType.Rgba8888, SKAlphaType.Premul), Marshal.UnsafeAddrOfPinnedArrayElement(bytes, (area.Height - top - height) * row), row))
        {
            surface.Canvas.Clear(SKColors.Transparent);
            surface.Canvas.Translate(-area.Left, -area.Top - top);
            surface.Canvas.Scale(scale);
            surface.Canvas.DrawPicture(_picture);
        }
        // Textures begin with the lowest row. Drawing upside down instead would round edges differently.
        var kept = new byte[row];
        for (var y = 0; y < height / 2; y++)
        {
            var upper = strip.Slice(y * row, row);
            var lower = strip.Slice((height - 1 - y) * row, row);
            upper.CopyTo(kept);
            lower.CopyTo(upper);
            kept.CopyTo(lower);
        }
    }

    private static SKRect ViewBox(XElement root, string name)
    {
        var numbers = ((string?)root.Attribute("viewBox") ?? "").Split([' ', ','], StringSplitOptions.RemoveEmptyEntries)
            .Select(part => float.TryParse(part, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : float.NaN).ToArray();
        return numbers.Length == 4 && numbers.All(float.IsFinite) && numbers[2] > 0 && numbers[3] > 0
            ? SKRect.Create(numbers[0], numbers[1], numbers[2], numbers[3])
            : throw new FileFault(name, "it has no view box");
    }

    // Keeps the group's ancestors, for their transforms, and all definitions.
    private static XElement? Alone(XElement root, string id)
    {
        var group = root.Descendants().FirstOrDefault(part => (string?)part.Attribute("id") == id);
        if (group is null)
            return null;
        var kept = new XElement(group);
        foreach (var outer in group.Ancestors())
            kept = new XElement(outer.Name, outer.Attributes(), outer == root ? Definitions(root) : null, kept);
        return kept;
    }

    private static IEnumerable<XElement> Definitions(XElement root) => root.Descendants().Where(part => part.Name.LocalName is "defs" or "style");
}
