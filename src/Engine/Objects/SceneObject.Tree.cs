namespace Engine;

public sealed partial class SceneObject
{
    private readonly List<SceneObject> _children = [];
    internal Scene? ownScene;

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => _children;

    public int ChildCount => _children.Count;

    public SceneObject Root
    {
        get
        {
            var root = this;
            while (root.Parent is { } parent)
                root = parent;
            return root;
        }
    }

    /// <summary>The index among the parent's children, or among the scene's roots; setting it moves the object there.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            var siblings = Siblings;
            if (!siblings.Remove(this))
                return;
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            TreeVersion++;
        }
    }

    /// <summary>Incremented on every change to any tree, so that results which depend on the order of objects can be cached.</summary>
    public static int TreeVersion { get; private set; }

    private List<SceneObject> Siblings => Parent?._children ?? ownScene?.roots ?? [];

    public void SetAsLastSibling() => SiblingIndex = int.MaxValue;

    public void SetAsFirstSibling() => SiblingIndex = 0;

    /// <summary>The child at an index, or none.</summary>
    public SceneObject? Child(int index) => (uint)index < (uint)_children.Count ? _children[index] : null;

    /// <summary>Moves the object under another (or to the scene's roots), keeping its world pose or its local values.</summary>
    public void SetParent(SceneObject? parent, bool keepWorld = true)
    {
        if (parent == this || parent is not null && parent.IsUnder(this))
            throw new InvalidOperationException($"'{Name}' can't become a child of itself or of its own descendant.");
        // A scene that had to take in a destroyed object could never be unloaded.
        if (IsGone || parent == Parent && (parent is not null || ownScene is not null))
            return;
        var (position, rotation, scale) = keepWorld ? (Position, Rotation, LossyScale) : default;
        Detach();
        Parent = parent;
        if (parent is null)
            World.Current.Adopt(this);
        else
            parent._children.Add(this);
        TreeVersion++;
        MarkMoved();
        if (keepWorld)
        {
            SetWorldScale(scale);
            Rotation = rotation;
            Position = position;
        }
        Rect?.ParentChanged();
        RefreshActive();
    }

    /// <summary>Whether the object is the other one or one of its descendants.</summary>
    public bool IsUnder(SceneObject other)
    {
        for (var place = this; place is not null; place = place.Parent)
            if (place == other)
                return true;
        return false;
    }

    /// <summary>The child at a relative path such as "Panel/Title", inactive ones too.</summary>
    public SceneObject? Find(string path)
    {
        var place = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            place = place.ChildNamed(path.AsSpan()[part]);
            if (place is null)
                return null;
        }
        return place;
    }

    /// <summary>Removes the object from its parent's or scene's list.</summary>
    internal void Detach()
    {
        Parent?._children.Remove(this);
        ownScene?.roots.Remove(this);
        ownScene = null;
        TreeVersion++;
    }

    private SceneObject? ChildNamed(ReadOnlySpan<char> name)
    {
        foreach (var child in _children)
            if (name.SequenceEqual(child.Name))
                return child;
        return null;
    }
}
