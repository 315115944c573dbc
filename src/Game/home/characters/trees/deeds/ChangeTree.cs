namespace Simple.BehaviorTree;

/// <summary>Gives somebody another behaviour with his next step.</summary>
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

/// <summary>Whose behaviour changes, and to which; none ends it, "last" is the one before.</summary>
public class ChangeTreeCA : NodeCA
{
    public ValueCharacter target = new(enValueRegion.tree);
    public string aiTree = "";
}
