namespace Simple.BehaviorTree;

/// <summary>A queue to join.</summary>
public class FindQueueTileCA : NodeCA
{
    public static readonly string[] behaviourName = ["点餐", "取餐", "拍照"];

    public enBehaviourType behaviourType;
    public ValueFurniture furniture = new(enValueRegion.tree);
}
