using Scenes.Protocol;

/// <summary>Registered for: lod asset load.</summary>
public class LodAssetLoadManager : ManagerBase
{
    /// <summary>What the loading screen counts the map's streamed assets under.</summary>
    public ISceneInfo? sceneInfo;
}
