using Common.Display;

/// <summary>Owns the watchers that cull scenery by its distance from a camera.</summary>
public class DisplayManager : ManagerBase
{
    public bool enabled;
    public Dictionary<string, GOCullingWatcher> watchers = [];

    /// <summary>Adds a watcher, in place of another one of its name.</summary>
    public GOCullingWatcher AddWatcher(Camera cameraGo, string name) => watchers[name] = new(name, cameraGo);

    public void RemoveWatcher(string name)
    {
        if (watchers.Remove(name, out var watcher))
            watcher.Destory();
    }

    public GOCullingWatcher? GetWatcher(string name) => watchers.Get(name);

    /// <summary>Called in each fixed step of the scene that the scenery belongs to.</summary>
    public void FixedUpdate()
    {
        foreach (var watcher in watchers.Values)
            watcher.FixedUpdate();
    }

    public override void Clear()
    {
        watchers.Clear();
        base.Clear();
    }
}
