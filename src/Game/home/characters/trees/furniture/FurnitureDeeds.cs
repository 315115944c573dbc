namespace Simple.BehaviorTree;

/// <summary>Finds the first free furniture with a tag.</summary>
public class FindFurnitureByTag : Question<FindFurnitureByTagCA>
{
    protected override bool Test(FindFurnitureByTagCA cfg)
    {
        if (GetValue(cfg.character) is not { } character || ValueRoom.RoomOf(character) is not { } room)
            return false;
        var tag = GetValue(cfg.tag);
        foreach (var furniture in room.floorFurniture)
            if (furniture.skinCA?.tagList.Exists(entry => entry.id.id == tag) == true && furniture.CanAddUser(character)
                && PlaceFor(character, furniture) is { } place)
            {
                SetValue(cfg.tile, place);
                SetValue(cfg.furniture, furniture);
                return true;
            }
        return false;
    }

    // At a counter no place needs to be free: later characters queue.
    private static TileVO? PlaceFor(HomeCharacter character, HomeFurniture furniture) =>
        (furniture.skinCA!.queueLinePos.Count > 0 ? furniture.PlacesFor(character).Keys : Places.FreeFor(character, furniture)).FirstOrDefault();
}

/// <summary>The character that needs furniture, and the tag to look for.</summary>
public class FindFurnitureByTagCA : ConditionalCA
{
    public Value<int> tag = new(0, enValueRegion.constant);
    public ValueCharacter character = new(enValueRegion.tree);
    public ValueFurniture furniture = new(enValueRegion.tree);
    public ValueTile tile = new(enValueRegion.tree);
}

/// <summary>Finds room on the floor for a piece of furniture.</summary>
public class FindFurnitureSetTile : Question<FindFurnitureSetTileCA>
{
    protected override bool Test(FindFurnitureSetTileCA cfg)
    {
        if (GetValue(cfg.furniture) is not { } furniture)
            return false;
        var place = Home.GetRoom(furniture.roomIdx).GetEmptySizeTile(furniture.ca.x, furniture.ca.Rows);
        SetValue(cfg.tile, place);
        return place is not null;
    }
}

/// <summary>Furniture that needs a place.</summary>
public class FindFurnitureSetTileCA : ConditionalCA
{
    public ValueFurniture furniture = new(enValueRegion.tree);
    public ValueTile tile = new(enValueRegion.tree);
}

/// <summary>Finds some furniture in a character's room that it can reach and use.</summary>
public class FindFurnitureTile : Question<FindFurnitureTileCA>
{
    protected override bool Test(FindFurnitureTileCA cfg)
    {
        if (GetValue(cfg.character) is not { } character || ValueRoom.RoomOf(character) is not { floorFurniture.Count: > 0 } room)
            return false;
        var found = GetValue(cfg.isReception) ? room.GetReception() : Home.GetRandomToOpFurniture(character);
        if (found is null || found == character.workPart?.lastWork || found.GetCanReachToOpTile(character) is not { } place)
            return false;
        SetValue(cfg.furniture, found);
        SetValue(cfg.tile, place);
        return true;
    }
}

/// <summary>The character that looks for furniture, and where to store what it finds.</summary>
public class FindFurnitureTileCA : ConditionalCA
{
    public ValueTile tile = new(enValueRegion.tree);
    public ValueCharacter character = new(enValueRegion.tree);
    public ValueFurniture furniture = new(enValueRegion.tree);
    public Value<bool> isReception = new(false, enValueRegion.constant);
}

/// <summary>Plays an animation of a piece of furniture.</summary>
public class PlayFurnitureAnimation : Question<PlayFurnitureAnimationCA>
{
    protected override bool Test(PlayFurnitureAnimationCA cfg)
    {
        if (GetValue(cfg.furniture)?.view is not { } view || !Alive(view) || GetValue(cfg.animationName) is not { Length: > 0 } name
            || view.Get<Animator>() is not { } animator)
            return false;
        animator.PlayFromStart(name);
        return true;
    }
}

/// <summary>The furniture, and its animation.</summary>
public class PlayFurnitureAnimationCA : ConditionalCA
{
    public ValueFurniture furniture = new(enValueRegion.tree);
    public Value<string> animationName = new("", enValueRegion.constant);
}

/// <summary>Puts furniture into the owner's hands and leaves its place as it is. No behaviour can name this kind yet.</summary>
public class SetDownChair : Deed<SetDownChairCA>
{
    protected override enNodeState Do(SetDownChairCA cfg)
    {
        if (Me is not { pickPart: { } pickPart } || GetValue(cfg.target) is not { } furniture)
            return enNodeState.failure;
        pickPart.SetPick(furniture);
        return enNodeState.success;
    }
}

/// <summary>Furniture to hold.</summary>
public class SetDownChairCA : NodeCA
{
    public ValueFurniture target = new(enValueRegion.tree);
}

/// <summary>Stores furniture under another name.</summary>
public class SetFurnitureValue : Deed<SetFurnitureValueCA>
{
    protected override enNodeState Do(SetFurnitureValueCA cfg)
    {
        SetValue(cfg.furnitureB, GetValue(cfg.furnitureA));
        return enNodeState.success;
    }
}

/// <summary>The value to read furniture from, and the one to store it in.</summary>
public class SetFurnitureValueCA : NodeCA
{
    public ValueFurniture furnitureA = new(enValueRegion.tree);
    public ValueFurniture furnitureB = new(enValueRegion.tree);
}
