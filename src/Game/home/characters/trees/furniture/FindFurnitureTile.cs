namespace Simple.BehaviorTree;

/// <summary>Finds some furniture to use in somebody's room, and a way there.</summary>
public class FindFurnitureTile : Question<FindFurnitureTileCA>
{
    protected override bool Test(FindFurnitureTileCA cfg)
    {
        if (GetValue(cfg.character) is not { } who || ValueRoom.RoomOf(who) is not { floorFurniture.Count: > 0 } room)
            return false;
        var found = GetValue(cfg.isReception) ? room.GetReception() : Home?.GetRandomToOpFurniture(who);
        if (found is null || found == who.workPart?.lastWork || found.GetCanReachToOpTile(who) is not { } place)
            return false;
        SetValue(cfg.furniture, found);
        SetValue(cfg.tile, place);
        return true;
    }
}
