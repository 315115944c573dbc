namespace LODGroupIJob;

/// <summary>Shows levels of detail by loading their meshes.</summary>
public static class StreamingLOD
{
    public static bool SetState(bool active, LOD lod, LODGroupBase group, float distance, int nextLevel)
    {
        var arrived = active && lod.CurrentState == LoadState.Loaded && lod.LastState == LoadState.Loading;
        switch (lod.CurrentState)
        {
            case LoadState.None or LoadState.UnLoaded when active:
                LoadAsset(lod, group, distance, nextLevel);
                break;
            case LoadState.Loading or LoadState.Loaded when !active:
                UnLoaded(lod, group);
                break;
        }
        lod.LastState = lod.CurrentState;
        return arrived;
    }

    public static void LoadAsset(LOD lod, LODGroupBase group, float distance, int nextLevel)
    {
        var loader = group.Owner.Get<KXMLoaderGroup>()!;
        loader.lodGroup = (LODGroup)group;
        loader.lodGroup.OnDisableCurrentLOD(nextLevel);
        loader.LoadLod(nextLevel, true);
        lod.CurrentState = LoadState.Loading;
    }

    public static void UnLoaded(LOD lod, LODGroupBase group)
    {
        group.Owner.Get<KXMLoaderGroup>()?.Unload(lod.index);
        lod.CurrentState = LoadState.UnLoaded;
    }
}

/// <summary>Shows levels whose meshes are always loaded by enabling their renderers. The game doesn't use this.</summary>
public static class NormalLOD
{
    public static void SetState(bool active, LOD lod, LODGroup group, int nextLevel)
    {
        if (active && lod.CurrentState is LoadState.None or LoadState.UnLoading or LoadState.UnLoaded)
        {
            ChangeRendererState(true, lod);
            group.OnDisableCurrentLOD(nextLevel);
        }
        else if (!active && lod.CurrentState == LoadState.Loaded)
            ChangeRendererState(false, lod);
    }

    public static void ChangeRendererState(bool state, LOD lod)
    {
        foreach (var renderer in lod.Renderers)
            if (Alive(renderer))
                renderer.Enabled = state;
        lod.CurrentState = state ? LoadState.Loaded : LoadState.UnLoaded;
    }
}
