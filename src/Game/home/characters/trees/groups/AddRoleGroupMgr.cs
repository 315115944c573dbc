namespace Simple.BehaviorTree;

/// <summary>Groups know their members themselves, so there is nothing to add.</summary>
public class AddRoleGroupMgr : Deed<AddRoleGroupMgrCA>
{
    protected override enNodeState Do(AddRoleGroupMgrCA cfg) => enNodeState.success;
}

/// <summary>The record of a node without effect.</summary>
public class AddRoleGroupMgrCA : NodeCA;
