using LODGroupIJob.Streaming;
using Scenes.Protocol;

// The progress of each scene that is loading, and of all together.
public partial class LoadingManager
{
    /// <summary>From 0 to 1; never decreases while the loading screen is open.</summary>
    public float loadingPercent;

    private Dictionary<ISceneInfo, LoadingInfo> _progressByScene = null!;

    public void SetLoadingPercent(float targetPercent) => SetLoadingPercent(DEFUALT_SCENE_INFO, targetPercent);

    public void SetLoadingPercent(ISceneInfo sceneInfo, float targetPercent)
    {
        // Until the loading screen covers everything, progress still belongs to the previous scene change.
        if (_onOpened is not null)
            return;
        if (!_progressByScene.ContainsKey(sceneInfo))
        {
            AddLoadingInfo(sceneInfo, targetPercent);
            AddAccompanyInfo(sceneInfo);
        }
        UpdateLoadingInfo(sceneInfo, targetPercent);
    }

    public void AddLoadingInfo(ISceneInfo sceneInfo, float targetPercent) =>
        _progressByScene.Add(sceneInfo, new() { scene = sceneInfo, persent = targetPercent });

    /// <summary>The world map counts as loaded only when its streamed assets are loaded, too.</summary>
    public void AddAccompanyInfo(ISceneInfo sceneInfo)
    {
        if (sceneInfo.SceneName == MainManager.TRAIN_MAP_SCENE_NAME
            && Partner.Manager<LodAssetLoadManager>().sceneInfo is { } assets
            && !_progressByScene.ContainsKey(assets))
            AddLoadingInfo(assets, 0);
    }

    public void UpdateLoadingInfo(ISceneInfo sceneInfo, float targetPercent)
    {
        _progressByScene[sceneInfo].persent = targetPercent;
        loadingPercent = MathF.Max(loadingPercent, _progressByScene.Values.Average(info => info.persent));
    }
}
