/// <summary>Gathers the objects that outlive scenes under one root.</summary>
public static class DonDestroyRoot
{
    private static readonly Dictionary<string, SceneObject> Groups = [];
    private static SceneObject? _root;

    private static SceneObject Root
    {
        get
        {
            if (!Alive(_root))
            {
                _root = new SceneObject("DonDestroyRoot");
                _root.KeepOverScenes();
                Groups.Clear();
            }
            return _root;
        }
    }

    public static void AddChild(SceneObject go) => go.SetParent(Root);

    /// <summary>Adds an object to a named group, which is positioned at the origin.</summary>
    public static void Add(string path, SceneObject go)
    {
        var root = Root;
        if (!Groups.TryGetValue(path, out var group) || !Alive(group))
        {
            Groups[path] = group = new SceneObject(path, root);
            group.Position = Vector3.Zero;
        }
        go.SetParent(group);
    }
}
