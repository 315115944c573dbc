/// <summary>Follows the battle's camera sideways at a fixed offset: the train waits for its crew at every fight.</summary>
public class GoesWithCamera : Component
{
    private float _offset;

    protected override void OnCreated() => _offset = Owner.LocalPosition.x;

    protected override void OnAfterFrame()
    {
        if (Camera.Main is { } camera)
            Owner.LocalPosition = Owner.LocalPosition with { x = camera.Owner.Position.x + _offset };
    }
}
