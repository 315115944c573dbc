/// <summary>Follows the battle's camera from fight to fight at a fixed offset, as the train does, which waits there for its crew.</summary>
public class GoesWithCamera : Component
{
    private float _offset;
    private FacesCamera _scenery = null!;

    protected override void OnCreated() => (_offset, _scenery) = (Owner.LocalPosition.x, Owner.GetAbove<FacesCamera>()!);

    protected override void OnAfterFrame() => Owner.LocalPosition = Owner.LocalPosition with { x = _scenery.Halt + _offset };
}
