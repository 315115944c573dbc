using Numerics = System.Numerics;

namespace Engine;

/// <summary>The space in which bodies move and colliders meet, step by step with the game's time.</summary>
public static partial class Physics
{
    private static readonly int[] Apart = new int[32];
    private static Contacts contacts = new();
    private static Jitter2.World? space;

    public static Vector3 Gravity { get; set; } = new(0, -9.81f, 0);

    internal static List<Body> Bodies { get; } = [];
    internal static List<Collider> Colliders { get; } = [];

    internal static Jitter2.World Space => space ??= new() { BroadPhaseFilter = contacts, NarrowPhaseFilter = contacts, AllowDeactivation = false };

    /// <summary>Switches contacts between two layers off, or on again.</summary>
    public static void KeepApart(int layer, int other, bool apart = true)
    {
        Apart[layer] = apart ? Apart[layer] | 1 << other : Apart[layer] & ~(1 << other);
        Apart[other] = apart ? Apart[other] | 1 << layer : Apart[other] & ~(1 << layer);
    }

    internal static bool AreApart(int layer, int other) => (Apart[layer] >> other & 1) != 0;

    internal static void Step()
    {
        if (Bodies.Count == 0 && Colliders.Count == 0 && contacts.IsEmpty)
            return;
        Place();
        foreach (var body in Bodies)
            body.BeforeStep();
        Space.Gravity = (Numerics.Vector3)Gravity;
        Space.Step(Clock.Step, multiThread: false);
        contacts.Settle();
        foreach (var body in Bodies)
            body.AfterStep();
        contacts.Tell();
    }

    internal static void Reset()
    {
        Array.Clear(Apart);
        space?.Dispose();
        (space, contacts, Gravity) = (null, new(), new(0, -9.81f, 0));
    }

    private static void Place()
    {
        foreach (var body in Bodies)
            body.Place();
        foreach (var collider in Colliders)
            collider.Place();
    }
}
