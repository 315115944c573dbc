/// <summary>A battle background that is a scene of its own, whose camera also draws the fighters in the midst of the scenery.</summary>
public class Background3D(Background3DCA record) : BackgroundBase(record)
{
    private SceneObject? _environment;
    private SceneObject? _base;
    private Camera? _envCamera;
    private Camera? _restingCamera;

    public override void InitParams()
    {
        base.InitParams();
        // Battles without a screen need no background.
        if (Partner.ManagerOrNone<ResManager>() is null)
            return;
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
        foreach (var part in new[] { _environment, _base })
            if (Alive(part))
                part.SetActive(false);
        if (Alive(_envCamera))
            _envCamera.Enabled = false;
        if (Alive(_restingCamera))
            _restingCamera.Enabled = true;
        (_environment, _base, _envCamera, _restingCamera) = (null, null, null, null);
        base.RecyclePrivate();
    }

    private void AfterSceneLoaded(Scene scene, LoadSceneMode mode)
    {
        // The battle was left in the meantime.
        if (isRecycled)
        {
            CBus.Instance.RemoveSceneAsync(scene.Name);
            return;
        }
        // The scene of the last battle may still be there, with a camera of the same name.
        var camera = Root(scene, "EnvCamera")?.Get<Camera>() ?? throw new InvalidOperationException($"Scene '{ca.resStr}' has no camera 'EnvCamera'.");
        (camera.Clear, camera.Background) = (CameraClear.Sky, Color.Black);
        (_envCamera, _restingCamera) = (camera, _cameraManager?.MainCamera);
        if (Alive(_restingCamera) && _restingCamera != camera)
            _restingCamera.Enabled = false;
        camera.Enabled = true;
        _cameraManager?.SetMainCamera(camera);
        _environment = Show(scene, "Environment");
        _base = Show(scene, "Base");
        if (ca.isLoop && World.Find(ca.loopSceneObjectName) is { } piece)
            Repeat(piece);
        Loaded();
    }

    private static SceneObject? Show(Scene scene, string name)
    {
        var root = Root(scene, name);
        root?.SetActive(true);
        return root;
    }

    private static SceneObject? Root(Scene scene, string name) => scene.Roots.FirstOrDefault(root => root.Name == name);
}
