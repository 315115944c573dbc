namespace Simple.BehaviorTree;

/// <summary>Lets a whole group use furniture for a while.</summary>
public class GroupDoWork : Deed<GroupDoWorkCA>
{
    private const float Seconds = 15;

    protected override enNodeState Do(GroupDoWorkCA cfg)
    {
        if (Me is null || GetValue(cfg.fur) is not { } furniture || GetValue(cfg.group) is not { leader: { } leader } group
            || group.member.Count < furniture.GetOpTileVoAry().Length)
            return enNodeState.failure;
        if (group.curSta == GroupSta.working)
            return Finish(group, leader);
        if (!furniture.CanAddUser(leader))
            return enNodeState.failure;
        leader.workPart?.SetWork(furniture);
        leader.workPart?.SetWorkTime(Seconds);
        foreach (var member in group.member)
            member.stateMachine?.GotoState(enCharacterStates.work, furniture);
        group.curSta = GroupSta.working;
        return enNodeState.running;
    }

    private static enNodeState Finish(HomeGroup group, HomeCharacter leader)
    {
        if (leader.IsIn(enCharacterStates.work) && !leader.stateMachine!.curState!.CanLeave(leader.stateMachine.GetState(enCharacterStates.idle)))
            return enNodeState.running;
        group.curSta = GroupSta.idle;
        foreach (var member in group.member)
        {
            member.workPart?.WorkOver();
            member.stateMachine?.GotoState(enCharacterStates.idle);
        }
        group.BreakUp();
        return enNodeState.success;
    }
}

/// <summary>The group, and the furniture that it uses.</summary>
public class GroupDoWorkCA : NodeCA
{
    public ValueGroup group = new(enValueRegion.tree);
    public ValueFurniture fur = new(enValueRegion.tree);
}
