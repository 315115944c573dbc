namespace Simple.BehaviorTree;

/// <summary>Lets the owner put down what he carries.</summary>
public class SetFurniture : Deed<SetFurnitureCA>
{
    protected override enNodeState Do(SetFurnitureCA cfg)
    {
        if (Me is not { pickPart: { } pickPart } me || pickPart is { leftPick: null, rightPick: null } || ValueRoom.RoomOf(me) is not { } room
            || GetValue(cfg.targetTile) is not { } tile || GetValue(cfg.fur) is not { } furniture)
            return enNodeState.failure;
        if (furniture == pickPart.leftPick)
            pickPart.leftPick = null;
        else if (furniture == pickPart.rightPick)
            pickPart.rightPick = null;
        else
            return enNodeState.failure;
        // In the hand it was tilted.
        furniture.container!.LocalRotation = Quaternion.Identity;
        room.SetFurniture(tile, furniture, true);
        return enNodeState.success;
    }
}

/// <summary>What to put down, and where.</summary>
public class SetFurnitureCA : NodeCA
{
    public ValueTile targetTile = new(enValueRegion.tree);
    public ValueFurniture fur = new(enValueRegion.tree);
}
