using Authoring.Build;
using QV.Core.Load;

namespace Authoring.Steps;

/// <summary>Packs each scene in "scenes" separately. A scene is written like a template, and the children of its root become the scene's roots.</summary>
public sealed class SceneStep : IBuildStep
{
    private const string Folder = "scenes";

    public IEnumerable<BuildJob> Plan(ContentFolder content, BundleRule rule, Faults faults)
    {
        foreach (var file in In(content))
        {
            var path = Path.ChangeExtension(file.Name, null);
            yield return BuildJob.ForFile(PackingStrategy.BundleOfScene(path), path, file,
                () => [TemplateStep.Pack(file, PictureStep.NameOf(path), "scene")]);
        }
    }

    /// <summary>Where the game finds each scene: a line "name#path" for each.</summary>
    public static string Table(ContentFolder content, Faults faults)
    {
        var scenes = In(content).Select(file => Path.ChangeExtension(file.Name, null)).ToArray();
        foreach (var twins in scenes.GroupBy(PictureStep.NameOf).Where(same => same.Count() > 1))
            faults.Add(Folder, $"there are two scenes '{twins.Key}': {string.Join(", ", twins)}");
        return string.Join('\n', scenes.Select(path => $"{PictureStep.NameOf(path)}#{path}"));
    }

    private static IEnumerable<SourceFile> In(ContentFolder content) => content.In(Folder, ".xml");
}
