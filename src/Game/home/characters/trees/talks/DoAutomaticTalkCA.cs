namespace Simple.BehaviorTree;

/// <summary>Who talks to himself.</summary>
public class DoAutomaticTalkCA : NodeCA
{
    public ValueCharacter talker = new(enValueRegion.constant);
}
