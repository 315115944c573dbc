namespace Simple.BehaviorTree;

/// <summary>Shows a character's thought for a moment.</summary>
public class DoTalk : Deed<DoTalkCA>
{
    protected override enNodeState Do(DoTalkCA cfg)
    {
        if (GetValue(cfg.talker) is not { talkPart: { } talk })
            return enNodeState.failure;
        talk.DoTalk(cfg.words, GetValue(cfg.time));
        return enNodeState.success;
    }
}

/// <summary>The character, and the picture in its bubble.</summary>
public class DoTalkCA : NodeCA
{
    public ValueCharacter talker = new(enValueRegion.tree);
    public string words = "";
    public Value<float> time = new(3, enValueRegion.constant);
}
