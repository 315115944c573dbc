using System.Reflection;

namespace Engine;

/// <summary>Runs the callbacks of all components in the order in which the components were made.</summary>
internal static class Callbacks
{
    private static readonly Dictionary<Type, CallbackKinds> KindsByType = [];
    private static readonly CallbackList Fixed = new(component => component.OnFixedStep());
    private static readonly CallbackList Frames = new(component => component.OnFrame());
    private static readonly CallbackList AfterFrames = new(component => component.OnAfterFrame());
    private static List<Component> _starting = [];
    private static List<Component> _started = [];
    private static long _order;

    public static long NextOrder() => ++_order;

    public static CallbackKinds KindsOf(Type type)
    {
        if (KindsByType.TryGetValue(type, out var kinds))
            return kinds;
        if (Overrides(type, nameof(Component.OnStarted)))
            kinds |= CallbackKinds.Started;
        if (Overrides(type, nameof(Component.OnFixedStep)))
            kinds |= CallbackKinds.FixedStep;
        if (Overrides(type, nameof(Component.OnFrame)))
            kinds |= CallbackKinds.Frame;
        if (Overrides(type, nameof(Component.OnAfterFrame)))
            kinds |= CallbackKinds.AfterFrame;
        return KindsByType[type] = kinds;
    }

    /// <summary>Creates, enables or disables a component according to whether it is active now.</summary>
    public static void Refresh(Component component)
    {
        var active = component.IsActiveAndEnabled;
        if (component.Owner.Active && !component.IsGone && (component.State & ComponentState.Created) == 0)
        {
            component.State |= ComponentState.Created;
            Guard.Run(static component => component.OnCreated(), component);
            // The created callback may have disabled or destroyed its component.
            active = component.IsActiveAndEnabled;
        }
        var enabled = (component.State & ComponentState.Enabled) != 0;
        if (active == enabled)
            return;
        if (active)
        {
            component.State |= ComponentState.Enabled;
            Register(component);
            Guard.Run(static component => component.OnEnabled(), component);
        }
        else
        {
            component.State &= ~ComponentState.Enabled;
            Guard.Run(static component => component.OnDisabled(), component);
            Routines.StopAll(component);
        }
    }

    public static void RunStarts()
    {
        while (_starting.Count > 0)
        {
            (_starting, _started) = (_started, _starting);
            foreach (var component in _started)
            {
                component.State &= ~ComponentState.StartPending;
                if (!component.IsActiveAndEnabled)
                    continue;
                component.State |= ComponentState.Started;
                Guard.Run(static component => component.OnStarted(), component);
            }
            _started.Clear();
        }
    }

    public static void RunFixedSteps() => Fixed.Run();

    public static void RunFrames() => Frames.Run();

    public static void RunAfterFrames() => AfterFrames.Run();

    public static void Reset()
    {
        Fixed.Clear();
        Frames.Clear();
        AfterFrames.Clear();
        _starting.Clear();
        _started.Clear();
    }

    private static void Register(Component component)
    {
        var kinds = component.Kinds;
        if (kinds == CallbackKinds.None)
            return;
        if ((kinds & CallbackKinds.Started) == 0)
            component.State |= ComponentState.Started;
        else if ((component.State & (ComponentState.Started | ComponentState.StartPending)) == 0)
        {
            component.State |= ComponentState.StartPending;
            _starting.Add(component);
        }
        if ((kinds & CallbackKinds.FixedStep) != 0)
            Fixed.Add(component);
        if ((kinds & CallbackKinds.Frame) != 0)
            Frames.Add(component);
        if ((kinds & CallbackKinds.AfterFrame) != 0)
            AfterFrames.Add(component);
    }

    private static bool Overrides(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, [])!.DeclaringType != typeof(Component);
}
