namespace Simple.BehaviorTree;

/// <summary>Finds the owner's own cell, or the last one that was free.</summary>
public class GetNearbyNullTile : Deed<GetNearbyNullTileCA>
{
    protected override enNodeState Do(GetNearbyNullTileCA cfg)
    {
        if (Me is not { } me)
            return enNodeState.failure;
        SetValue(cfg.tile, me.curTile is { } here && here.isEmpty("") ? here : me.TempOldTile);
        return enNodeState.success;
    }
}
