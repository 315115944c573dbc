namespace Simple.BehaviorTree;

/// <summary>Gathers as many characters as furniture needs, one after the other.</summary>
public class MakeGroup : Deed<MakeGroupCA>
{
    /// <summary>The distance at which the members meet the next one.</summary>
    private const int MeetingDistance = 4;

    private HomeCharacter? _target;

    protected override enNodeState Do(MakeGroupCA cfg)
    {
        if (Me is not { groupPart: { } part, curTile: not null } me || GetValue(cfg.target) is not { } furniture)
            return enNodeState.failure;
        var size = furniture.skinCA?.userMin ?? 1;
        // Some of the places may lie outside the coach, or under other furniture.
        if (furniture.GetOpTileVoAry().Count(furniture.IsOpen) < size)
            return enNodeState.failure;
        if (!part.CheckExist())
            part.MakeGroup();
        var group = part.group!;
        if (group.member.Count >= size)
            return enNodeState.success;
        if (group.curSta == GroupSta.moving && _target is { isRecycled: false } newcomer && CanJoin(newcomer))
            return Arrive(group, newcomer);
        group.curSta = GroupSta.idle;
        _target = Characters.GetCloseRole(me.curTile, group.member, null, null);
        if (_target is not { curTile: { } place } || !CanJoin(_target) || ValueRoom.RoomOf(me) is not { } room)
            return enNodeState.failure;
        _target.stateMachine?.GotoState(enCharacterStates.wait);
        foreach (var member in group.member)
            if (room.GetEmptyAroundTile(place, MeetingDistance) is { } beside)
                member.movePart?.MovePos(beside);
        group.curSta = GroupSta.moving;
        return enNodeState.running;
    }

    // A character that the player has put into a seat stays there for a while, and the others would wait beside it.
    private static bool CanJoin(HomeCharacter other) => !other.IsSent && !other.IsIn(enCharacterStates.work);

    private static enNodeState Arrive(HomeGroup group, HomeCharacter newcomer)
    {
        if (group.member.Exists(static member => member.IsIn(enCharacterStates.move)
            && member.movePart is { IsError: false } movePart && movePart.target != member.curTile))
            return enNodeState.running;
        foreach (var member in group.member.Append(newcomer))
            member.stateMachine?.GotoState(enCharacterStates.emoj, ("dorm_happy", -1f));
        // Others may use what it was going to.
        newcomer.workPart?.WorkOver();
        newcomer.groupPart?.JoinGroup(group);
        group.curSta = GroupSta.idle;
        return enNodeState.running;
    }
}

/// <summary>The furniture that a group is needed for.</summary>
public class MakeGroupCA : NodeCA
{
    public ValueFurniture target = new(enValueRegion.tree);
}
