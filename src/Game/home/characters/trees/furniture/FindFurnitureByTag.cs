namespace Simple.BehaviorTree;

/// <summary>Finds the first free furniture that is good for something.</summary>
public class FindFurnitureByTag : Question<FindFurnitureByTagCA>
{
    protected override bool Test(FindFurnitureByTagCA cfg)
    {
        if (GetValue(cfg.character) is not { } who || ValueRoom.RoomOf(who) is not { } room)
            return false;
        var tag = GetValue(cfg.tag);
        foreach (var furniture in room.floorFurniture)
            if (furniture.skinCA?.tagList.Exists(one => one.id.id == tag) == true && furniture.CanAddUser(who) && furniture.PlacesFor(who).Keys.FirstOrDefault() is { } place)
            {
                SetValue(cfg.tile, place);
                SetValue(cfg.furniture, furniture);
                return true;
            }
        return false;
    }
}
