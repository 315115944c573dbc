using Jitter2.Collision.Shapes;

namespace Engine;

/// <summary>A box, which may be flat.</summary>
public sealed class BoxCollider() : Collider(new BoxShape(1))
{
    public Vector3 Size
    {
        get;
        set
        {
            field = value;
            Changed();
        }
    } = Vector3.One;

    private protected override Vector3 Stretch => Size;
}
