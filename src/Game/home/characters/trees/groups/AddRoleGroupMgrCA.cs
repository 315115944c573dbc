namespace Simple.BehaviorTree;

/// <summary>A group to be known to all.</summary>
public class AddRoleGroupMgrCA : NodeCA;
