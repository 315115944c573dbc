using Scenes.Protocol;

/// <summary>The loading progress of one scene.</summary>
public class LoadingInfo
{
    public ISceneInfo scene = null!;
    public float persent;
}
