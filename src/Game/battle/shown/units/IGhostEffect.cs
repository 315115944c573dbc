/// <summary>Something that can leave an afterimage.</summary>
public interface IGhostEffect
{
    /// <summary>The renderer to copy the picture from, or none.</summary>
    SkeletonRenderer? GetMeshFilter();

    /// <summary>The figure's materials; the afterimage uses the first, or the default one when there is none.</summary>
    Material?[] GetSharedMaterials();
}
