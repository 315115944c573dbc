namespace Simple.BehaviorTree;

/// <summary>Finds room on the floor for a piece of furniture.</summary>
public class FindFurnitureSetTile : Question<FindFurnitureSetTileCA>
{
    protected override bool Test(FindFurnitureSetTileCA cfg)
    {
        if (GetValue(cfg.furniture) is not { } furniture)
            return false;
        var place = Home?.GetRoom(furniture.roomIdx).GetEmptySizeTile(furniture.ca.x, furniture.ca.y);
        SetValue(cfg.tile, place);
        return place is not null;
    }
}
