namespace Simple.BehaviorTree;

/// <summary>Sends the owner out of the home.</summary>
public class Leave : Deed<LeaveCA>
{
    private static readonly Vector2 UsualExit = new(29, 8);

    // Chosen once: a character that chose anew in every step would never leave.
    private Vector2 _exit;

    protected override void OnPush() =>
        _exit = CfgEx.exitPos is { Count: > 0 } exits ? exits[KX.Basic.Random.Range(0, exits.Count)] : UsualExit;

    protected override enNodeState Do(LeaveCA cfg)
    {
        if (Me is not { } me || me.GetTile(_exit.x, _exit.y) is not { } tile)
            return enNodeState.failure;
        // Without a way to the exit, as behind furniture, the character leaves from where it is.
        if (me.curTile != tile && Walk(me, tile) == enNodeState.running)
            return enNodeState.running;
        Characters.RemoveCharacter(me);
        me.needRecycle = true;
        return enNodeState.success;
    }
}

/// <summary>The exits.</summary>
public class LeaveCA : NodeCA
{
    public List<Vector2> exitPos = [];
}
