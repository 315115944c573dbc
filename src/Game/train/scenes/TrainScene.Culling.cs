using Common.Display;
using LODGroupIJob.Streaming;

// Culls what is far from the map's camera.
public partial class TrainScene
{
    private const int WatchSpeed = 300;
    private const int FirstLook = 10;

    /// <summary>Root objects: -1 for those that are always shown, otherwise how far beyond the view distance they stay active.</summary>
    internal static readonly Dictionary<string, float> Strategy = new()
    {
        ["Canvas"] = -1,
        ["EventSystem"] = -1,
        ["00_Terrain"] = -1,
        ["Base"] = -1,
        ["03_Mountains"] = 3500,
        ["0000_FARZONE"] = 0,
        ["BigMap"] = -1,
    };

    public void RegStaticSceneObjectsToDisplayManager()
    {
        var cameraObject = Alive(tran_camera) ? tran_camera.Child(0) : World.Find(MAINCAMERA);
        if (cameraObject?.Get<Camera>() is not { } camera)
            return;
        var watcher = Displays!.AddWatcher(camera, MainManager.TRAIN_MAP_SCENE_NAME);
        (watcher.defaultEnableDistance, watcher.iterationSpeed) = (0, MainManager.TRAIN_MAP_SCENE_NAME == "TrainMap2" ? 10 : WatchSpeed);
        foreach (var root in Owner.Scene.Roots.ToArray())
            StrategyActive(root, Strategy, watcher, false, true);
        OEF.Instance.DelayCall(FirstLook, () => LookAtAll(watcher));
    }

    /// <summary>Shows a root object at once if the table says so; otherwise hands its scenery to a watcher.</summary>
    public static void StrategyActive(SceneObject root, Dictionary<string, float> strategy, GOCullingWatcher watcher, bool debug, bool updateNow)
    {
        var isListed = strategy.TryGetValue(root.Name, out var distance);
        if (isListed && distance < 0)
            ShowNow(root);
        else if (root.ActiveSelf)
            watcher.AddGORecursive(root, SceneObjectCullingFunc, isListed ? distance : -1, recursive: true, debug, updateNow);
    }

    /// <summary>Whether an object is visible itself, so that it is worth culling.</summary>
    public static bool SceneObjectCullingFunc(SceneObject thing) =>
        thing.Get<KXMSimpleMesh>() is { artState: true } || thing.Get<KXMLoaderGroup>() is { artState: true }
        || thing.ActiveSelf && (thing.Get<Renderer>() is not null || thing.Get<Animator>() is not null);

    private void LookAtAll(GOCullingWatcher watcher)
    {
        watcher.Debug_FullUpdate(true);
        if (MainManager.TRAIN_MAP_SCENE_NAME == "TrainMap1")
            SceneSlices?.StartCull();
    }

    private static void ShowNow(SceneObject root)
    {
        foreach (var group in root.GetAllBelow<KXMLoaderGroup>(includeInactive: true))
        {
            group.gcKey = MainManager.TRAIN_MAP_SCENE_NAME;
            group.Execute(false);
            group.Owner.SetActive(true);
        }
        ShowMeshes(root);
    }

    // The meshes of a group are loaded with their level of detail.
    private static void ShowMeshes(SceneObject thing)
    {
        if (thing.Get<KXMLoaderGroup>() is not null)
            return;
        if (thing.Get<KXMSimpleMesh>() is { } mesh)
        {
            mesh.gcKey = MainManager.TRAIN_MAP_SCENE_NAME;
            mesh.Execute(0);
            thing.SetActive(true);
        }
        foreach (var child in thing.Children.ToArray())
            ShowMeshes(child);
    }
}
