namespace Engine;

public sealed partial class SceneObject
{
    /// <summary>The parent of all templates: never active, in no scene.</summary>
    private static readonly SceneObject Shelf = new(null, "Templates");

    /// <summary>Creates an object outside all scenes, which stays inactive until it is added to one.</summary>
    private SceneObject(SceneObject? parent, string name)
    {
        Name = name;
        Parent = parent;
    }

    /// <summary>Copies the object and its children, in their current state, under a parent or to the scene's roots.</summary>
    /// <remarks>References within the tree are changed to the copies. Callbacks run when the whole tree is complete, parents first.</remarks>
    public SceneObject Clone(SceneObject? parent = null)
    {
        var copy = CopyAsleep();
        copy.Name += "(Clone)";
        copy.SetParent(parent, keepWorld: false);
        return copy;
    }

    /// <summary>Creates an inactive object for a template.</summary>
    internal static SceneObject MakeAsleep(string name, SceneObject? parent)
    {
        var made = new SceneObject(parent ?? Shelf, name);
        parent?._children.Add(made);
        return made;
    }

    /// <summary>Moves an inactive tree into a template.</summary>
    internal void PutAsleep(SceneObject? parent)
    {
        Parent = parent ?? Shelf;
        parent?._children.Add(this);
        Rect?.ParentChanged();
    }

    /// <summary>Sets an inactive object's own switch without running callbacks.</summary>
    internal void SetActiveAsleep(bool active) => ActiveSelf = active;

    internal SceneObject CopyAsleep()
    {
        var map = CopyMap.Take();
        try
        {
            var copy = CopyObjects(null, map);
            map.CopySettings();
            return copy;
        }
        finally
        {
            map.GiveBack();
        }
    }

    private SceneObject CopyObjects(SceneObject? parent, CopyMap map)
    {
        var copy = new SceneObject(parent, Name)
        {
            ActiveSelf = ActiveSelf,
            Tag = Tag,
            Layer = Layer,
            _localPosition = _localPosition,
            _localRotation = _localRotation,
            _localScale = _localScale,
        };
        parent?._children.Add(copy);
        map.Add(this, copy);
        copy._components.EnsureCapacity(_components.Count);
        foreach (var component in _components)
        {
            var twin = TypeShape.Of(component.GetType()).New<Component>();
            // A rectangle is copied immediately, since the object's position and size depend on it.
            if (component is RectLayout rect)
                rect.CopyTo((RectLayout)twin);
            else
                map.AddSettings(component, twin);
            map.Add(component, twin);
            copy.Attach(twin);
        }
        copy._children.EnsureCapacity(_children.Count);
        foreach (var child in _children)
            child.CopyObjects(copy, map);
        return copy;
    }
}
