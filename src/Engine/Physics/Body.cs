using Jitter2.Dynamics;
using Jitter2.LinearMath;
using Numerics = System.Numerics;

namespace Engine;

/// <summary>Lets its object fall, fly and be pushed, with every collider on it and below it.</summary>
public sealed class Body : Component
{
    private RigidBody? rigid;
    private Vector3? goal;
    private bool isAsleep;
    private int moves;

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

    /// <summary>The share of its speed that it loses in a second.</summary>
    public float Drag { get; set; }

    public bool UsesGravity { get; set; } = true;

    /// <summary>Nothing pushes it; it goes where it is put or told to move.</summary>
    public bool IsKinematic { get; set; }

    /// <summary>Pushes never turn it.</summary>
    public bool KeepsRotation { get; set; }

    internal RigidBody Rigid => rigid ??= Make();

    /// <summary>How far the last step moved it.</summary>
    internal Vector3 Way => (Vector3)(Numerics.Vector3)Rigid.Position - Owner.Position;

    /// <summary>Speeds it up for one step, as much as its mass lets it.</summary>
    public void AddForce(Vector3 force) => AddImpulse(force * Clock.Step);

    /// <summary>Changes its speed at once, as much as its mass lets it.</summary>
    public void AddImpulse(Vector3 impulse)
    {
        Velocity += impulse / Mass;
        WakeUp();
    }

    /// <summary>Moves it to a place within the next step, pushing aside what is in the way.</summary>
    public void MoveTo(Vector3 place) => goal = place;

    /// <summary>Stops it where it is until something moves it or it is woken.</summary>
    public void Sleep()
    {
        Velocity = Vector3.Zero;
        isAsleep = true;
    }

    public void WakeUp() => isAsleep = false;

    protected internal override void OnEnabled()
    {
        Physics.Bodies.Add(this);
        LetGoColliders();
    }

    protected internal override void OnDisabled()
    {
        Physics.Bodies.Remove(this);
        LetGoColliders();
        if (rigid is not null)
            Physics.Space.Remove(rigid);
        (rigid, goal) = (null, null);
    }

    /// <summary>Tells the physics library what the game has changed since the last step.</summary>
    internal void Place()
    {
        if (moves == Owner.MoveVersion)
            return;
        (Rigid.Position, Rigid.Orientation) = ((Numerics.Vector3)Owner.Position, (Numerics.Quaternion)Owner.Rotation);
        moves = Owner.MoveVersion;
    }

    internal void BeforeStep()
    {
        var motion = IsKinematic ? MotionType.Kinematic : MotionType.Dynamic;
        if (Rigid.MotionType != motion)
            Rigid.MotionType = motion;
        if (IsKinematic)
            Velocity = Vector3.Zero;
        isAsleep &= Velocity == Vector3.Zero;
        Rigid.AffectedByGravity = UsesGravity && !isAsleep && goal is null;
        Rigid.AllowedMotion = KeepsRotation ? MotionAxes.Linear : MotionAxes.All;
        Rigid.Damping = (Math.Clamp(Drag * Clock.Step, 0, 1), Rigid.Damping.angular);
        // It spins like a ball one unit wide, whatever its shape.
        Rigid.SetMassInertia(JSymmetricMatrix.Identity * (Mass * 0.1f), Mass);
        Rigid.Velocity = (Numerics.Vector3)(goal is { } place ? (place - Owner.Position) / Clock.Step : Velocity);
    }

    /// <summary>Takes over what the step did to it.</summary>
    internal void AfterStep()
    {
        if (goal is null)
            Velocity = (Numerics.Vector3)Rigid.Velocity;
        goal = null;
        if (Way != Vector3.Zero)
            Owner.Position = (Numerics.Vector3)Rigid.Position;
        if (Rigid.AngularVelocity != JVector.Zero)
            Owner.Rotation = (Numerics.Quaternion)Rigid.Orientation;
        moves = Owner.MoveVersion;
    }

    private RigidBody Make()
    {
        moves = -1;
        var made = Physics.Space.CreateRigidBody();
        // Without this, what flies fast goes through thin walls.
        made.EnableCcd = true;
        return made;
    }

    private void LetGoColliders()
    {
        foreach (var collider in Owner.GetAllBelow<Collider>(includeInactive: true))
            collider.Detach();
    }
}
