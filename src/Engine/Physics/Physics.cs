using System.Reflection;
using System.Runtime.CompilerServices;
using Numerics = System.Numerics;

namespace Engine;

/// <summary>The space in which bodies move and colliders meet, step by step with the game's time.</summary>
public static partial class Physics
{
    private static readonly int[] Apart = new int[32];
    private static Contacts _contacts = new();
    private static Jitter2.World? _space;

    public static Vector3 Gravity { get; set; } = new(0, -9.81f, 0);

    internal static List<Body> Bodies { get; } = [];
    internal static List<Collider> Colliders { get; } = [];

    internal static Jitter2.World Space => _space ??= MakeSpace();

    /// <summary>Switches contacts between two layers off, or on again.</summary>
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
        _contacts.Tell();
    }

    internal static void Reset()
    {
        Array.Clear(Apart);
        _space?.Dispose();
        (_space, _contacts, Gravity) = (null, new(), new(0, -9.81f, 0));
    }

    private static Jitter2.World MakeSpace()
    {
        Task.Run(PrepareContacts);
        return new() { BroadPhaseFilter = _contacts, NarrowPhaseFilter = _contacts, AllowDeactivation = false };
    }

    /// <summary>Has compiled what the library asks to be compiled for the very processor. The first contact would wait 14 ms for it.</summary>
    private static void PrepareContacts()
    {
        foreach (var method in typeof(Jitter2.Dynamics.ContactData.Contact).GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
            if (method.MethodImplementationFlags.HasFlag(MethodImplAttributes.AggressiveOptimization))
                RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }

    private static void Place()
    {
        foreach (var body in Bodies)
            body.Place();
        foreach (var collider in Colliders)
            collider.Place();
    }
}
