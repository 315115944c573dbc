/// <summary>
/// Lets a camera make its picture in a target of its own and shows every shader, as "_DepthTex", how far away the solid things in it
/// are. Image effects on the same object go on from that picture.
/// </summary>
public class DepthTexureManager : Component
{
    private static readonly int m_DepthTexId = ShaderNames.IdOf("_DepthTex");

    private Camera? m_Camera;
    private Texture? m_CameraRenderTex;
    private Texture? m_DepthTex;

    /// <summary>The last one started.</summary>
    public static DepthTexureManager? Instance { get; private set; }

    /// <summary>The picture before any effect.</summary>
    public Texture? CameraRenderTex => m_CameraRenderTex;

    /// <summary>Makes the targets anew in another size.</summary>
    public void Refresh(int w, int h)
    {
        Release();
        SetTextureTemporary(w, h);
    }

    public void SetTextureTemporary(int width, int height)
    {
        m_CameraRenderTex = new(width, height, name: nameof(m_CameraRenderTex)) { IsTarget = true };
        m_DepthTex = new(width, height, name: "DepthTex") { IsTarget = true, IsDepth = true, IsNearest = true };
        Graphics.Globals.Set(m_DepthTexId, m_DepthTex);
        if (Alive(m_Camera))
            (m_Camera.Draft, m_Camera.DepthMap) = (m_CameraRenderTex, m_DepthTex);
        else
            Log.Warning(PathOf(Owner) + "没有Camera组件");
    }

    protected override void OnStarted()
    {
        Instance = this;
        m_Camera = Owner.Get<Camera>();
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
        if (m_DepthTex is null)
            return;
        // Another camera's may have taken its place.
        if (Graphics.Globals.GetTexture(m_DepthTexId) == m_DepthTex)
            Graphics.Globals.Set(m_DepthTexId, (Texture?)null);
        if (Alive(m_Camera))
            (m_Camera.Draft, m_Camera.DepthMap) = (null, null);
        m_CameraRenderTex?.Unload();
        m_DepthTex.Unload();
        (m_CameraRenderTex, m_DepthTex) = (null, null);
    }
}
