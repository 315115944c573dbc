namespace Simple.BehaviorTree;

/// <summary>Reserves furniture for a character and sends it there.</summary>
public class SetTargetFurniture : Deed<SetTargetFurnitureCA>
{
    protected override enNodeState Do(SetTargetFurnitureCA cfg)
    {
        if (GetValue(cfg.character) is not { movePart: { } movePart, workPart: { } work } character || GetValue(cfg.furniture) is not { } furniture
            || !furniture.CanAddUser(character) || furniture == work.lastWork || GetValue(cfg.tile) is not { } tile)
            return enNodeState.failure;
        if (tile == character.curTile)
        {
            if (movePart.IsMoving)
                character.Halt();
            return enNodeState.success;
        }
        if (!movePart.IsMoving)
        {
            // Another character may have been quicker.
            if (!Places.IsFree(tile, character))
                return enNodeState.failure;
            work.SetWork(furniture);
            tile.walkAnimName = GetValue(cfg.eat) && Alive(character.pickPart?.foodObj) ? GetValue(cfg.walkAnimName)! : "dorm_walk";
        }
        var result = Walk(character, tile);
        if (result == enNodeState.failure)
            work.SetWork(null);
        return result;
    }
}

/// <summary>The character, its furniture and place, and how it walks there.</summary>
public class SetTargetFurnitureCA : NodeCA
{
    public ValueCharacter character = new(enValueRegion.tree);
    public ValueFurniture furniture = new(enValueRegion.tree);
    public ValueTile tile = new(enValueRegion.tree);
    [Obsolete] public Value<bool> isReception = new(false, enValueRegion.constant);
    public Value<bool> eat = new(false, enValueRegion.constant);
    public Value<string> walkAnimName = new("dorm_walk", enValueRegion.constant);
}
