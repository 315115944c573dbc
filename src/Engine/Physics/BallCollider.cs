using Jitter2.Collision.Shapes;

namespace Engine;

/// <summary>A sphere.</summary>
public sealed class BallCollider() : Collider(new SphereShape(1))
{
    public float Radius
    {
        get;
        set
        {
            field = value;
            Changed();
        }
    } = 0.5f;

    private protected override Vector3 Stretch => Vector3.One * Radius;
}
