namespace Engine;

/// <summary>The scenes of the game: registers, loads, replaces and unloads them.</summary>
public static partial class World
{
    private static readonly List<SceneSource> Sources = [];
    private static readonly List<Scene> LoadedScenes = [];
    private static readonly List<(SceneSource Source, Scene Scene)> Waiting = [];
    private static readonly List<SceneLoad> Loading = [];
    private static readonly List<Scene> Arrived = [];
    private static Scene? _active;

    /// <summary>Raised after a scene's objects were created; the flag is true for an additive scene.</summary>
    public static event Action<Scene, bool>? Loaded;

    /// <summary>Raised with the old and the new active scene.</summary>
    public static event Action<Scene?, Scene>? ActiveChanged;

    public static event Action<Scene>? Unloaded;

    /// <summary>The scene that new root objects belong to.</summary>
    public static Scene Active => _active ??= Open(new Scene("Untitled"));

    /// <summary>All loaded scenes in the order of their loading.</summary>
    public static IReadOnlyList<Scene> All => LoadedScenes;

    /// <summary>Contains the objects that aren't destroyed when another scene is loaded.</summary>
    public static Scene Persistent { get; private set; } = new("Persistent") { IsLoaded = true };

    /// <summary>The scene that is being built, otherwise the active one.</summary>
    internal static Scene Current => _building ?? Active;

    private static Scene? _building;

    /// <summary>Registers a scene, and replaces an earlier one of the same name and path.</summary>
    public static void Register(SceneSource source)
    {
        Unregister(source.Name, source.Path);
        Sources.Add(source);
    }

    public static void Unregister(string name, string path = "") =>
        Sources.RemoveAll(source => source.Name == name && source.Path == path);

    /// <summary>The loaded scene of a name, or none.</summary>
    public static Scene? Get(string name) => LoadedScenes.Find(scene => scene.Name == name);

    /// <summary>
    /// Loads a scene by name or path. An additive scene is complete when this returns; otherwise the scene replaces all others
    /// at the end of the frame. None when no such scene is registered.
    /// </summary>
    public static Scene? Load(string nameOrPath, bool additive = false) => Load(FindSource(nameOrPath), nameOrPath, additive);

    public static Scene? Load(int index, bool additive = false) =>
        Load(Sources.Find(source => source.Index == index), index.ToString(), additive);

    /// <summary>Loads a scene asynchronously; none when no such scene is registered.</summary>
    public static SceneLoad? LoadInSteps(string nameOrPath, bool additive = false) =>
        LoadInSteps(FindSource(nameOrPath), nameOrPath, additive);

    public static SceneLoad? LoadInSteps(int index, bool additive = false) =>
        LoadInSteps(Sources.Find(source => source.Index == index), index.ToString(), additive);

    /// <summary>Destroys a scene's objects at the end of the frame.</summary>
    public static Operation Unload(Scene scene)
    {
        scene.IsLeaving = true;
        var unload = new SceneUnload(scene);
        Unloading.Add(unload);
        return unload;
    }

    public static bool Activate(Scene scene)
    {
        if (!scene.IsLoaded || scene == _active)
            return false;
        var previous = _active;
        _active = scene;
        Guard.Run(ActiveChanged, previous, scene);
        return true;
    }

    /// <summary>Raises <see cref="Loaded"/> for additive scenes before anything in them starts.</summary>
    internal static void NotifyArrivals()
    {
        // By index: a listener may add the next one.
        for (var index = 0; index < Arrived.Count; index++)
            Guard.Run(Loaded, Arrived[index], true);
        Arrived.Clear();
    }

    /// <summary>Completes pending loads and unloads at the end of the frame.</summary>
    internal static void FinishLoads()
    {
        NotifyArrivals();
        FinishUnloads();
        // By index: a builder or listener may request another load.
        for (var index = 0; index < Waiting.Count; index++)
            Replace(Waiting[index].Source, Waiting[index].Scene);
        Waiting.Clear();
        foreach (var load in Loading.ToArray())
        {
            if (!load.Advance())
                continue;
            Loading.Remove(load);
            var scene = ToScene(load.Source);
            if (load.IsAdditive)
            {
                Build(load.Source, scene);
                Guard.Run(Loaded, scene, true);
            }
            else
                Replace(load.Source, scene);
            load.Finish();
        }
    }

    internal static void DestroyAll()
    {
        var scenes = LoadedScenes.Append(Persistent);
        // A destroy callback may have added objects to a scene that was already cleared.
        do
        {
            foreach (var scene in scenes.ToArray())
                scene.Clear();
        }
        while (scenes.Any(static scene => scene.Roots.Count > 0));
        LoadedScenes.Clear();
        _active = null;
    }

    internal static void Reset()
    {
        Loaded = null;
        ActiveChanged = null;
        Unloaded = null;
        DestroyAll();
        Persistent = new("Persistent") { IsLoaded = true };
        Sources.Clear();
        Waiting.Clear();
        Loading.Clear();
        Arrived.Clear();
        Unloading.Clear();
        _building = null;
    }

    private static SceneSource? FindSource(string nameOrPath) =>
        Sources.Find(source => source.Path == nameOrPath && nameOrPath != "") ?? Sources.Find(source => source.Name == nameOrPath) ?? BundledScenes.Find(nameOrPath);

    private static Scene? Load(SceneSource? source, string asked, bool additive)
    {
        if (source is null)
        {
            Log.Error($"There is no scene '{asked}'.");
            return null;
        }
        var scene = ToScene(source);
        if (additive)
        {
            Build(source, scene);
            Arrived.Add(scene);
        }
        else
            Waiting.Add((source, scene));
        return scene;
    }

    private static SceneLoad? LoadInSteps(SceneSource? source, string asked, bool additive)
    {
        if (source is null)
        {
            Log.Error($"There is no scene '{asked}'.");
            return null;
        }
        var load = new SceneLoad(source, additive);
        Loading.Add(load);
        return load;
    }

    private static Scene ToScene(SceneSource source) => new(source.Name, source.Path, source.Index);

    /// <summary>Destroys the old objects, creates the new ones, and then raises the events: loaded, active scene changed, unloaded.</summary>
    private static void Replace(SceneSource source, Scene scene)
    {
        var old = LoadedScenes.ToArray();
        foreach (var leaving in old)
            leaving.Clear();
        LoadedScenes.Clear();
        var previous = _active;
        _active = scene;
        Build(source, scene);
        Guard.Run(Loaded, scene, false);
        Guard.Run(ActiveChanged, previous, scene);
        foreach (var leaving in old)
            Guard.Run(Unloaded, leaving);
    }

    private static void Build(SceneSource source, Scene scene)
    {
        var outer = _building;
        _building = Open(scene);
        Guard.Run(source.Build);
        _building = outer;
    }

    private static Scene Open(Scene scene)
    {
        scene.IsLoaded = true;
        LoadedScenes.Add(scene);
        return scene;
    }
}
