using Engine;

public static partial class Util
{
    /// <summary>Runs an action on an object and all its descendants, parents first.</summary>
    public static void DoAllChild(SceneObject? sceneObject, Action<SceneObject> action)
    {
        if (!Life.Alive(sceneObject))
            return;
        action(sceneObject);
        // The action may add and remove children.
        for (var index = 0; index < sceneObject.ChildCount; index++)
            DoAllChild(sceneObject.Child(index), action);
    }

    public static void DoAllChild<T>(SceneObject? sceneObject, Action<T> action) where T : class => DoAllChild(sceneObject, thing =>
    {
        if (thing.Get<T>() is { } component)
            action(component);
    });

    /// <summary>The components of one class on an object and its descendants, one from each object.</summary>
    public static List<T> FindScriptsInAllChildren<T>(SceneObject parent) where T : class => FindScriptsInAllChildren<T>(parent, _ => false);

    /// <summary>As above, without the objects that the filter matches and their descendants.</summary>
    public static List<T> FindScriptsInAllChildren<T>(SceneObject parent, Func<SceneObject, bool> filter) where T : class
    {
        var found = new List<T>();
        Collect(parent);
        return found;

        void Collect(SceneObject thing)
        {
            if (filter(thing))
                return;
            if (thing.Get<T>() is { } component)
                found.Add(component);
            foreach (var child in thing.Children)
                Collect(child);
        }
    }

    /// <summary>The topmost inactive objects.</summary>
    public static List<SceneObject> FindAllHideNode(SceneObject sceneObject) => sceneObject.ActiveSelf ? [.. sceneObject.Children.SelectMany(FindAllHideNode)] : [sceneObject];

    public static SceneObject? GetRoot(SceneObject? sceneObject) => Life.Alive(sceneObject) ? sceneObject.Root : null;

    /// <summary>The component on the object or on the nearest parent that has one.</summary>
    public static T? GetRoot<T>(SceneObject? sceneObject) where T : class => Life.Alive(sceneObject) ? sceneObject.GetAbove<T>() : null;

    /// <summary>The nearest parent that has such a component.</summary>
    public static SceneObject? CheckParentExist<T>(SceneObject gameObject) where T : class =>
        GetFullFather(gameObject).FindLast(parent => parent.Get<T>() is not null);

    /// <summary>The parents, the root first.</summary>
    public static List<SceneObject> GetFullFather(SceneObject gameObject)
    {
        var parents = new List<SceneObject>();
        for (var parent = gameObject.Parent; parent is not null; parent = parent.Parent)
            parents.Add(parent);
        parents.Reverse();
        return parents;
    }

    public static string GetSceneObjectPath(SceneObject obj) => "/" + GetFullPath(obj);

    public static string GetFullPath(SceneObject gameObject) =>
        string.Join('/', GetFullFather(gameObject).Append(gameObject).Select(thing => thing.Name));

    public static int GetTransformIndex(SceneObject sceneObject) => sceneObject.Parent is null ? -1 : sceneObject.SiblingIndex;

    public static SceneObject? Find(Scene scene, string name) => scene.Roots.FirstOrDefault(root => root.Name == name);
}
