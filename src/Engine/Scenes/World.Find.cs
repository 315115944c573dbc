namespace Engine;

public static partial class World
{
    /// <summary>
    /// The first active object of a name, or at a path such as "Canvas/Title" from a scene root; scenes are searched in the
    /// order of their loading, the persistent one last.
    /// </summary>
    public static SceneObject? Find(string nameOrPath)
    {
        var slash = nameOrPath.IndexOf('/');
        var found = Search(nameOrPath.StartsWith('/') ? nameOrPath[1..] : nameOrPath, byPath: slash >= 0);
        return found;
    }

    /// <summary>The first component of a class over all scenes.</summary>
    public static T? FindFirst<T>(bool includeInactive = false) where T : class
    {
        foreach (var root in AllRoots())
            if (root.GetBelow<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    /// <summary>All components of a class over all scenes, persistent objects included.</summary>
    public static List<T> FindAll<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var root in AllRoots())
            root.Collect(found, includeInactive);
        return found;
    }

    private static SceneObject? Search(string name, bool byPath)
    {
        foreach (var root in AllRoots())
        {
            if (!byPath)
            {
                if (FirstActive(root, thing => thing.Name == name) is { } found)
                    return found;
                continue;
            }
            var slash = name.IndexOf('/');
            if (slash < 0 ? root.Name == name : name.AsSpan(0, slash).SequenceEqual(root.Name))
            {
                var target = slash < 0 ? root : root.Find(name[(slash + 1)..]);
                if (target is { Active: true })
                    return target;
            }
        }
        return null;
    }

    private static SceneObject? FirstActive(SceneObject place, Func<SceneObject, bool> fits)
    {
        if (!place.Active)
            return null;
        if (fits(place))
            return place;
        for (var index = 0; index < place.ChildCount; index++)
            if (FirstActive(place.Child(index)!, fits) is { } found)
                return found;
        return null;
    }

    private static IEnumerable<SceneObject> AllRoots() =>
        LoadedScenes.Append(Persistent).Where(scene => !scene.IsLeaving).SelectMany(scene => scene.roots).ToArray();
}
