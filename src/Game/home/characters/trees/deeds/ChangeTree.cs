namespace Simple.BehaviorTree;

/// <summary>Changes a character's behaviour in the next step.</summary>
public class ChangeTree : Deed<ChangeTreeCA>
{
    public static string last = "last";
    public static string stop = "stop";

    private bool _isAsked;

    protected override void OnPush() => _isAsked = false;

    protected override enNodeState Do(ChangeTreeCA cfg)
    {
        if (GetValue(cfg.target) is not { aiPart: { } ai } target)
            return enNodeState.failure;
        // Asked again, another character would return from its last behaviour at once, or stop forever.
        if (_isAsked)
            return ai.nextTree == "" || ai.nextTree == stop ? enNodeState.success : enNodeState.running;
        _isAsked = true;
        target.stateMachine?.GotoState(enCharacterStates.idle, null, true);
        if (cfg.aiTree == "")
            ai.nextTree = stop;
        else if (cfg.aiTree == last)
            ai.nextTree = ai.lastTree;
        else if (cfg.aiTree != ai.curTree)
            ai.nextTree = cfg.aiTree;
        return ai.curTree == cfg.aiTree || ai.nextTree == "" ? enNodeState.success : enNodeState.running;
    }
}

/// <summary>The character and its new behaviour; an empty one stops the current one, "last" returns to the previous one.</summary>
public class ChangeTreeCA : NodeCA
{
    public ValueCharacter target = new(enValueRegion.tree);
    public string aiTree = "";
}
