namespace Simple.BehaviorTree;

/// <summary>Sends each member of a group to its own place at the furniture.</summary>
public class GroupMove : Deed<GroupMoveCA>
{
    protected override enNodeState Do(GroupMoveCA cfg)
    {
        if (Me is null || GetValue(cfg.fur) is not { } furniture || GetValue(cfg.group) is not { } group)
            return enNodeState.failure;
        var places = furniture.GetOpTileVoAry();
        if (group.member.Count < places.Length)
            return enNodeState.failure;
        // Another character may have been quicker.
        if (!furniture.CanAddUser(Me) || !Array.TrueForAll(places, place => Places.IsFree(place, group.member)))
            return BreakUp(group);
        var areThere = true;
        foreach (var (member, place) in group.member.Zip(places))
            if (member.curTile != place)
            {
                areThere = false;
                // An interrupted walk still counts as moving, but doesn't go on by itself.
                if (member.IsIn(enCharacterStates.move) && member.movePart is { IsMoving: true })
                    continue;
                // The others would wait for a member whose way is barred by furniture.
                if (!member.HasWay(place))
                    return BreakUp(group);
                member.movePart?.MovePos(place);
            }
            else if (member.movePart is { IsMoving: true })
                member.Halt();
        return areThere ? enNodeState.success : enNodeState.running;
    }

    private static enNodeState BreakUp(HomeGroup group)
    {
        group.BreakUp();
        return enNodeState.failure;
    }
}

/// <summary>The group, and the furniture that it goes to.</summary>
public class GroupMoveCA : NodeCA
{
    public ValueGroup group = new(enValueRegion.tree);
    public ValueFurniture fur = new(enValueRegion.tree);
}
