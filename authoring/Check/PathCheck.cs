using System.Text.RegularExpressions;
using System.Xml.Linq;
using Authoring.Build;
using Authoring.Config;
using Engine;

namespace Authoring.Check;

/// <summary>Follows every path to a resource that records, templates and scripts name; pictures must have the size that their place asks for.</summary>
internal sealed partial class PathCheck(ContentBuild build, RecordReader records)
{
    /// <summary>Properties whose names end so hold the name of an object, of an animation or of a part of a picture, not of a resource.</summary>
    private static readonly string[] OtherNames = ["ObjectName", "NodeName", "nodePath", "cameraPath", "neddleName", "setAnimationName", "animeUrl", "effectUrl", "combinePath"];

    private readonly ContentFolder _content = build.Content;

    private readonly HashSet<string> _folders = build.Places.Select(static place => place.Key.Split('/')[0]).ToHashSet(StringComparer.OrdinalIgnoreCase);

    /// <summary>The names of all material shaders.</summary>
    internal static readonly string[] Shaders = typeof(PathCheck).Assembly.GetManifestResourceNames();

    public static void Run(ContentBuild build, RecordReader records)
    {
        var check = new PathCheck(build, records);
        check.CheckRecords();
        check.CheckTemplates();
        check.CheckMaterials();
        check.CheckScripts();
    }

    private void CheckRecords()
    {
        foreach (var record in records.All)
            foreach (var (attribute, field) in record.Values)
                foreach (var path in attribute.Value.Split('#'))
                    if (IsPath(path, attribute.Name.LocalName, field) && Problem(path, field) is { } problem)
                        build.Faults.Add(record.PlaceOf(attribute), $"{attribute.Name}: {problem}");
    }

    // Many paths are plain text. What names an object in a scene, or only begins a path, is no resource.
    private bool IsPath(string path, string property, Field field) => !EndsIn(property, OtherNames) && field.Kind switch
    {
        Enum_System.PropertyType.Path or Enum_System.PropertyType.Png => true,
        Enum_System.PropertyType.String => !path.EndsWith('/') && (EndsIn(property, "Path", "Url") || path.Split('/') is [var folder, _, ..] && _folders.Contains(folder)),
        _ => false,
    };

    private static bool EndsIn(string property, params string[] ends) => ends.Any(end => property.EndsWith(end, StringComparison.OrdinalIgnoreCase));

    private string? Problem(string path, Field field)
    {
        // A fight in a place with real depth names its scene.
        if (path == "" || field.Kind == Enum_System.PropertyType.Path && _content.Find($"scenes/{path}.xml") is not null)
            return null;
        if (!build.Places.Contains(path))
            return Missing(path);
        // "1:1" lets the editor show a picture as large as it is, whatever that is.
        if (field.Kind != Enum_System.PropertyType.Png || field.Property.arg1 is not string size || !size.Contains('|'))
            return null;
        if (build.Load<Sprite>(path) is not { } picture)
            return $"'{path}' is no picture";
        var found = $"{picture.Size.x}|{picture.Size.y}";
        return found == size.Replace(" ", "") ? null : $"'{path}' is {found.Replace("|", " × ")} and should be {size.Replace("|", " × ")}";
    }

    // Widgets load their pictures, sounds and materials by the paths in these properties.
    private void CheckTemplates()
    {
        foreach (var template in _content.In("templates", ".xml").Concat(_content.In("scenes", ".xml")))
            foreach (var attribute in template.TryReadXml()?.DescendantsAndSelf().Attributes() ?? [])
                if (attribute.Name.LocalName is var name && (name.EndsWith("Path", StringComparison.Ordinal) || name.EndsWith("Url", StringComparison.Ordinal))
                    && attribute.Value != "" && !build.Places.Contains(attribute.Value))
                    build.Faults.Add(WrittenRecord.PlaceOf(template.Name, attribute), $"{name}: {Missing(attribute.Value)}");
    }

    private void CheckMaterials()
    {
        foreach (var material in _content.In("templates", ".mat"))
            foreach (var (number, words) in material.Lines)
                if (words is [var name, var value, ..] && (name == "shader" ? !Shaders.Contains(value) : value.Contains('/') && !build.Places.Contains(value)))
                    build.Faults.Add($"{material.Name}, line {number}", name == "shader" ? $"there is no shader '{value}'" : $"{name}: {Missing(value)}");
    }

    private void CheckScripts()
    {
        foreach (var script in StepCheck.AllLua(_content).Select(ScriptCalls.WithoutComments))
            foreach (Match found in WholePath().Matches(script.Text))
            {
                var (path, isText) = (found.Groups["path"].Value, found.Groups["text"].Success);
                // The names of texts look like paths.
                if (!records.Has("TextFactory", path) && (isText || _folders.Contains(path.Split('/')[0]) && !build.Places.Contains(path)))
                    build.Faults.Add($"{script.Name}, line {script.LineAt(found.Index)}", isText ? $"there is no text '{path}'" : Missing(path));
            }
    }

    private static string Missing(string path) => $"there is no '{path}'";

    // A complete quoted text that looks like a path; a script also passes such a name to Text(), and that of an object to Find().
    [GeneratedRegex("""(?<!\.\.\s*|(?::|World\.)Find[\s(]*)(?<text>\bText\()?["'](?<path>[A-Za-z]\w*(?:/[\w-]+)+)["'](?!\s*\.\.)""")]
    private static partial Regex WholePath();
}
