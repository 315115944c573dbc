namespace Simple.BehaviorTree;

/// <summary>Lets the owner use furniture for a while.</summary>
public class DoWork : Deed<DoWorkCA>
{
    protected override enNodeState Do(DoWorkCA cfg)
    {
        if (Me is not { stateMachine: { } states, workPart: { } work } me || GetValue(cfg.fur) is not { } furniture)
            return enNodeState.failure;
        if (me.IsIn(enCharacterStates.work))
            return work.Finish() ? enNodeState.success : enNodeState.running;
        // A character that has just stepped aside for another one would walk on the spot beside the furniture.
        if (!furniture.CanAddUser(me) || me.IsIn(enCharacterStates.move) && me.PlaceAt(furniture) is null)
            return enNodeState.failure;
        work.SetWork(furniture);
        if (states.GotoState(enCharacterStates.work, furniture))
            work.SetWorkTime(GetValue(cfg.time) * GetValue(cfg.count));
        return enNodeState.running;
    }
}

/// <summary>What to use, and how long.</summary>
public class DoWorkCA : NodeCA
{
    public ValueFurniture fur = new(enValueRegion.tree);
    public Value<float> time = new(1, enValueRegion.constant);
    public Value<int> count = new(1, enValueRegion.constant);
}
