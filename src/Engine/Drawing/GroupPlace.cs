namespace Engine;

/// <summary>Remembers the nearest sorting group around an object until a tree or a group changes.</summary>
internal struct GroupPlace
{
    private SortingGroup? group;
    private int treeVersion;
    private int groupVersion;

    public SortingGroup? Of(SceneObject start)
    {
        if (SortingGroup.Count == 0)
            return null;
        if (treeVersion == SceneObject.TreeVersion && groupVersion == SortingGroup.Version)
            return group;
        (treeVersion, groupVersion) = (SceneObject.TreeVersion, SortingGroup.Version);
        group = null;
        for (var thing = start; thing is not null && group is null; thing = thing.Parent)
            if (thing.Get<SortingGroup>() is { IsActiveAndEnabled: true } found)
                group = found;
        return group;
    }
}
