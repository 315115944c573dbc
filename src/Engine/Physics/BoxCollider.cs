using Jitter2.Collision.Shapes;

namespace Engine;

/// <summary>A box that others meet. It may be flat.</summary>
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

    /// <summary>The upright box around it in the world.</summary>
    public Bounds WorldBounds => new Bounds(Centre, Size / 2).Transformed(Owner.ToWorld);

    private protected override Vector3 Stretch => Size;
}
