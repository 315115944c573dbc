namespace Engine;

/// <summary>A set of objects that are loaded and unloaded together.</summary>
public sealed class Scene
{
    internal readonly List<SceneObject> roots = [];

    internal Scene(string name, string path = "", int index = -1)
    {
        Name = name;
        Path = path;
        Index = index;
    }

    public string Name { get; }

    public string Path { get; }

    /// <summary>The index in the build list, or -1.</summary>
    public int Index { get; }

    public bool IsLoaded { get; internal set; }

    /// <summary>Whether it will be unloaded at the end of the frame; searches already ignore it.</summary>
    internal bool IsLeaving { get; set; }

    public IReadOnlyList<SceneObject> Roots => roots;

    internal void Adopt(SceneObject thing)
    {
        thing.ownScene?.roots.Remove(thing);
        thing.ownScene = this;
        roots.Add(thing);
    }

    /// <summary>Destroys all objects, and those that wait for the end of the frame: they are no longer in the scene's list.</summary>
    internal void Clear()
    {
        do
        {
            while (roots.Count > 0)
                roots[^1].DestroyNow();
            Destruction.Flush();
        }
        while (roots.Count > 0);
        IsLoaded = false;
    }
}
