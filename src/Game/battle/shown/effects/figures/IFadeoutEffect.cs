/// <summary>A view whose skeleton effects can render in another way.</summary>
public interface IFadeoutEffect
{
    /// <summary>The renderer of the skeleton, or null.</summary>
    SkeletonRenderer? GetMeshRenderer();
}
