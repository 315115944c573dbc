/// <summary>Lets the camera follow the player.</summary>
public class CameraControl : Component
{
    private const float LeanSpeed = 1.5f;

    private Vector3 _lean;

    public float speed = 1.5f;
    public float topZ;
    public float bottomZ;

    /// <summary>The figure that the camera follows.</summary>
    public SceneObject? player;

    public Vector3 offset;

    /// <summary>A foe that has to be visible as well, if there is one.</summary>
    public SceneObject? opponent;

    public void Track()
    {
        if (!Alive(player))
            return;
        // Towards its middle, but less than halfway, since other foes come from behind the player.
        var lean = Alive(opponent) ? (opponent.Position + Vector3.Up * 2 - player.Position) * 0.4f : Vector3.Zero;
        _lean = Vector3.Lerp(_lean, lean, Math.Clamp(Clock.Delta * LeanSpeed, 0, 1));
        Owner.Position = Vector3.Lerp(Owner.Position, player.Position + offset + _lean, Math.Clamp(Clock.Delta * 0.5f * speed, 0, 1));
    }

    protected override void OnAfterFrame() => Track();
}
