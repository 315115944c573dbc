namespace Simple.BehaviorTree;

/// <summary>Lets the owner eat at a table.</summary>
public class DoEat : Deed<DoEatCA>
{
    // The offset from the eater to the centre of the tabletop.
    private static readonly Vector3 OnTable = new(4.6f, 4.05f, -0.5f);

    // The food would follow a character that is called away, and nobody stays at an empty table.
    protected override void OnPop()
    {
        Me?.pickPart?.ReleaseOrderFood();
        Me?.workPart?.SetWorkTime(0);
    }

    protected override enNodeState Do(DoEatCA cfg)
    {
        if (Me is not { stateMachine: { } states, workPart: { } work, pickPart: { } pickPart } me)
            return enNodeState.failure;
        if (me.IsIn(enCharacterStates.work))
            return work.Finish() ? enNodeState.success : enNodeState.running;
        var table = GetValue(cfg.fur);
        pickPart.ServeFood(me.PlaceAt(table) is { horizontalFlip: true } ? OnTable with { x = -OnTable.x } : OnTable);
        if (table is null || !table.CanAddUser(me))
            return enNodeState.failure;
        states.GotoState(enCharacterStates.work, table);
        work.SetWork(table);
        work.SetWorkTime(GetValue(cfg.time) * GetValue(cfg.count));
        return enNodeState.running;
    }
}

/// <summary>Where to eat, and how long.</summary>
public class DoEatCA : NodeCA
{
    public ValueFurniture fur = new(enValueRegion.tree);
    public Value<float> time = new(1, enValueRegion.constant);
    public Value<int> count = new(1, enValueRegion.constant);
    [Obsolete] public Value<bool> skipCheckBone = new(true, enValueRegion.constant);
}
