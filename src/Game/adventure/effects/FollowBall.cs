/// <summary>Orbits its target.</summary>
public class FollowBall : Component
{
    public Vector3 ballSpeed = Vector3.Up;
    public float speed = 3;
    public SceneObject? master;
    public float height;

    protected override void OnFixedStep()
    {
        if (!Alive(master))
            return;
        Owner.Position = master.Position + new Vector3(0, height, 0);
        Owner.LocalEulerAngles += ballSpeed * speed;
    }
}
