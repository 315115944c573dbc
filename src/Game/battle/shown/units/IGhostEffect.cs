/// <summary>Something that can leave an afterimage.</summary>
public interface IGhostEffect
{
    /// <summary>What the picture is taken from, or none while there is none.</summary>
    SkeletonRenderer? GetMeshFilter();

    /// <summary>What it is drawn with; none means the plain way.</summary>
    Material?[] GetSharedMaterials();
}
