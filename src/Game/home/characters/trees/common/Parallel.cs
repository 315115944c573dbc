namespace Simple.BehaviorTree;

/// <summary>Runs its children side by side until all have succeeded at once.</summary>
public class Parallel : Composite
{
    public ParallelCA CfgEx => (ParallelCA)Cfg;

    public override bool CanRuning => true;

    protected override int OnGetNextChildIdx(int counter) => -1;

    protected override enNodeState OnExecute(enExecute executeType)
    {
        if (ChildrenIdx.TrueForAll(idx => Tree.GetNode(idx).State == enNodeState.success))
            return enNodeState.success;
        foreach (var idx in ChildrenIdx)
            if (Tree.GetNode(idx) is { IsInStack: false, Cfg.ingore: false })
                Tree.AddStack(idx);
        return enNodeState.running;
    }

    // What still runs beside it must not outlive it.
    protected override void OnPop() => Tree.CloseStacksBelow(this);
}
