namespace Simple.BehaviorTree;

/// <summary>Moves the owner to a cell without a walk.</summary>
public class ChangeRolePos : Deed<ChangeRolePosCA>
{
    protected override enNodeState Do(ChangeRolePosCA cfg)
    {
        if (Me is not { } me || GetValue(cfg.tile) is not { } tile)
            return enNodeState.failure;
        me.curTile = tile;
        me.tranPart?.SetWorldPos(tile.centerPosition);
        return enNodeState.success;
    }
}

/// <summary>The cell on which to appear.</summary>
public class ChangeRolePosCA : ActionCA
{
    public ValueTile tile = new(enValueRegion.tree);
}

/// <summary>Finds a random free cell that the owner can walk to.</summary>
public class FindRandomTile : Question<FindRandomTileCA>
{
    protected override bool Test(FindRandomTileCA cfg)
    {
        if (Me is not { curTile: { } here } me || Places.FarFromAll(here.roomIdx, here) is not { } found || !me.HasWay(found))
            return false;
        SetValue(cfg.tile, found);
        return true;
    }
}

/// <summary>Where to store a random cell.</summary>
public class FindRandomTileCA : ConditionalCA
{
    public ValueTile tile = new(enValueRegion.tree);
}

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

/// <summary>Where to store the nearest free cell.</summary>
public class GetNearbyNullTileCA : NodeCA
{
    public ValueTile tile = new(enValueRegion.tree);
}

/// <summary>Sends a character to a cell and waits until it is there.</summary>
public class Move : Deed<MoveCA>
{
    protected override enNodeState Do(MoveCA cfg)
    {
        if (GetValue(cfg.mover) is not { movePart: { } movePart, IsSent: false } mover || GetValue(cfg.target) is not { } target)
            return enNodeState.failure;
        if (target != mover.curTile)
            return Walk(mover, target);
        if (movePart.IsMoving)
            mover.Halt();
        return enNodeState.success;
    }
}

/// <summary>The character, and where it walks.</summary>
public class MoveCA : NodeCA
{
    public ValueCharacter mover = new(enValueRegion.tree);
    public ValueTile target = new(enValueRegion.tree);
}

/// <summary>The stages of a shift.</summary>
public enum OffsetSta
{
    ready,
    moving,
    finish,
}

/// <summary>Lets the owner pick a piece of furniture up.</summary>
public class PickUp : Deed<PickUpCA>
{
    protected override enNodeState Do(PickUpCA cfg)
    {
        // With both hands full, the piece would be lost.
        if (Me is not { pickPart: { } pickPart } || pickPart is { leftPick: not null, rightPick: not null }
            || GetValue(cfg.target) is not { ca.pickAble: true } furniture || !furniture.isOnGround())
            return enNodeState.failure;
        pickPart.SetPick(furniture);
        furniture.ReleaseContain(null);
        return enNodeState.success;
    }
}

/// <summary>Furniture to take away.</summary>
public class PickUpCA : NodeCA
{
    public ValueFurniture target = new(enValueRegion.tree);
}
