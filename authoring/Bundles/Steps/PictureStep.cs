using System.Collections.Concurrent;
using Authoring.Build;
using Authoring.Pictures;
using Engine;

namespace Authoring.Steps;

/// <summary>Draws the pictures in "art", each in two densities. The small ones of a folder share an atlas.</summary>
public sealed class PictureStep : IBuildStep
{
    private const string Folder = "art";

    public IEnumerable<BuildJob> Plan(ContentFolder content, BundleRule rule, Faults faults)
    {
        var lines = PictureLines.Read(content, faults);
        var own = content.In(Folder, ".svg", ".json").Select(file => file.PathBelow(Folder)).ToArray();
        lines.FindUnused([.. own, .. lines.Extra], faults);
        var pictures = new List<(string Path, SourceFile File, PictureSettings Settings)>();
        foreach (var path in own.Concat(lines.Extra).Distinct().Order(StringComparer.Ordinal))
        {
            var settings = lines.Find(path);
            var name = $"{Folder}/{settings.From ?? path + ".svg"}";
            if (settings.IsSource || !name.EndsWith(".svg", StringComparison.Ordinal))
                continue;
            if (content.Find(name) is { } file)
                pictures.Add((path, file, settings));
            else if (settings.From is not null)
                faults.Add("art/pictures.txt", $"'{path}' is made from '{settings.From}', which doesn't exist");
        }
        foreach (var (path, file, settings) in pictures.Where(picture => picture.Settings.Alone))
            yield return BuildJob.ForFile(rule.Find(path), path, file, () => Alone(path, file, settings), settings.ToString());
        foreach (var bundle in pictures.Where(picture => !picture.Settings.Alone).GroupBy(picture => rule.Find(picture.Path)))
            yield return new(
                bundle.Key,
                [.. bundle.Select(picture => picture.Path), .. bundle.Where(picture => picture.Settings.Atlas is not null).Select(AtlasPath).Distinct()],
                [.. bundle.Select(picture => picture.File)],
                string.Join('\n', bundle.Select(picture => picture.Path + picture.Settings)),
                () => Together(bundle.Key, [.. bundle]));
    }

    private static string AtlasPath((string Path, SourceFile File, PictureSettings Settings) picture) =>
        picture.Path[..(picture.Path.LastIndexOf('/') + 1)] + picture.Settings.Atlas;

    private static IEnumerable<PackedAsset> Alone(string path, SourceFile file, PictureSettings settings)
    {
        using var drawing = Open(file, settings);
        for (var density = 1; density <= (settings.Once ? 1 : 2); density++)
        {
            var pixels = drawing.Draw(settings.Scale * density);
            yield return new(NameOf(path), Kind("sprite", density), Data(settings, density), Picture.Pack(pixels.Width, pixels.Height, pixels.Bytes));
        }
    }

    private static IEnumerable<PackedAsset> Together(string bundle, (string Path, SourceFile File, PictureSettings Settings)[] pictures)
    {
        // The game looks for a folder's pictures in an atlas of this name.
        var atlas = pictures[0].Settings.Atlas ?? bundle.Replace(".asset", "").Replace("/", "") + "Atlas";
        var broken = new ConcurrentBag<Exception>();
        var drawn = ParallelItems.Make(pictures, picture =>
        {
            var (path, file, settings) = picture;
            try
            {
                // The atlas lists its pictures with a space behind their names.
                if (NameOf(path).Contains(' '))
                    throw new FileFault(file.Name, "the name of a picture can't have a space");
                using var drawing = Open(file, settings);
                return (Name: NameOf(path), Settings: settings, Single: drawing.Draw(settings.Scale), Double: drawing.Draw(settings.Scale * 2));
            }
            catch (Exception failure) when (failure is not OutOfMemoryException)
            {
                broken.Add(failure as FileFault ?? new FileFault(file.Name, failure.Message));
                return default;
            }
        });
        if (!broken.IsEmpty)
            throw new AggregateException(broken);
        for (var density = 1; density <= 2; density++)
        {
            var (packed, data) = Atlas.Make([.. drawn.Select(picture => new AtlasPicture(picture.Name, density == 1 ? picture.Single : picture.Double, Data(picture.Settings, density)))]);
            yield return new(atlas, Kind("atlas", density), data, packed);
        }
        foreach (var picture in drawn)
            yield return new(picture.Name, "piece", atlas, []);
    }

    private static Drawing Open(SourceFile file, PictureSettings settings)
    {
        var drawing = Drawing.Read(file.Bytes, file.Name, settings.Group, settings.CropBox);
        var (width, height) = (drawing.Box.Width, drawing.Box.Height);
        if (settings.Size is { } size && (size[0] != width || size[1] != height))
            throw new FileFault(file.Name, $"line {LineOfBox(file)}: it is {width} × {height} and should be {size[0]} × {size[1]}");
        if (settings.Border is var border && (border[0] + border[2] > width || border[1] + border[3] > height))
            throw new FileFault(file.Name, $"line {LineOfBox(file)}: its borders are larger than its {width} × {height}");
        return drawing;
    }

    private static int LineOfBox(SourceFile file) => file.LineAt(Math.Max(0, file.Text.IndexOf("viewBox", StringComparison.Ordinal)));

    private static string Data(PictureSettings settings, int density)
    {
        var (border, scale) = (settings.Border, settings.Scale * density);
        return FormattableString.Invariant($"{density} {border[0] * scale} {border[3] * scale} {border[2] * scale} {border[1] * scale} {settings.Pivot[0]} {settings.Pivot[1]}");
    }

    internal static string Kind(string kind, int density) => density == 1 ? kind : $"{kind}@{density}";

    internal static string NameOf(string path) => path[(path.LastIndexOf('/') + 1)..];
}
