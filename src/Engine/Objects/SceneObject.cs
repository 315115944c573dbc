namespace Engine;

/// <summary>A named object in a scene: it has a position, a parent, children, and components that give it behaviour.</summary>
public sealed partial class SceneObject : Living
{
    public SceneObject(string name = "Object", SceneObject? parent = null)
    {
        Name = name;
        if (parent is not null)
            SetParent(parent, keepWorld: false);
        else
            World.Current.Adopt(this);
        RefreshActive();
    }

    public string Name { get; set; }

    public string Tag { get; set; } = "Untagged";

    /// <summary>The layer's number, see <see cref="Layers"/>.</summary>
    public int Layer { get; set; }

    /// <summary>The scene that the object's root belongs to.</summary>
    public Scene Scene => Root.ownScene ?? World.Current;

    /// <summary>The object's own switch.</summary>
    public bool ActiveSelf { get; private set; } = true;

    /// <summary>Whether the object and all its parents are switched on.</summary>
    public bool Active { get; private set; }

    /// <summary>Switches the object on or off; the callbacks run before this returns.</summary>
    public void SetActive(bool active)
    {
        if (ActiveSelf == active || IsGone)
            return;
        ActiveSelf = active;
        RefreshActive();
    }

    /// <summary>Moves the object to the persistent scene, which survives when another scene replaces the others.</summary>
    public void KeepOverScenes()
    {
        if (Parent is not null)
            SetParent(null);
        World.Persistent.Adopt(this);
    }

    public override string ToString() => Name;

    /// <summary>Whether it is active already, but the callbacks of its components haven't run yet.</summary>
    internal bool IsWaking { get; private set; }

    internal void RefreshActive()
    {
        var active = ActiveSelf && (Parent?.Active ?? true) && !IsGone;
        if (active == Active && !IsWaking)
            return;
        if (active)
        {
            // First marks the whole tree as active, since created callbacks must find the objects around them active.
            CountAsActive();
            Wake();
            return;
        }
        Active = IsWaking = false;
        RefreshComponents();
        // By index: callbacks may add or remove children.
        for (var index = 0; index < _children.Count; index++)
            _children[index].RefreshActive();
    }

    internal void RefreshComponents()
    {
        for (var index = 0; index < _components.Count; index++)
            Callbacks.Refresh(_components[index]);
    }

    private void CountAsActive()
    {
        if (Active || !ActiveSelf)
            return;
        Active = IsWaking = true;
        foreach (var child in _children)
            child.CountAsActive();
    }

    private void Wake()
    {
        if (!IsWaking)
            return;
        IsWaking = false;
        RefreshComponents();
        for (var index = 0; index < _children.Count; index++)
            _children[index].Wake();
    }
}
