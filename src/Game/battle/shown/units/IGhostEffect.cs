/// <summary>A view that can leave an afterimage.</summary>
public interface IGhostEffect
{
    /// <summary>The renderer from which the pose is copied, or null.</summary>
    SkeletonRenderer? GetMeshFilter();

    /// <summary>The materials; the afterimage uses the first one, or the default if there is none.</summary>
    Material?[] GetSharedMaterials();
}
