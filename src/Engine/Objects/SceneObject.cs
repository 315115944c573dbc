namespace Engine;

/// <summary>A named thing in a scene: a place in space, a parent, children, and components that make it do something.</summary>
public sealed partial class SceneObject : Living
{
    private bool activeSelf = true;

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
    public bool ActiveSelf => activeSelf;

    /// <summary>Whether the object and all its parents are switched on.</summary>
    public bool Active { get; private set; }

    /// <summary>Switches the object; enable and disable callbacks run before this returns.</summary>
    public void SetActive(bool active)
    {
        if (activeSelf == active || IsGone)
            return;
        activeSelf = active;
        RefreshActive();
    }

    /// <summary>Lets the object survive single scene loads.</summary>
    public void KeepOverScenes()
    {
        if (Parent is not null)
            SetParent(null);
        World.Persistent.Adopt(this);
    }

    public override string ToString() => Name;

    internal void RefreshActive()
    {
        var active = activeSelf && (Parent?.Active ?? true) && !IsGone;
        if (active == Active)
            return;
        Active = active;
        RefreshComponents();
        // By index: callbacks may add or remove children.
        for (var index = 0; index < children.Count; index++)
            children[index].RefreshActive();
    }

    internal void RefreshComponents()
    {
        for (var index = 0; index < components.Count; index++)
            Callbacks.Refresh(components[index]);
    }
}
