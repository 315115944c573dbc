namespace Simple.BehaviorTree;

/// <summary>Finds something to use on the owner's own cell.</summary>
public class CheckTileFurnitureInteract : Deed<CheckTileFurnitureInteractCA>
{
    protected override enNodeState Do(CheckTileFurnitureInteractCA cfg)
    {
        if (Me is not { curTile: { } here } me)
            return enNodeState.failure;
        foreach (var furniture in here.homeFurniture)
            if (furniture.CanAddUser(me) && furniture.GetOpTileVoAry() is [var place, ..])
            {
                SetValue(cfg.tile, place);
                SetValue(cfg.furniture, furniture);
                return enNodeState.success;
            }
        return enNodeState.failure;
    }
}
