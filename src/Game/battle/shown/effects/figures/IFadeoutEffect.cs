/// <summary>A figure that effects can show in another way.</summary>
public interface IFadeoutEffect
{
    /// <summary>What draws the figure, or none while it has none.</summary>
    SkeletonRenderer? GetMeshRenderer();
}
