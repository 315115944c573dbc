/// <summary>Advances the skeletons on its object in every frame. The game doesn't use this.</summary>
public class SkelGraphicUpdate : Component
{
    private SkeletonGraphic? _graphic;
    private SkeletonRenderer? _renderer;

    protected override void OnStarted()
    {
        _graphic = Owner.Get<SkeletonGraphic>();
        _renderer = Owner.Get<SkeletonRenderer>();
    }

    protected override void OnFrame()
    {
        _graphic?.Skeleton?.Advance(Clock.Delta);
        _renderer?.Skeleton?.Advance(Clock.Delta);
    }
}
