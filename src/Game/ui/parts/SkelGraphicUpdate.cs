/// <summary>Advances the skeletons on its object in every frame. The game doesn't use this.</summary>
public class SkelGraphicUpdate : Component
{
    private SkeletonGraphic? _aniGraphic;
    private SkeletonRenderer? _ani;

    protected override void OnStarted()
    {
        _aniGraphic = Owner.Get<SkeletonGraphic>();
        _ani = Owner.Get<SkeletonRenderer>();
    }

    protected override void OnFrame()
    {
        _aniGraphic?.Skeleton?.Advance(Clock.Delta);
        _ani?.Skeleton?.Advance(Clock.Delta);
    }
}
