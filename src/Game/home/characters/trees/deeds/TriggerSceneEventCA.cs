namespace Simple.BehaviorTree;

/// <summary>An event that the editor knows by name.</summary>
public class TriggerSceneEventCA : NodeCA
{
    public string sceneEvent = "";
}
