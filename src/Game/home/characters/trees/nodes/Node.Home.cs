namespace Simple.BehaviorTree;

public abstract partial class Node
{
    protected HomeCharacter? Me => GetOwner<HomeCharacter>();

    protected static HomeManager? Home => CBus.Instance.GetManager("HomeManager", true) as HomeManager;

    protected static HomeCharacterManager? People => CBus.Instance.GetManager("HomeCharacterManager", true) as HomeCharacterManager;

    /// <summary>Whether somebody could walk to a cell where he doesn't stand yet.</summary>
    protected static bool CanReach(HomeCharacter who, TileVO? to)
    {
        if (to is null || who.curTile is not { } from || ValueRoom.RoomOf(who) is not { } room)
            return false;
        var search = new Pathfinder(who, room.floorMap.vo, from, to);
        search.FindPath();
        return search.foundPath is { Count: > 0 };
    }

    protected static bool Compare(int a, enCompare comp, int b) => comp switch
    {
        enCompare.equal => a == b,
        enCompare.greater => a > b,
        enCompare.greaterAndEqual => a >= b,
        enCompare.less => a < b,
        enCompare.lessAndEqual => a <= b,
        enCompare.unEqual => a != b,
        _ => Unknown(comp),
    };

    protected static bool Unknown(Enum choice)
    {
        Engine.Log.Error($"未知的类型:{choice}");
        return false;
    }

    protected static enNodeState Tell(bool isDone) => isDone ? enNodeState.success : enNodeState.failure;

    /// <summary>Goes on with a walk, or begins one.</summary>
    protected static enNodeState Walk(HomeCharacter who, TileVO to)
    {
        if (who.movePart!.IsMoving)
            who.movePart.MovePos();
        else
            who.movePart.MovePos(to);
        return enNodeState.running;
    }
}
