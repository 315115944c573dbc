using Scenes.Protocol;

/// <summary>Shows the loading screen and how far everything is.</summary>
public class LoadingManager : ManagerBase
{
    public void SetLoadingPercent(float targetPercent) { }

    public void SetLoadingPercent(ISceneInfo sceneInfo, float targetPercent) { }
}
