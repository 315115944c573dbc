/// <summary>Gathers the objects that outlive scenes under one root.</summary>
public static class DonDestroyRoot
{
    private static readonly Dictionary<string, SceneObject> s_pathGo = [];
    private static SceneObject? s_root;

    private static SceneObject Root
    {
        get
        {
            if (!Alive(s_root))
            {
                s_root = new SceneObject("DonDestroyRoot");
                s_root.KeepOverScenes();
                s_pathGo.Clear();
            }
            return s_root;
        }
    }

    public static void AddChild(SceneObject go) => go.SetParent(Root);

    /// <summary>Puts an object into a named group, which stands at the origin.</summary>
    public static void Add(string path, SceneObject go)
    {
        var root = Root;
        if (!s_pathGo.TryGetValue(path, out var group) || !Alive(group))
        {
            s_pathGo[path] = group = new SceneObject(path, root);
            group.Position = Vector3.Zero;
        }
        go.SetParent(group);
    }
}
