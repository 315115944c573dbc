using System.Globalization;
using System.Xml.Linq;
using Authoring.Build;
using SkiaSharp;
using Svg.Skia;

namespace Authoring.Pictures;

/// <summary>An SVG file, or one group of it, ready to be drawn at any size.</summary>
public sealed class Drawing : IDisposable
{
    private const int StripHeight = 512;

    private readonly SKSvg svg = new();
    private readonly SKPicture picture;

    // Until it is asked to, the library draws as on the plainest processor.
    static Drawing() => SKGraphics.Init();

    private Drawing(XElement root, string name, SKRect box)
    {
        Box = box;
        using var reader = root.CreateReader();
        picture = svg.Load(reader) ?? throw new FileFault(name, "it can't be drawn");
    }

    /// <summary>The part of the file's plane that is drawn; y goes down.</summary>
    public SKRect Box { get; }

    /// <param name="margin">How far around the file's view box to look for what lies outside it.</param>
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
            throw new FileFault(name, $"line {failure.LineNumber}: {failure.Message}");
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

    public Pixels Draw(float scale)
    {
        var width = (int)Math.Ceiling(Box.Width * scale - 0.001f);
        var height = (int)Math.Ceiling(Box.Height * scale - 0.001f);
        var bytes = GC.AllocateUninitializedArray<byte>(width * height * 4);
        // Blurs and noise on a large sheet take seconds, so several hands draw it, each a strip.
        Parallel.For(0, (height + StripHeight - 1) / StripHeight, strip => DrawStrip(scale, width, height, strip * StripHeight, bytes));
        return new(width, height, bytes);
    }

    public void Dispose() => svg.Dispose();

    private void DrawStrip(float scale, int width, int height, int top, byte[] bytes)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, Math.Min(StripHeight, height - top), SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            canvas.Translate(0, -top);
            canvas.Scale(scale);
            canvas.DrawPicture(picture);
        }
        // Textures begin with the lowest row. Drawing upside down instead would round edges differently.
        var row = width * 4;
        for (var y = 0; y < bitmap.Height; y++)
            bitmap.GetPixelSpan().Slice(y * row, row).CopyTo(bytes.AsSpan((height - 1 - top - y) * row));
    }

    private static SKRect ViewBox(XElement root, string name)
    {
        var numbers = ((string?)root.Attribute("viewBox") ?? "").Split([' ', ','], StringSplitOptions.RemoveEmptyEntries)
            .Select(part => float.TryParse(part, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : float.NaN).ToArray();
        return numbers.Length == 4 && numbers.All(float.IsFinite) && numbers[2] > 0 && numbers[3] > 0
            ? SKRect.Create(numbers[0], numbers[1], numbers[2], numbers[3])
            : throw new FileFault(name, "it has no view box");
    }

    // Keeps the way down to the group, for its transforms, and all definitions.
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
