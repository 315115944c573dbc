namespace Engine;

/// <summary>The components that receive a repeated callback, always in the order of their creation.</summary>
internal sealed class CallbackList(Action<Component> callback)
{
    private readonly List<Component> _components = [];
    private readonly List<Component> _arrivals = [];
    private readonly HashSet<Component> _known = [];

    public void Add(Component component)
    {
        if (_known.Add(component))
            _arrivals.Add(component);
    }

    public void Clear()
    {
        _components.Clear();
        _arrivals.Clear();
        _known.Clear();
    }

    /// <summary>Calls each component that is active at that point. Components added during the run are called in the next one.</summary>
    public void Run()
    {
        TakeArrivals();
        var sleeping = 0;
        for (var next = 0; next < _components.Count; next++)
        {
            try
            {
                // One try block for many components, which is left only when one of them fails.
                for (; next < _components.Count; next++)
                {
                    var component = _components[next];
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
            _components.RemoveAll(Leaves);
    }

    private bool Leaves(Component component) =>
        (component.State & ComponentState.Enabled) == 0 && _known.Remove(component);

    private void TakeArrivals()
    {
        if (_arrivals.Count == 0)
            return;
        var sorted = _components.Count == 0 || _components[^1].Order < _arrivals[0].Order;
        for (var index = 1; sorted && index < _arrivals.Count; index++)
            sorted = _arrivals[index - 1].Order < _arrivals[index].Order;
        _components.AddRange(_arrivals);
        _arrivals.Clear();
        if (!sorted)
            _components.Sort(static (a, b) => a.Order.CompareTo(b.Order));
    }
}
