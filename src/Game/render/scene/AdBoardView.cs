/// <summary>A billboard whose images change, each blown away by the next. It starts when the board's mesh has loaded.</summary>
public class AdBoardView : Component, IKXMMeshLoaderBehavior
{
    private float _durationTime;

    /// <summary>Seconds for which an image is shown.</summary>
    public float intervalTime = 1;

    public List<Texture> imgList = [];
    public bool useEffect = true;

    public bool isKXMLoaded { get; set; }
    public int curIndex { get; private set; }

    private Material? BoardMaterial => Owner.Get<MeshRenderer>()?.Materials.FirstOrDefault();

    private ParticleSystem? effect => Owner.Child(0)?.Get<ParticleSystem>();

    /// <summary>Shows the first image.</summary>
    public void OnStart()
    {
        Owner.Child(0)?.SetActive(useEffect && imgList.Count > 0);
        if (imgList.Count == 0)
            return;
        (curIndex, _durationTime) = (0, intervalTime);
        BoardMaterial?.Values.Set("_MainTex", imgList[0]);
    }

    public void OnKXMLoaded()
    {
        OnStart();
        isKXMLoaded = true;
    }

    public void RefreshTexture()
    {
        if (imgList.Count == 0 || BoardMaterial is not { } board)
            return;
        var next = (curIndex + 1) % imgList.Count;
        board.Values.Set("_MainTex", imgList[next]);
        if (useEffect && effect is { } wind)
        {
            wind.Material?.Values.Set("_TexA", imgList[curIndex]);
            wind.Material?.Values.Set("_TexB", imgList[next]);
            wind.Clear();
            wind.Play();
        }
        curIndex = next;
    }

    protected override void OnStarted()
    {
        if (Owner.Get<MeshRenderer>() is not null || !GameSetting.Instance.useMeshLoader)
            OnStart();
    }

    protected override void OnFrame()
    {
        if (!isKXMLoaded || imgList.Count == 0)
            return;
        _durationTime -= Clock.Delta;
        if (_durationTime > 0)
            return;
        _durationTime = intervalTime;
        RefreshTexture();
    }
}
