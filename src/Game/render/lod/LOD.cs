namespace LODGroupIJob;

/// <summary>A level of detail, for a range of sizes on the screen.</summary>
public class LOD(float screenRelativeTransitionHeight)
{
    public int index;

    /// <summary>Shown while the object is higher than this share of the screen.</summary>
    public float screenRelativeTransitionHeight = screenRelativeTransitionHeight;

    public Renderer?[] Renderers = [];

    /// <summary>Whether its meshes are loaded.</summary>
    public LoadState CurrentState;

    public LoadState LastState;
    public bool Streaming;
    public string Address = "";
    public int Priority;
    public Streaming.LODLoadHandle? Handle;

    /// <summary>Loads its meshes, or releases them.</summary>
    /// <returns>True once, when they have just been loaded.</returns>
    public bool SetState(bool active, LODGroupBase group, float distance, int nextLevel) => StreamingLOD.SetState(active, this, group, distance, nextLevel);
}
