namespace Engine;

public sealed partial class SceneObject
{
    private readonly List<Component> _components = [];

    public IReadOnlyList<Component> Components => _components;

    /// <summary>The object's rectangle on a canvas, when it has one.</summary>
    public RectLayout? Rect { get; private set; }

    /// <summary>Adds a component; on an active object its created and enabled callbacks run before this returns.</summary>
    public T Add<T>() where T : Component, new()
    {
        var component = new T();
        Attach(component);
        Callbacks.Refresh(component);
        return component;
    }

    public Component Add(Type type)
    {
        var component = (Component)Activator.CreateInstance(type)!;
        Attach(component);
        Callbacks.Refresh(component);
        return component;
    }

    /// <summary>Adds a component without running its callbacks; <see cref="RefreshComponents"/> does that.</summary>
    internal void Attach(Component component)
    {
        component.Attach(this);
        _components.Add(component);
        if (component is RectLayout rect)
        {
            Rect = rect;
            rect.ParentChanged();
        }
    }

    /// <summary>The first component of a class (subclasses and interfaces too), or none.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T found)
                return found;
        return null;
    }

    public Component? Get(Type type)
    {
        foreach (var component in _components)
            if (type.IsInstanceOfType(component))
                return component;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The first one on the object itself or, depth first, below it.</summary>
    public T? GetBelow<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !Active)
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (var child in _children)
            if (child.GetBelow<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    /// <summary>All on the object itself and below it, depth first.</summary>
    public List<T> GetAllBelow<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        Collect(found, includeInactive);
        return found;
    }

    /// <summary>The nearest one on the object itself or above it.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var place = this; place is not null; place = place.Parent)
            if (place.Get<T>() is { } found)
                return found;
        return null;
    }

    internal void Forget(Component component)
    {
        _components.Remove(component);
        if (component == Rect)
            Rect = null;
    }

    internal void Collect<T>(List<T> into, bool includeInactive) where T : class
    {
        if (!includeInactive && !Active)
            return;
        foreach (var component in _components)
            if (component is T found)
                into.Add(found);
        foreach (var child in _children)
            child.Collect(into, includeInactive);
    }
}
