using Jitter2.Dynamics;
using Jitter2.LinearMath;
using Numerics = System.Numerics;

namespace Engine;

/// <summary>A rigid body: its object falls, flies and is pushed, with all colliders on and below it.</summary>
public sealed class Body : Component
{
    private RigidBody? _rigid;
    private Vector3? _goal;
    private bool _isAsleep;
    private int _moves = -1;

    /// <summary>World units a second.</summary>
    public Vector3 Velocity { get; set; }

    public float Mass
    {
        get;
        set
        {
            ArgumentOutOfRangeException.ThrowIfNegativeOrZero(value);
            field = value;
        }
    } = 1;

    /// <summary>The fraction of its velocity that it loses per second.</summary>
    public float Drag { get; set; }

    public bool UsesGravity { get; set; } = true;

    /// <summary>Nothing pushes it; it moves only when its object is moved, or with <see cref="MoveTo"/>.</summary>
    public bool IsKinematic { get; set; }

    /// <summary>Collisions never rotate it.</summary>
    public bool KeepsRotation { get; set; }

    internal RigidBody Rigid => _rigid ??= Make();

    /// <summary>The movement of the last step.</summary>
    internal Vector3 StepMovement => (Vector3)(Numerics.Vector3)Rigid.Position - Owner.Position;

    /// <summary>Accelerates it for one step, according to its mass.</summary>
    public void AddForce(Vector3 force) => AddImpulse(force * Clock.Step);

    /// <summary>Changes its velocity immediately, according to its mass.</summary>
    public void AddImpulse(Vector3 impulse)
    {
        Velocity += impulse / Mass;
        WakeUp();
    }

    /// <summary>Moves it to a position within the next step, and pushes away what is in between.</summary>
    public void MoveTo(Vector3 place) => _goal = place;

    /// <summary>Stops it where it is until something moves it or it is woken.</summary>
    public void Sleep()
    {
        Velocity = Vector3.Zero;
        _isAsleep = true;
    }

    public void WakeUp() => _isAsleep = false;

    protected internal override void OnEnabled()
    {
        Physics.Bodies.Add(this);
        LetGoColliders();
    }

    protected internal override void OnDisabled()
    {
        Physics.Bodies.Remove(this);
        LetGoColliders();
        if (_rigid is not null)
            Physics.Space.Remove(_rigid);
        (_rigid, _goal, _moves) = (null, null, -1);
    }

    /// <summary>Updates the physics engine after the game has moved the object.</summary>
    internal void Place()
    {
        if (_moves == Owner.MoveVersion)
            return;
        (Rigid.Position, Rigid.Orientation) = ((Numerics.Vector3)Owner.Position, (Numerics.Quaternion)Owner.Rotation);
        _moves = Owner.MoveVersion;
    }

    internal void BeforeStep()
    {
        var motion = IsKinematic ? MotionType.Kinematic : MotionType.Dynamic;
        if (Rigid.MotionType != motion)
            Rigid.MotionType = motion;
        if (IsKinematic)
            Velocity = Vector3.Zero;
        _isAsleep &= Velocity == Vector3.Zero;
        Rigid.AffectedByGravity = UsesGravity && !_isAsleep && _goal is null;
        Rigid.AllowedMotion = KeepsRotation ? MotionAxes.Linear : MotionAxes.All;
        Rigid.Damping = (Math.Clamp(Drag * Clock.Step, 0, 1), Rigid.Damping.angular);
        // The moment of inertia is that of a ball of one unit, whatever its shape.
        Rigid.SetMassInertia(JSymmetricMatrix.Identity * (Mass * 0.1f), Mass);
        Rigid.Velocity = (Numerics.Vector3)(_goal is { } place ? (place - Owner.Position) / Clock.Step : Velocity);
    }

    /// <summary>Applies the result of the step to the object.</summary>
    internal void AfterStep()
    {
        if (_goal is null)
            Velocity = (Numerics.Vector3)Rigid.Velocity;
        _goal = null;
        if (StepMovement != Vector3.Zero)
            Owner.Position = (Numerics.Vector3)Rigid.Position;
        if (Rigid.AngularVelocity != JVector.Zero)
            Owner.Rotation = (Numerics.Quaternion)Rigid.Orientation;
        _moves = Owner.MoveVersion;
    }

    private RigidBody Make()
    {
        var made = Physics.Space.CreateRigidBody();
        // Without continuous collision detection, fast bodies would pass through thin walls.
        made.EnableCcd = true;
        return made;
    }

    private void LetGoColliders()
    {
        foreach (var collider in Owner.GetAllBelow<Collider>(includeInactive: true))
            collider.Detach();
    }
}
