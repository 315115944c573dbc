namespace Simple.BehaviorTree;

/// <summary>Lets the owner empty his cup.</summary>
public class DoDrink : Deed<DoDrinkCA>
{
    private double _startTime;

    protected override void OnPush()
    {
        _startTime = Clock.Now;
        Me?.animePart?.Play(GetValue(CfgEx.animName)!, true);
    }

    protected override void OnPop()
    {
        Me?.pickPart?.ReleaseOrderDrink();
        Me?.LowerHand();
    }

    protected override enNodeState Do(DoDrinkCA cfg)
    {
        if (Me is not { } me)
            return enNodeState.failure;
        if (Clock.Now - _startTime < GetValue(cfg.time) * GetValue(cfg.count))
            return enNodeState.running;
        me.stateMachine?.GotoState(enCharacterStates.idle);
        return enNodeState.success;
    }
}

/// <summary>How to drink, and how long.</summary>
public class DoDrinkCA : NodeCA
{
    public Value<string> animName = new("", enValueRegion.constant);
    public Value<float> time = new(1, enValueRegion.constant);
    public Value<int> count = new(1, enValueRegion.constant);
}
