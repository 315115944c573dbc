using System.Text.Json;
using System.Text.RegularExpressions;
using Authoring.Build;
using Authoring.Pictures;
using Engine;

namespace Authoring.Steps;

/// <summary>
/// Cuts the parts of each skeleton from its drawings. A part's sprite has the part's pivot as its own and is as large as the part in
/// the drawing's units, so that it only has to be put on its bone.
/// </summary>
public sealed class SkeletonStep : IBuildStep
{
    private const string Folder = "art/skeletons";

    // Parts may reach over the edge of their file's view box.
    private const float Margin = 120;

    public IEnumerable<BuildJob> Plan(ContentFolder content, BundleRule rule, Faults faults)
    {
        var lines = PictureLines.Read(content, new());
        var paths = content.In(Folder, ".json").Select(file => file.PathBelow("art"));
        foreach (var path in paths.Concat(lines.Extra).Distinct())
        {
            var settings = lines.Find(path);
            if (content.Find($"art/{settings.From ?? path + ".json"}") is not { Extension: ".json" } file)
                continue;
            (string Name, SourceFile File, Part Part)[] parts = [];
            var scale = settings.Scale;
            if (!faults.Try(file.Name, () => (parts, scale) = (ReadParts(file, content), scale * BodyScale(file))))
                continue;
            yield return new(rule.Find(path), [path], [file, .. parts.Select(part => part.File).Distinct()], FormattableString.Invariant($"{scale}"), () => Make(path, file, parts, scale));
        }
    }

    private static IEnumerable<PackedAsset> Make(string path, SourceFile file, (string Name, SourceFile File, Part Part)[] parts, float scale)
    {
        var name = PictureStep.NameOf(path);
        var drawn = ParallelItems.Make(parts, part =>
        {
            try
            {
                using var drawing = Drawing.Read(part.File.Bytes, part.File.Name, part.Part.Group, margin: Margin);
                return (Single: Draw(part.Name, part.Part, drawing, scale), Double: Draw(part.Name, part.Part, drawing, scale * 2));
            }
            catch (InvalidDataException failure)
            {
                throw Fault(file, part.Name, failure.Message);
            }
        });
        yield return new(name, "skeleton", name + "Parts", Pack(file));
        for (var density = 1; density <= 2; density++)
        {
            var (packed, data) = Atlas.Make([.. drawn.Select(part => density == 1 ? part.Single : part.Double)]);
            yield return new(name + "Parts", PictureStep.Kind("atlas", density), data, packed);
        }
    }

    private static byte[] Pack(SourceFile file)
    {
        var picture = new Texture(1, 1);
        try
        {
            return SkeletonData.Read(file.Text, file.Name, part => new(picture) { Name = part }).Pack();
        }
        catch (InvalidDataException failure)
        {
            throw new FileFault(file.Name, failure.Message);
        }
    }

    private static AtlasPicture Draw(string name, Part part, Drawing drawing, float scale)
    {
        var (pixels, x, y) = drawing.DrawTrimmed(scale) ?? throw new InvalidDataException("it is empty");
        var pivotX = ((part.Pivot[0] - drawing.Box.Left) * scale - x) / pixels.Width;
        var pivotY = (y - (part.Pivot[1] - drawing.Box.Top) * scale) / pixels.Height;
        return new(name, pixels, FormattableString.Invariant($"{scale} 0 0 0 0 {pivotX} {pivotY}"));
    }

    private static (string, SourceFile, Part)[] ReadParts(SourceFile file, ContentFolder content)
    {
        using var document = file.ReadJson();
        var drawn = document.RootElement.GetProperty("parts").EnumerateObject().Where(static entry => entry.Value.ValueKind == JsonValueKind.Object);
        return [.. drawn.Select(entry =>
        {
            var source = "art/" + entry.Value.GetProperty("file").GetString();
            var pivot = entry.Value.GetProperty("pivot").EnumerateArray().Select(number => number.GetSingle()).ToArray();
            var group = entry.Value.TryGetProperty("group", out var id) ? id.GetString() : null;
            return (entry.Name, content.Find(source) ?? throw Fault(file, entry.Name, $"there is no '{source}'"), new Part(group, pivot));
        })];
    }

    private static FileFault Fault(SourceFile file, string part, string what) =>
        new(file.Name, $"line {file.LineAt(Regex.Match(file.Text, $"\"{Regex.Escape(part)}\"\\s*:\\s*{{").Index)}, part '{part}': {what}");

    // The first bone may scale a figure that was drawn in another size.
    private static float BodyScale(SourceFile file)
    {
        using var document = file.ReadJson();
        return document.RootElement.GetProperty("bones")[0].TryGetProperty("scale_x", out var scale) ? Math.Abs(scale.GetSingle()) : 1;
    }

    private sealed record Part(string? Group, float[] Pivot);
}
