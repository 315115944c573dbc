namespace Simple.BehaviorTree;

/// <summary>Asks whether somebody keeps the desk.</summary>
public class CheckRoleReceptionist : Deed<CheckRoleReceptionistCA>
{
    protected override enNodeState Do(CheckRoleReceptionistCA cfg) => Tell(GetValue(cfg.role) is { isReceptionist: true });
}
