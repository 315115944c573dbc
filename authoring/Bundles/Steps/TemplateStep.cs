using System.Xml.Linq;
using Authoring.Build;
using Engine;

namespace Authoring.Steps;

/// <summary>Packs the files in "templates": object templates (.xml), materials (.mat), meshes (.mesh), sound mixers (.mixer) and texts (all else).</summary>
public sealed class TemplateStep : IBuildStep
{
    private const string Folder = "templates";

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
        ".xml" => Pack(file, name, "template", names.Resolve(file)),
        ".mat" => PackMaterial(file, name),
        ".mesh" => PackMesh(file, name),
        ".mixer" => new(name, "mixer", "", file.Bytes),
        _ => new(name, "text", "", file.Bytes),
    };

    internal static PackedAsset Pack(SourceFile file, string name, string kind, string text)
    {
        var paths = Paths(text);
        return new(name, kind, file.Name, Template.Pack(text), paths);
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

    // Any value may be a path; later only those that lead to an asset count.
    private static HashSet<string> Paths(string text)
    {
        try
        {
            var elements = XDocument.Parse(text).Descendants().ToArray();
            var values = elements.Attributes().Select(attribute => attribute.Value).Concat(elements.Where(element => !element.HasElements).Select(element => element.Value));
            return [.. values.SelectMany(value => value.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))];
        }
        catch (System.Xml.XmlException failure)
        {
            throw new InvalidDataException(failure.Describe(), failure);
        }
    }
}
