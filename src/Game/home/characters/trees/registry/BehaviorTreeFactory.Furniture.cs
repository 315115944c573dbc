namespace Simple.BehaviorTree;

public static partial class BehaviorTreeFactory
{
    private static void AddFurnitureType()
    {
        Add<CompareFurnitureCA, CompareFurniture>("比较家具", "conditional", "家具/Conditional/比较",
            "比较两个家具是否相等");
        Add<FindFurnitureTileCA, FindFurnitureTile>("查找家具地块", "conditional", "家具/Conditional/查找家具地块",
            "查找一个家具，并且赋值一个它周围的地块");
        Add<FindFurnitureSetTileCA, FindFurnitureSetTile>("家具放置地块", "conditional", "家具/Conditional/家具放置地块",
            "查找指定家具在地图上可以放置的地块1000次，如果超过次数或者没有适合地块则返回失败，查询到结果则为成功");
        Add<SetFurnitureCA, SetFurniture>("放置家具", "action", "家具/Action/放置家具",
            "放置家具到指定格子，如果手上没有指定家具，则失败", checkShort: true);
        Add<CheckFurnitureCA, CheckFurniture>("检查家具操作", "conditional", "家具/Conditional/检查家具操作",
            "对目标家具的操作人员进行检查", checkShort: true);
        Add<CheckFurnitureTagCA, CheckFurnitureTag>("检查家具标签", "conditional", "家具/Conditional/检查家具标签",
            "检查目标家具是否包含指定标签", checkShort: true);
        Add<FindFurnitureByTagCA, FindFurnitureByTag>("根据标签查找家具", "conditional", "家具/Conditional/根据标签查找家具",
            "根据标签查找家具", checkShort: true);
        Add<FindFavoriteFurnitureCA, FindFavoriteFurniture>("查询喜爱家具", "conditional", "家具/Conditional/查询喜爱家具",
            "检查目标人物最喜欢家具，返回值唯一,如果没找到返回false", checkShort: true);
        Add<SetFurnitureValueCA, SetFurnitureValue>("设置家具", "action", "家具/Action/设置家具",
            "将指定家具设置到目标对象，永远为成功", checkShort: true);
        Add<PlayFurnitureAnimationCA, PlayFurnitureAnimation>("播放家具动画", "action", "家具/Action/播放家具动画",
            "播放家具对应动画", checkShort: true);
    }
}
