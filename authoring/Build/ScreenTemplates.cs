using Engine;
using Plume;

namespace Authoring.Build;

/// <summary>Makes objects from the templates of a build without running their scripts.</summary>
internal static class ScreenTemplates
{
    /// <summary>The object of a template such as "UI/Bag/Bag", or none.</summary>
    public static SceneObject? Make(ContentBuild build, string path)
    {
        ComponentTypes.Register(typeof(LuaBehaviour).Assembly);
        if (build.Load<Template>(path) is not { } template)
            return null;
        // Callback names start below a canvas, and inactive objects run no scripts.
        var canvas = new SceneObject("Canvas");
        canvas.SetActive(false);
        var made = template.Instantiate(canvas);
        made.Name = template.Root.Name;
        return made;
    }
}
