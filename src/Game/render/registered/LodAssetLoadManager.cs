using Scenes.Protocol;

/// <summary>Streams in what the map shows near the train.</summary>
public class LodAssetLoadManager : ManagerBase
{
    /// <summary>What the loading screen counts the map's streamed assets under.</summary>
    public ISceneInfo? sceneInfo;

    /// <summary>Begins to count what the map streams in.</summary>
    public void StartLoading() { }
}
