using tarn.home.state;

namespace Simple.BehaviorTree;

/// <summary>Lets the owner eat at a table.</summary>
public class DoEat : Deed<DoEatCA>
{
    private static readonly Vector3 OnTable = new(3, 1.1f, -0.5f);

    protected override enNodeState Do(DoEatCA cfg)
    {
        if (Me is not { stateMachine: { } states, workPart: { } work, pickPart: { } hands } me)
            return enNodeState.failure;
        if (states.curState is WorkState eating)
        {
            if (Clock.Now - eating.startTime < GetValue(cfg.time) * GetValue(cfg.count))
                return enNodeState.running;
            states.GotoState(enCharacterStates.idle, work.curWork);
            work.WorkOver();
            me.groupPart?.BreakUpGroup();
            hands.ReleaseOrderFood();
            return enNodeState.success;
        }
        hands.followBone = false;
        if (Alive(hands.foodObj))
            (hands.foodObj.LocalPosition, hands.foodObj.LocalRotation) = (OnTable, Quaternion.Identity);
        if (GetValue(cfg.fur) is not { } table || !table.CanAddUser(me) && work.curWork != table)
            return enNodeState.failure;
        states.GotoState(enCharacterStates.work, table);
        work.SetWork(table);
        return enNodeState.running;
    }
}
