namespace Engine;

/// <summary>A scene in a bundle: a template whose root's children become the scene's roots.</summary>
public sealed class SceneTemplate(Template template) : Asset
{
    /// <summary>Copies the roots into the scene that is being built, in their order.</summary>
    internal void Build()
    {
        var top = template.Root.CopyAsleep();
        while (top.Child(0) is { } root)
            root.SetParent(null, keepWorld: false);
        top.DestroyNow();
    }

    protected override void OnUnload() => template.Unload();
}
