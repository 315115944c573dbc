/// <summary>Follows the battle's camera sideways: the train waits for its crew at every fight, and stands still while they fight.</summary>
public class GoesWithCamera : Component
{
    private const float CatchingUp = 1.5f;

    private float _offset;
    private float _aside;

    protected override void OnCreated() => _offset = Owner.LocalPosition.x;

    protected override void OnAfterFrame()
    {
        if (Camera.Main is not { } camera)
            return;
        var (place, home) = (Owner.LocalPosition, camera.Owner.Position.x + _offset);
        var isFight = Partner.ManagerOrNone<BattleControlManager>() is { currentState: BattleControlManager.State.Fight };
        _aside = isFight ? place.x - home : _aside * MathF.Exp(-CatchingUp * Clock.Delta);
        Owner.LocalPosition = place with { x = home + _aside };
    }
}
