/// <summary>Chooses how much detail the world map shows of each thing.</summary>
public class LODGroupManager
{
    private static LODGroupManager? _Instance;

    public static LODGroupManager Instance => _Instance ??= new();

    /// <summary>The next pass runs even if the camera hasn't moved.</summary>
    public bool ForceDirty;

    public void HandleCameraBeforeCull(Camera camera) { }
}
