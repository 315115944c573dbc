namespace Simple.BehaviorTree;

/// <summary>Gives a character another behaviour with its next step.</summary>
public class ChangeTree : Deed<ChangeTreeCA>
{
    public static string last = "last";
    public static string stop = "stop";

    protected override enNodeState Do(ChangeTreeCA cfg)
    {
        if (GetValue(cfg.target) is not { aiPart: { } mind } target)
            return enNodeState.failure;
        target.stateMachine?.GotoState(enCharacterStates.idle, null, true);
        if (cfg.aiTree == "")
            mind.nextTree = stop;
        else if (cfg.aiTree == last)
            mind.nextTree = mind.lastTree;
        else if (cfg.aiTree != mind.curTree)
            mind.nextTree = cfg.aiTree;
        return mind.curTree == cfg.aiTree || mind.nextTree == "" ? enNodeState.success : enNodeState.running;
    }
}

/// <summary>The character and its new behaviour; an empty one ends the present one, "last" returns to the one before.</summary>
public class ChangeTreeCA : NodeCA
{
    public ValueCharacter target = new(enValueRegion.tree);
    public string aiTree = "";
}
