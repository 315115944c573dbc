/// <summary>Lets the camera follow the player.</summary>
public class CameraControl : Component
{
    public float speed = 1.5f;
    public float topZ;
    public float bottomZ;

    /// <summary>The figure that the camera follows.</summary>
    public SceneObject? player;

    public Vector3 offset;

    public void Track()
    {
        if (Alive(player))
            Owner.Position = Vector3.Lerp(Owner.Position, player.Position + offset, Math.Clamp(Clock.Delta * 0.5f * speed, 0, 1));
    }

    protected override void OnAfterFrame() => Track();
}
