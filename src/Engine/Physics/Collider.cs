using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;
using Numerics = System.Numerics;

namespace Engine;

/// <summary>A shape for collisions, triggers and raycasts. It moves with the nearest <see cref="Engine.Body"/> above it.</summary>
public abstract class Collider : Component
{
    private const float Tolerance = 1e-4f;

    private RigidBody? _standing;
    private int _moves = -1;
    private (Vector3 Right, Vector3 Up, Vector3 Forward, Vector3 Place) _pose;

    private protected Collider(RigidBodyShape form) => Shape = new(this, form);

    /// <summary>In local units, like the sizes.</summary>
    public Vector3 Centre
    {
        get;
        set
        {
            field = value;
            Changed();
        }
    }

    /// <summary>Whether others pass through it; both sides are notified of that.</summary>
    public bool IsTrigger { get; set; }

    public Body? Body { get; private set; }

    internal ColliderShape Shape { get; }

    /// <summary>A new number each time it is enabled, so that earlier contacts don't count.</summary>
    internal long EnableOrder { get; private set; }

    /// <summary>The movement of the last step.</summary>
    internal Vector3 StepMovement => Body is null ? Vector3.Zero : Body.StepMovement;

    /// <summary>The scale of the shape.</summary>
    private protected virtual Vector3 Stretch => Vector3.One;

    protected internal override void OnEnabled()
    {
        EnableOrder = Callbacks.NextOrder();
        Physics.Colliders.Add(this);
    }

    protected internal override void OnDisabled()
    {
        Physics.Colliders.Remove(this);
        Detach();
    }

    /// <summary>Updates the shape to its object's current position.</summary>
    internal void Place()
    {
        if (_moves == Owner.MoveVersion)
            return;
        ref readonly var toWorld = ref Owner.ToWorld;
        _moves = Owner.MoveVersion;
        var body = Owner.GetAbove<Body>() is { IsActiveAndEnabled: true } found ? found : null;
        if (body != Body || Shape.RigidBody is null)
            Attach(body);
        if (_standing is not null)
            _standing.Position = (Numerics.Vector3)Owner.Position;
        var back = body is null ? Quaternion.Identity : body.Owner.Rotation.Inverse;
        var origin = body is null ? Owner.Position : body.Owner.Position;
        var stretch = Stretch;
        Fit((back * new Vector3(toWorld.M11, toWorld.M12, toWorld.M13) * stretch.x, back * new Vector3(toWorld.M21, toWorld.M22, toWorld.M23) * stretch.y,
            back * new Vector3(toWorld.M31, toWorld.M32, toWorld.M33) * stretch.z, back * (Owner.ToWorldPoint(Centre) - origin)));
    }

    /// <summary>Removes the shape from its body; the next step attaches it again.</summary>
    internal void Detach()
    {
        _moves = -1;
        Shape.RigidBody?.RemoveShape(Shape, MassInertiaUpdateMode.Preserve);
        if (_standing is not null)
            Physics.Space.Remove(_standing);
        (_standing, Body) = (null, null);
    }

    /// <summary>Marks the shape as out of date.</summary>
    private protected void Changed()
    {
        _moves = -1;
        _pose = default;
    }

    private void Attach(Body? body)
    {
        if (Shape.RigidBody is not null)
            Detach();
        Body = body;
        if (body is null)
        {
            _standing = Physics.Space.CreateRigidBody();
            _standing.MotionType = MotionType.Static;
        }
        (_standing ?? body!.Rigid).AddShape(Shape, MassInertiaUpdateMode.Preserve);
        _moves = Owner.MoveVersion;
    }

    private void Fit((Vector3 Right, Vector3 Up, Vector3 Forward, Vector3 Place) now)
    {
        if (IsNear(now.Right, _pose.Right) && IsNear(now.Up, _pose.Up) && IsNear(now.Forward, _pose.Forward) && IsNear(now.Place, _pose.Place))
            return;
        _pose = now;
        Shape.Transformation = JMatrix.FromColumns((Numerics.Vector3)now.Right, (Numerics.Vector3)now.Up, (Numerics.Vector3)now.Forward);
        Shape.Translation = (Numerics.Vector3)now.Place;
        Physics.Space.DynamicTree.Update(Shape);
    }

    private static bool IsNear(Vector3 a, Vector3 b) => (a - b).LengthSquared < Tolerance * Tolerance;
}
