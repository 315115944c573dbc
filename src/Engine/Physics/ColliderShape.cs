using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;
using Numerics = System.Numerics;

namespace Engine;

/// <summary>A collider's shape in the physics engine.</summary>
internal sealed class ColliderShape(Collider collider, RigidBodyShape form) : TransformedShape(form, JVector.Zero)
{
    // The tolerance for resting bodies, which jitter slightly.
    private const float Skin = 0.02f;

    public Collider Collider => collider;

    /// <summary>The time of impact within the last step, from 0 to 1; none if the two shapes didn't touch.</summary>
    public float? TimeOfImpact(ColliderShape other)
    {
        var (body, otherBody) = (RigidBody!, other.RigidBody!);
        JVector movement = (Numerics.Vector3)collider.StepMovement, otherMovement = (Numerics.Vector3)other.Collider.StepMovement;
        if (movement == otherMovement)
            return NarrowPhase.Overlap(this, other, body.Orientation, otherBody.Orientation, body.Position, otherBody.Position) ? 0 : null;
        return NarrowPhase.Sweep(this, other, body.Orientation, otherBody.Orientation, body.Position - movement, otherBody.Position - otherMovement,
            movement, otherMovement, out _, out _, out _, out var moment) && moment <= 1 ? moment : null;
    }

    /// <summary>Whether two shapes touch.</summary>
    public bool Touches(ColliderShape other) => RigidBody is { } body && other.RigidBody is { } otherBody
        && (!NarrowPhase.Distance(this, other, body.Orientation, otherBody.Orientation, body.Position, otherBody.Position, out _, out _, out _, out var distance) || distance < Skin);
}
