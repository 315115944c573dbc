using Jitter2.Collision.Shapes;
using Numerics = System.Numerics;

namespace Engine;

/// <summary>Simulates the movement and collisions of bodies, in fixed steps of game time.</summary>
public static partial class Physics
{
    private static readonly int[] Apart = new int[32];
    private static Contacts _contacts = new();
    private static Jitter2.World? _space;
    private static Task? _warmUp;

    public static Vector3 Gravity { get; set; } = new(0, -9.81f, 0);

    internal static List<Body> Bodies { get; } = [];
    internal static List<Collider> Colliders { get; } = [];

    internal static Jitter2.World Space
    {
        get
        {
            _warmUp ??= Task.Run(WarmUp);
            return _space ??= new() { BroadPhaseFilter = _contacts, NarrowPhaseFilter = _contacts, AllowDeactivation = false };
        }
    }

    /// <summary>Disables collisions between two layers, or enables them again.</summary>
    public static void KeepApart(int layer, int other, bool apart = true)
    {
        Apart[layer] = apart ? Apart[layer] | 1 << other : Apart[layer] & ~(1 << other);
        Apart[other] = apart ? Apart[other] | 1 << layer : Apart[other] & ~(1 << layer);
    }

    internal static bool AreApart(int layer, int other) => (Apart[layer] >> other & 1) != 0;

    internal static void Step()
    {
        if (Bodies.Count == 0 && Colliders.Count == 0 && _contacts.IsEmpty)
            return;
        Place();
        foreach (var body in Bodies)
            body.BeforeStep();
        Space.Gravity = (Numerics.Vector3)Gravity;
        Space.Step(Clock.Step, multiThread: false);
        _contacts.Settle();
        foreach (var body in Bodies)
            body.AfterStep();
        _contacts.Notify();
    }

    internal static void Reset()
    {
        Array.Clear(Apart);
        _space?.Dispose();
        (_space, _contacts, Gravity) = (null, new(), new(0, -9.81f, 0));
    }

    // Warms up the collision code, which can't be precompiled since it depends on the processor. The first collision in the game would wait for it.
    private static void WarmUp()
    {
        using var space = new Jitter2.World();
        for (var index = 0; index < 2; index++)
            space.CreateRigidBody().AddShape(new BoxShape(1));
        for (var step = 0; step < 2; step++)
            space.Step(Clock.Step, multiThread: false);
    }

    /// <summary>Updates all shapes to their objects' current positions.</summary>
    internal static void Place()
    {
        foreach (var body in Bodies)
            body.Place();
        foreach (var collider in Colliders)
            collider.Place();
    }
}
