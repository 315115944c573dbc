/// <summary>Renders its camera into a texture, from which image effects start, and gives all shaders its depth as "_DepthTex".</summary>
public class DepthTexureManager : Component
{
    private static readonly int DepthTexId = ShaderNames.IdOf("_DepthTex");

    private Camera? _camera;
    private Texture? _cameraTexture;
    private Texture? _depthTexture;

    /// <summary>The last one started.</summary>
    public static DepthTexureManager? Instance { get; private set; }

    /// <summary>The image before any effect.</summary>
    public Texture? CameraRenderTex => _cameraTexture;

    /// <summary>Recreates the render textures in another size.</summary>
    public void Refresh(int width, int height)
    {
        Release();
        SetTextureTemporary(width, height);
    }

    public void SetTextureTemporary(int width, int height)
    {
        _cameraTexture = new(width, height, name: "m_CameraRenderTex") { IsTarget = true };
        _depthTexture = new(width, height, name: "DepthTex") { IsTarget = true, IsDepth = true, IsNearest = true };
        Graphics.Globals.Set(DepthTexId, _depthTexture);
        if (Alive(_camera))
            (_camera.Draft, _camera.DepthMap) = (_cameraTexture, _depthTexture);
        else
            Log.Warning(PathOf(Owner) + "没有Camera组件");
    }

    protected override void OnStarted()
    {
        Instance = this;
        _camera = Owner.Get<Camera>();
        Fit();
        Screen.Resized += Fit;
    }

    protected override void OnDestroyed()
    {
        Screen.Resized -= Fit;
        Release();
        if (Instance == this)
            Instance = null;
    }

    private static string PathOf(SceneObject thing) => thing.Parent is { } parent ? $"{PathOf(parent)}/{thing.Name}" : thing.Name;

    private void Fit()
    {
        var (width, height) = Screen.WorldPicture;
        Refresh(width, height);
    }

    private void Release()
    {
        if (_depthTexture is null)
            return;
        // Another camera's depth texture may have replaced it.
        if (Graphics.Globals.GetTexture(DepthTexId) == _depthTexture)
            Graphics.Globals.Set(DepthTexId, (Texture?)null);
        if (Alive(_camera))
            (_camera.Draft, _camera.DepthMap) = (null, null);
        _cameraTexture?.Unload();
        _depthTexture.Unload();
        (_cameraTexture, _depthTexture) = (null, null);
    }
}
