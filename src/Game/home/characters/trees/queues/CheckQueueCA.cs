namespace Simple.BehaviorTree;

/// <summary>A queue to wait in, and what happens at its head.</summary>
public class CheckQueueCA : NodeCA
{
    public static readonly string[] behaviourName = ["点餐", "取餐", "拍照"];
    public static readonly string[] foodTypeName = ["饮料", "炸鸡套餐"];

    public enBehaviourType behaviourType;
    public enOrderFoodType orderType = enOrderFoodType.chicken;
    public ValueFurniture furniture = new(enValueRegion.tree);
    public Value<string> waitAniName = new("dorm_stand", enValueRegion.constant);
    public Value<string> interactAnimName = new("dorm_interact", enValueRegion.constant);
    public Value<float> time = new(0, enValueRegion.constant);
    public Value<string> orderPath1 = new("", enValueRegion.constant);
    public Value<string> orderPath2 = new("", enValueRegion.constant);
    public Value<string> orderPath3 = new("", enValueRegion.constant);
    public Value<bool> skipCheckBone = new(true, enValueRegion.constant);
}
