namespace Simple.BehaviorTree;

/// <summary>Sends a character to its assigned place at the furniture.</summary>
public class MoveClickFurnitureTile : Deed<MoveClickFurnitureTileCA>
{
    protected override enNodeState Do(MoveClickFurnitureTileCA cfg)
    {
        if (GetValue(cfg.character) is not { workPart: { } work } character || Home.GetFurnitureByUfid(work.opUfId) is not { } furniture)
            return enNodeState.failure;
        TileVO?[] places = character.pro == enHomeProType.trainman ? furniture.GetTrainManOpTileVoAry() : furniture.GetOpTileVoAry();
        if ((uint)work.opIndex >= (uint)places.Length || places[work.opIndex] is not { } place)
            return enNodeState.failure;
        if (!character.movePart!.IsMoving)
        {
            if (!character.HasWay(place))
                return enNodeState.failure;
            work.SetWork(furniture);
        }
        return Walk(character, place);
    }
}

/// <summary>The character that goes to its place.</summary>
public class MoveClickFurnitureTileCA : ConditionalCA
{
    [Obsolete] public ValueTile tile = new(enValueRegion.tree);
    public ValueCharacter character = new(enValueRegion.tree);
    [Obsolete] public ValueFurniture furniture = new(enValueRegion.tree);
    [Obsolete] public float time;
}
