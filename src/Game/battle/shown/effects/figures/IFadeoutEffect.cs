/// <summary>A figure that effects can show in another way.</summary>
public interface IFadeoutEffect
{
    /// <summary>The renderer of the figure, or none.</summary>
    SkeletonRenderer? GetMeshRenderer();
}
