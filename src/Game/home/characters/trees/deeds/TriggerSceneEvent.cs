namespace Simple.BehaviorTree;

/// <summary>Marks a place in a behaviour; nothing happens there yet.</summary>
public class TriggerSceneEvent : Deed<TriggerSceneEventCA>
{
    protected override enNodeState Do(TriggerSceneEventCA cfg) => enNodeState.success;
}
