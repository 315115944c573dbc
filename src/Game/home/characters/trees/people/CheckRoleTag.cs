namespace Simple.BehaviorTree;

/// <summary>Asks whether somebody has one of some traits.</summary>
public class CheckRoleTag : Deed<CheckRoleTagCA>
{
    protected override enNodeState Do(CheckRoleTagCA cfg) =>
        Tell(GetValue(cfg.role)?.ca.characteristicList.Exists(trait => cfg.attrTags.Contains(trait.id.id)) == true);
}
