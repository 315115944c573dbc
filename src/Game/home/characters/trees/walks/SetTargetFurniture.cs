namespace Simple.BehaviorTree;

/// <summary>Reserves furniture for a character and sends it there.</summary>
public class SetTargetFurniture : Deed<SetTargetFurnitureCA>
{
    private bool _isOnTheWay;

    // A character that is called away, or finds no way, gives its place to others.
    protected override void OnPop()
    {
        if (_isOnTheWay && GetValue(CfgEx.character)?.workPart is { HasOrder: false } work)
            work.SetWork(null);
        _isOnTheWay = false;
    }

    protected override enNodeState Do(SetTargetFurnitureCA cfg)
    {
        if (GetValue(cfg.character) is not { movePart: { } movePart, workPart: { } work } character || GetValue(cfg.furniture) is not { } furniture
            || !furniture.CanAddUser(character) || furniture == work.lastWork || GetValue(cfg.tile) is not { } tile)
            return enNodeState.failure;
        if (tile == character.curTile)
        {
            _isOnTheWay = false;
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
            _isOnTheWay = true;
            tile.walkAnimName = GetValue(cfg.eat) && Alive(character.pickPart?.foodObj) ? GetValue(cfg.walkAnimName)! : "dorm_walk";
        }
        return Walk(character, tile);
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
