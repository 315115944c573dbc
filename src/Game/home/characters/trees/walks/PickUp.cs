namespace Simple.BehaviorTree;

/// <summary>Lets the owner pick a piece of furniture up.</summary>
public class PickUp : Deed<PickUpCA>
{
    protected override enNodeState Do(PickUpCA cfg)
    {
        // Full hands would lose it.
        if (Me is not { pickPart: { } hands } || hands is { leftPick: not null, rightPick: not null } || Home is null
            || GetValue(cfg.target) is not { ca.pickAble: true } furniture || !furniture.isOnGround())
            return enNodeState.failure;
        hands.SetPick(furniture);
        furniture.ReleaseContain(null);
        return enNodeState.success;
    }
}
