using System.Text.Json;
using System.Xml.Linq;
using Authoring.Build;
using Engine;

namespace Authoring.Steps;

/// <summary>Packs the files in "templates": object templates (.xml), materials (.mat), meshes (.mesh), sound mixers (.mixer) and texts (all else).</summary>
public sealed class TemplateStep : IBuildStep
{
    private const string Folder = "templates";

    // What a button has unless it says otherwise: the second click of a double click does nothing. The program itself counts every click,
    // since older content may need that.
    private const string Interval = "ClickIntervalTime";

    public IEnumerable<BuildJob> Plan(ContentFolder content, BundleRule rule, Faults faults)
    {
        var names = new RecordNames(content);
        foreach (var file in content.In(Folder))
        {
            var path = file.PathBelow(Folder);
            var isTemplate = file.Extension == ".xml";
            yield return BuildJob.ForFile(rule.Find(path, isTemplate, file.Name), path, file, () => [Pack(file, PictureStep.NameOf(path), names)], isTemplate ? names.UsedIn(file) : "");
        }
    }

    private static PackedAsset Pack(SourceFile file, string name, RecordNames names) => file.Extension switch
    {
        ".xml" => Pack(file, name, "template", names),
        ".mat" => PackMaterial(file, name),
        ".mesh" => PackMesh(file, name),
        ".json" => PackJson(file, name),
        ".mixer" => new(name, "mixer", "", file.Bytes),
        _ => new(name, "text", "", file.Bytes),
    };

    internal static PackedAsset Pack(SourceFile file, string name, string kind, RecordNames? names = null)
    {
        var tree = file.ReadXml();
        names?.Resolve(tree, file.Name);
        // Where a template only changes another one's button, there is no ButtonExtension.
        foreach (var part in tree.Descendants("ButtonExtension"))
            if (part.Parent!.Element("UIBtn") is { } button && button.Attribute(Interval) is null)
                button.SetAttributeValue(Interval, PointerEvents.DoubleClickTime);
        return new(name, kind, file.Name, Template.Pack(tree), Paths(tree));
    }

    private static PackedAsset PackMaterial(SourceFile file, string name)
    {
        MaterialText.Read(file.Text, name, static (_, _) => null);
        return new(name + ".mat", "material", file.Name, file.Bytes, file.Text.Split((char[]?)null));
    }

    private static PackedAsset PackMesh(SourceFile file, string name)
    {
        MeshText.Read(file.Text, name);
        return new(name, "mesh", "", file.Bytes);
    }

    private static PackedAsset PackJson(SourceFile file, string name)
    {
        using var json = file.ReadJson();
        if (json.RootElement is { ValueKind: JsonValueKind.Object } root && root.TryGetProperty("states", out _))
            AnimationSet.Read(file.Text);
        return new(name, "text", "", file.Bytes);
    }

    // Any value may be a path; later only those that lead to an asset count.
    private static HashSet<string> Paths(XElement tree)
    {
        var elements = tree.DescendantsAndSelf().ToArray();
        var values = elements.Attributes().Select(attribute => attribute.Value).Concat(elements.Where(element => !element.HasElements).Select(element => element.Value));
        return [.. values.SelectMany(value => value.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))];
    }
}
