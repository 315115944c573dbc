/// <summary>A place that is a scene beside the battle's, with a camera of its own that the battle then moves.</summary>
public class Background3D(Background3DCA record) : BackgroundBase(record)
{
    private SceneObject? _env;
    private SceneObject? _base;

    public override void InitParams()
    {
        base.InitParams();
        if (World.Get(ca.resStr) is { IsLoaded: true } scene)
            AfterSceneLoaded(scene, LoadSceneMode.Additive);
        else
        {
            isLoaded = false;
            CBus.Instance.AddScene(ca.resStr, true, AfterSceneLoaded, true);
        }
    }

    public override void RecyclePrivate()
    {
        foreach (var part in new[] { _env, _base })
            if (Alive(part))
                part.SetActive(false);
        (_env, _base) = (null, null);
        base.RecyclePrivate();
    }

    private void AfterSceneLoaded(Scene scene, LoadSceneMode mode)
    {
        var camera = World.Find("EnvCamera")?.Get<Camera>() ?? throw new InvalidOperationException($"Scene '{ca.resStr}' has no camera 'EnvCamera'.");
        (camera.Clear, camera.Background) = (CameraClear.Sky, Color.Black);
        _cameraManager?.SetMainCamera(camera);
        _env = Show(scene, "Environment");
        _base = Show(scene, "Base");
        if (ca.isLoop && World.Find(ca.loopSceneObjectName) is { } piece)
            Repeat(piece);
        Loaded();
    }

    private static SceneObject? Show(Scene scene, string name)
    {
        var root = scene.Roots.FirstOrDefault(root => root.Name == name);
        root?.SetActive(true);
        return root;
    }
}
