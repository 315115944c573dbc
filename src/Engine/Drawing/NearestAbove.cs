namespace Engine;

/// <summary>Remembers the nearest component of a class on or above an object until a tree or such a component changes.</summary>
internal struct NearestAbove<T> where T : Component
{
    private static int version;

    private T? found;
    private int treeVersion;
    private int ownVersion;

    /// <summary>How many such components are enabled.</summary>
    public static int Count { get; private set; }

    /// <summary>Called by the components when one of them is enabled (1) or disabled (-1).</summary>
    public static void Switched(int by)
    {
        Count += by;
        version++;
    }

    public T? Of(SceneObject start)
    {
        if (Count == 0)
            return null;
        if (treeVersion == SceneObject.TreeVersion && ownVersion == version)
            return found;
        (treeVersion, ownVersion, found) = (SceneObject.TreeVersion, version, null);
        for (var thing = start; thing is not null && found is null; thing = thing.Parent)
            if (thing.Get<T>() is { IsActiveAndEnabled: true } nearest)
                found = nearest;
        return found;
    }
}
