namespace Engine;

/// <summary>The scenes of the game: which are known, which are loaded, and how one takes another's place.</summary>
public static partial class World
{
    private static readonly List<SceneSource> Sources = [];
    private static readonly List<Scene> LoadedScenes = [];
    private static readonly List<(SceneSource Source, Scene Scene)> Waiting = [];
    private static readonly List<SceneLoad> Loading = [];
    private static readonly List<Scene> Arrived = [];
    private static Scene? active;

    /// <summary>Raised after a scene's objects were created; the flag tells whether it was added to others.</summary>
    public static event Action<Scene, bool>? Loaded;

    /// <summary>Raised with the old and the new active scene.</summary>
    public static event Action<Scene?, Scene>? ActiveChanged;

    public static event Action<Scene>? Unloaded;

    /// <summary>The scene that new root objects belong to.</summary>
    public static Scene Active => active ??= Open(new Scene("Untitled"));

    /// <summary>All loaded scenes in the order of their loading.</summary>
    public static IReadOnlyList<Scene> All => LoadedScenes;

    /// <summary>Holds the objects that outlive scene loads.</summary>
    public static Scene Persistent { get; private set; } = new("Persistent") { IsLoaded = true };

    /// <summary>The scene under construction, else the active one.</summary>
    internal static Scene Current => building ?? Active;

    private static Scene? building;

    /// <summary>Makes a scene known, in place of an earlier one of the same name and path.</summary>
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
    /// Loads a scene by name or path. An added scene stands when this returns; a single one takes the others' place at
    /// the end of the frame. None when no such scene is known.
    /// </summary>
    public static Scene? Load(string nameOrPath, bool additive = false) => Load(FindSource(nameOrPath), nameOrPath, additive);

    public static Scene? Load(int index, bool additive = false) =>
        Load(Sources.Find(source => source.Index == index), index.ToString(), additive);

    /// <summary>Loads in steps; none when no such scene is known.</summary>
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
        if (!scene.IsLoaded || scene == active)
            return false;
        var previous = active;
        active = scene;
        Guard.Run(ActiveChanged, previous, scene);
        return true;
    }

    /// <summary>Raises <see cref="Loaded"/> for added scenes before anything in them starts.</summary>
    internal static void TellArrivals()
    {
        // By index: a listener may add the next one.
        for (var index = 0; index < Arrived.Count; index++)
            Guard.Run(Loaded, Arrived[index], true);
        Arrived.Clear();
    }

    /// <summary>Does what loads and unloads have left for the end of the frame.</summary>
    internal static void FinishLoads()
    {
        TellArrivals();
        FinishUnloads();
        // The walks go by index: a builder or listener may ask for the next load.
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
        active = null;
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
        building = null;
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

    /// <summary>Old objects go, new ones come, then the notifications: loaded, active scene changed, unloaded.</summary>
    private static void Replace(SceneSource source, Scene scene)
    {
        var old = LoadedScenes.ToArray();
        foreach (var leaving in old)
            leaving.Clear();
        LoadedScenes.Clear();
        var previous = active;
        active = scene;
        Build(source, scene);
        Guard.Run(Loaded, scene, false);
        Guard.Run(ActiveChanged, previous, scene);
        foreach (var leaving in old)
            Guard.Run(Unloaded, leaving);
    }

    private static void Build(SceneSource source, Scene scene)
    {
        var outer = building;
        building = Open(scene);
        Guard.Run(source.Build);
        building = outer;
    }

    private static Scene Open(Scene scene)
    {
        scene.IsLoaded = true;
        LoadedScenes.Add(scene);
        return scene;
    }
}
