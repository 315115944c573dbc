namespace Engine;

public sealed partial class SceneObject
{
    /// <summary>The parent of all templates: never active, in no scene.</summary>
    private static readonly SceneObject Shelf = new(null, "Templates");

    /// <summary>An object in no scene, asleep until it gets a place in one.</summary>
    private SceneObject(SceneObject? parent, string name)
    {
        Name = name;
        Parent = parent;
    }

    /// <summary>Copies the object and all below it, as they are now, under a parent or to the scene's roots.</summary>
    /// <remarks>References within the tree lead to the copies. Callbacks run parents first, when everything is in place.</remarks>
    public SceneObject Clone(SceneObject? parent = null)
    {
        var copy = CopyAsleep();
        copy.Name += "(Clone)";
        copy.SetParent(parent, keepWorld: false);
        return copy;
    }

    /// <summary>Makes an object for a template, under another one or at its top.</summary>
    internal static SceneObject MakeAsleep(string name, SceneObject? parent)
    {
        var made = new SceneObject(parent ?? Shelf, name);
        parent?._children.Add(made);
        return made;
    }

    /// <summary>Puts a sleeping tree into a template.</summary>
    internal void PutAsleep(SceneObject? parent)
    {
        Parent = parent ?? Shelf;
        parent?._children.Add(this);
        Rect?.ParentChanged();
    }

    /// <summary>Switches an object that is asleep without waking it.</summary>
    internal void SetActiveAsleep(bool active) => _activeSelf = active;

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
            _activeSelf = _activeSelf,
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
            // A rectangle needs its settings at once: its place and size follow from them.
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
