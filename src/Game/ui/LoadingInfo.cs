using Scenes.Protocol;

/// <summary>How far one scene is.</summary>
public class LoadingInfo
{
    public ISceneInfo scene = null!;
    public float persent;
}
