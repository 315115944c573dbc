namespace Engine;

/// <summary>The active components that want one repeated callback, in order of creation, also after removals.</summary>
internal sealed class CallbackList(Action<Component> callback)
{
    private readonly List<Component> components = [];
    private readonly List<Component> arrivals = [];
    private readonly HashSet<Component> known = [];

    public void Add(Component component)
    {
        if (known.Add(component))
            arrivals.Add(component);
    }

    public void Clear()
    {
        components.Clear();
        arrivals.Clear();
        known.Clear();
    }

    /// <summary>Calls every component that is active when its turn comes; those added during the run wait for the next one.</summary>
    public void Run()
    {
        TakeArrivals();
        var sleeping = 0;
        for (var next = 0; next < components.Count; next++)
        {
            try
            {
                // One guarded stretch for many components: it is left only when one of them fails.
                for (; next < components.Count; next++)
                {
                    var component = components[next];
                    if ((component.State & (ComponentState.Enabled | ComponentState.Started)) == (ComponentState.Enabled | ComponentState.Started))
                        callback(component);
                    else if ((component.State & ComponentState.Enabled) == 0)
                        sleeping++;
                }
            }
            catch (Exception failure)
            {
                Log.Exception(failure);
            }
        }
        if (sleeping > 0)
            components.RemoveAll(Leaves);
    }

    private bool Leaves(Component component) =>
        (component.State & ComponentState.Enabled) == 0 && known.Remove(component);

    private void TakeArrivals()
    {
        if (arrivals.Count == 0)
            return;
        var sorted = components.Count == 0 || components[^1].Order < arrivals[0].Order;
        for (var index = 1; sorted && index < arrivals.Count; index++)
            sorted = arrivals[index - 1].Order < arrivals[index].Order;
        components.AddRange(arrivals);
        arrivals.Clear();
        if (!sorted)
            components.Sort(static (a, b) => a.Order.CompareTo(b.Order));
    }
}
