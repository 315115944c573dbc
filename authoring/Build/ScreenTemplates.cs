using Engine;
using Plume;

namespace Authoring.Build;

/// <summary>Makes objects from the templates of a build without running their scripts.</summary>
internal sealed class ScreenTemplates
{
    private readonly Dictionary<string, Bundle?> bundles;
    private readonly BundleRule rule;

    public ScreenTemplates(ContentBuild build)
    {
        ComponentTypes.Register(typeof(LuaBehaviour).Assembly);
        bundles = build.Bundles.ToDictionary(name => name, name => Bundle.Open(build.PathOf(name), name, build.BundleKey));
        rule = new BundleRule(File.ReadAllText(build.PathOf("packingStrategy.txt")), build.Faults);
    }

    /// <summary>The object of a template such as "UI/Bag/Bag", or none.</summary>
    public SceneObject? Make(string path)
    {
        if (bundles.GetValueOrDefault(rule.Find(path, isTemplate: true))?.Load<Template>(path[(path.LastIndexOf('/') + 1)..].ToLowerInvariant()) is not { } template)
            return null;
        // Callback names start below a canvas, and inactive objects run no scripts.
        var canvas = new SceneObject("Canvas");
        canvas.SetActive(false);
        var made = template.Instantiate(canvas);
        made.Name = template.Root.Name;
        return made;
    }
}
