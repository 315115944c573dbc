namespace LODGroupIJob;

/// <summary>One way to show a thing, for a range of sizes on the screen.</summary>
public class LOD(float screenRelativeTransitionHeight)
{
    public int index;

    /// <summary>Shown while the thing is higher than this share of the screen.</summary>
    public float screenRelativeTransitionHeight = screenRelativeTransitionHeight;

    public Renderer?[] Renderers = [];

    /// <summary>Whether its meshes are there.</summary>
    public LoadState CurrentState;

    public LoadState LastState;
    public bool Streaming;
    public string Address = "";
    public int Priority;
    public Streaming.LODLoadHandle? Handle;

    /// <summary>Loads its meshes, or releases them.</summary>
    /// <returns>True once, when they have just arrived.</returns>
    public bool SetState(bool active, LODGroupBase group, float distance, int willLOD) => StreamingLOD.SetState(active, this, group, distance, willLOD);
}
