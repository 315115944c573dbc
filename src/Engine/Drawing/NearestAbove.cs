namespace Engine;

/// <summary>Caches the nearest enabled component of a class on an object or its parents, until an object moves in the tree or such a component is switched.</summary>
internal struct NearestAbove<T> where T : Component
{
    private static int _version;

    private T? _found;
    private int _treeVersion;
    private int _ownVersion;

    /// <summary>The number of enabled components of the class.</summary>
    public static int Count { get; private set; }

    /// <summary>Called by the components when one of them is enabled (1) or disabled (-1).</summary>
    public static void Switched(int by)
    {
        Count += by;
        _version++;
    }

    public T? Of(SceneObject start)
    {
        if (Count == 0)
            return null;
        if (_treeVersion == SceneObject.TreeVersion && _ownVersion == _version)
            return _found;
        (_treeVersion, _ownVersion, _found) = (SceneObject.TreeVersion, _version, null);
        for (var thing = start; thing is not null && _found is null; thing = thing.Parent)
            if (thing.Get<T>() is { IsActiveAndEnabled: true } nearest)
                _found = nearest;
        return _found;
    }
}
